using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>
/// The view of an actor: a scene object that goes where the battle's entity is, with components that show what it does.
/// It decides nothing. A destroyed actor equals null.
/// </summary>
public abstract partial class GameActor : IEntityVisual
{
    private bool m_visible = true;
    private float m_lastZ;
    private Vector3 m_pos;
    private string m_name = "";

    /// <summary>Unique in the battle.</summary>
    public uint ActorID { get; internal set; }

    /// <summary>Null for actors that stand in windows.</summary>
    public ActorEntity? BindEntity { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>The one that the player at this screen controls.</summary>
    public bool IsCtrlActor { get; protected set; }

    /// <summary>What the parts of the view tell each other.</summary>
    public ActorEventDispatcher Event { get; } = new();

    /// <summary>What the battle tells the view.</summary>
    public ActorEventDispatcher EntityEvent { get; } = new();

    public SceneObject? LogicObj { get; private set; }

    public Transform? LogicTrans => LogicObj.OrNull()?.Transform;

    /// <summary>Carries the parts of the figure.</summary>
    public Transform? DisplayRoot { get; private set; }

    public Transform? ShadowRoot { get; private set; }

    public ActorDisplayCmpt Display { get; internal set; } = null!;

    public virtual ActorAnimator? Animator { get; protected set; }

    public ActorEntitySide ActorSide => BindEntity?.ActorEntitySide ?? ActorEntitySide.SideNone;

    public Vector3 Position => m_pos;

    public Vector3 Forward => LogicTrans?.Forward ?? Vector3.UnitZ;

    public bool IsModelVisible => true;

    public bool Visible
    {
        set
        {
            if (m_visible == value) return;
            m_visible = value;
            Display.OnVisibleChg(value);
        }
    }

    public static bool operator ==(GameActor? a, GameActor? b) =>
        ReferenceEquals(a, b) || (a is null or { IsDestroyed: true } && b is null or { IsDestroyed: true });

    public static bool operator !=(GameActor? a, GameActor? b) => !(a == b);

    public override bool Equals([NotNullWhen(true)] object? obj) => ReferenceEquals(this, obj) || (IsDestroyed && obj is null);

    public override int GetHashCode() => (int)ActorID;

    public void OnEntityEvent(EntityVisualEvent eventId) => EntityEvent.SendEvent((int)eventId, eventId);

    public abstract ActorType GetActorType();

    /// <summary>The id in the table that describes the actor.</summary>
    public virtual uint GetActorConfigId() => 0;

    /// <summary>Size of the ring that marks the actor on the ground.</summary>
    public virtual float GetApertureScale() => 1;

    /// <summary>The entity makes its entrance.</summary>
    public virtual void EnterAppearState()
    {
    }

    public virtual void LeaveAppearState()
    {
    }

    /// <summary>Takes its place among the others: who is nearer covers who is farther.</summary>
    public virtual void ResetOrder()
    {
        if (BattleSys.Instance.IsInBattle() && DisplayRoot is not null) ActorSortingHelper.RefreshActorModelSorting(this);
    }

    public bool IsBoss() => BindEntity?.IsBoss() ?? false;

    public bool IsWorldBoss() => BindEntity?.IsWorldBoss() ?? false;

    public string GetActorName() => m_name;

    public List<SkillDamageCache>? GetSkillDamageCaches() => BindEntity?.GetRandomSkillDamage();

    public void OnVisibleChg(bool visible) => Display.OnVisibleChg(visible);

    public void SetModelShow(ModelType modelType, bool show) => Display.OnVisibleChgToModel(modelType, show);

    /// <returns>False when there is nothing to show; the actor must then be destroyed.</returns>
    public bool Create(ActorEntity entity)
    {
        BindEntity = entity;
        m_name = entity.name;
        Init(BattleSys.Instance.TransActorRoot);
        if (!OnCreate(entity)) return false;
        if (ZorPlatform.m_isEditor) LogicObj!.Name = $"[{ActorID}][{GetActorType()}][{GetActorConfigId()}][{m_name}]";
        return EnterMap();
    }

    public void Destroy()
    {
        Visible = false;
        OnLeaveMap();
        DestroyAllCmpt();
        Event.DestroyAllEventListener();
        EntityEvent.DestroyAllEventListener();
        DResources.DestroyObject(LogicObj);
        LogicObj = null;
        IsDestroyed = true;
        m_isDestroyAlling = false;
    }

    /// <summary>The view stands somewhere else now.</summary>
    internal void OnPosChg(Vector3 pos)
    {
        m_pos = pos;

        // The display takes its first place before it is known here; it is sorted when the actor enters.
        if (Display is not null && MathF.Abs(pos.Z - m_lastZ) > ActorSortingHelper.DefaultIntervalZ)
        {
            ResetOrder();
            m_lastZ = pos.Z;
        }

        DoActorPosChange();
    }

    /// <summary>Makes the objects and the display, which all else hangs on.</summary>
    protected void Init(Transform? parent)
    {
        m_visible = false;
        LogicObj = new SceneObject("GameActor", parent);
        DisplayRoot = new SceneObject("Display", LogicObj.Transform).Transform;
        ShadowRoot = new SceneObject("Shadow", LogicObj.Transform).Transform;
        AddCmpt<ActorDisplayCmpt>();
    }

    /// <summary>In the skill editor one actor of any kind is controlled.</summary>
    protected bool IsEditorActor => GameRuntime.IsSkillEditor && BindEntity is { IsStartActor: true };

    /// <summary>What every actor of a battle shows of its states, and what it shows when it plays skills.</summary>
    protected void AddStateCmpts(bool playsSkills = true)
    {
        AddCmpt<ActorSMVisual>();
        AddCmpt<BuffVisualCmpt>();
        AddCmpt<BuffStateVisualCmpt>();
        if (playsSkills) AddCmpt<SkillCasterVisualCmpt>();
    }

    /// <summary>Chooses the figure and what drives it.</summary>
    protected virtual bool OnCreate(ActorEntity entity) => false;

    /// <summary>Adds the components and the parts of the figure.</summary>
    protected virtual void OnEnterMap()
    {
    }

    protected virtual void OnLeaveMap()
    {
    }

    protected virtual void DoActorPosChange()
    {
    }

    private bool EnterMap()
    {
        var info = Display.DisplayInfo;
        if (info.BodyModelConfig is null)
        {
            DLogger.Warning(
                "get modelfg Failed! BodyModelId:{0} BodyType:{1} cloth:{2} Actor: {3}", info.BodyResId, info.GetBodyType(), info.Source.m_clothId, m_name);
            return false;
        }

        ActorSortingHelper.InitActorModelSorting(this);
        m_lastZ = m_pos.Z;
        Display.RefreshStaticDummyPos();
        ZorUtil.SetLayer(LogicObj, ActorLayer.GetActorLayerBySide(ActorSide));
        OnEnterMap();
        return true;
    }
}
