using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>
/// View of an actor: a scene object that follows the simulation's entity, with components that show what it does. A destroyed actor equals null.
/// </summary>
public abstract partial class GameActor : IEntityVisual
{
    private bool m_visible = true;
    private float m_lastZ;
    private Vector3 m_pos;
    private string m_name = "";

    /// <summary>Unique in the battle.</summary>
    public uint ActorID { get; internal set; }

    /// <summary>The entity in the simulation; null for actors in windows.</summary>
    public ActorEntity? BindEntity { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>The local player controls this actor.</summary>
    public bool IsCtrlActor { get; protected set; }

    /// <summary>Events between the components of the view.</summary>
    public ActorEventDispatcher Event { get; } = new();

    /// <summary>Events from the simulation.</summary>
    public ActorEventDispatcher EntityEvent { get; } = new();

    public SceneObject? LogicObj { get; private set; }

    public Transform? LogicTrans => LogicObj.OrNull()?.Transform;

    /// <summary>Parent of the actor's models.</summary>
    public Transform? DisplayRoot { get; private set; }

    public Transform? ShadowRoot { get; private set; }

    public ActorDisplayCmpt Display { get; internal set; } = null!;

    public virtual ActorAnimator? Animator { get; protected set; }

    public ActorEntitySide ActorSide => BindEntity?.ActorEntitySide ?? ActorEntitySide.SideNone;

    public Vector3 Position => m_pos;

    public Vector3 Forward => LogicTrans?.Forward ?? Vector3.UnitZ;

    /// <summary>Whether effects can follow the model; always true so far.</summary>
    public bool IsModelVisible => true;

    public bool Visible
    {
        set
        {
            if (m_visible == value)
                return;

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

    /// <summary>The entity starts to appear.</summary>
    public virtual void EnterAppearState()
    {
    }

    public virtual void LeaveAppearState()
    {
    }

    /// <summary>Updates the drawing order, so that nearer actors cover farther ones.</summary>
    public virtual void ResetOrder()
    {
        if (BattleSys.Instance.IsInBattle() && DisplayRoot is not null)
            ActorSortingHelper.RefreshActorModelSorting(this);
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
        if (!OnCreate(entity))
            return false;

        if (ZorPlatform.m_isEditor)
            LogicObj!.Name = $"[{ActorID}][{GetActorType()}][{GetActorConfigId()}][{m_name}]";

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

    /// <summary>Called when the view has moved.</summary>
    internal void OnPosChg(Vector3 pos)
    {
        m_pos = pos;

        // The first position comes before Display is set; the actor is then sorted when it enters the map.
        if (Display is not null && MathF.Abs(pos.Z - m_lastZ) > ActorSortingHelper.DefaultIntervalZ)
        {
            ResetOrder();
            m_lastZ = pos.Z;
        }

        DoActorPosChange();
    }

    /// <summary>Creates the scene objects and the display component.</summary>
    protected void Init(Transform? parent)
    {
        m_visible = false;
        LogicObj = new SceneObject("GameActor", parent);
        DisplayRoot = new SceneObject("Display", LogicObj.Transform).Transform;
        ShadowRoot = new SceneObject("Shadow", LogicObj.Transform).Transform;
        AddCmpt<ActorDisplayCmpt>();
    }

    /// <summary>The actor that is controlled in the skill editor, whatever its type.</summary>
    protected bool IsEditorActor => GameRuntime.IsSkillEditor && BindEntity is { IsStartActor: true };

    /// <summary>Adds the components that show states and buffs, and the one for skills.</summary>
    protected void AddStateCmpts(bool playsSkills = true)
    {
        AddCmpt<ActorSMVisual>();
        AddCmpt<BuffVisualCmpt>();
        AddCmpt<BuffStateVisualCmpt>();
        if (playsSkills)
            AddCmpt<SkillCasterVisualCmpt>();
    }

    /// <summary>Sets the models to show and creates the animator.</summary>
    protected virtual bool OnCreate(ActorEntity entity) => false;

    /// <summary>Adds the other components and the models.</summary>
    protected virtual void OnEnterMap()
    {
    }

    protected virtual void OnLeaveMap()
    {
    }

    /// <summary>Called after the actor has moved.</summary>
    protected virtual void DoActorPosChange()
    {
    }

    /// <summary>Adds the actor to the scene. False when its model isn't in the tables.</summary>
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
