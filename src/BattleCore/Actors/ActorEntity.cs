using System.Diagnostics.CodeAnalysis;

namespace BattleCore;

/// <summary>
/// An actor of the battle: player, monster, pet, helper or escort car. Its behaviour comes from its components, which communicate
/// through its events. A destroyed actor equals null, but pattern matching doesn't see that: use
/// <see cref="ActorEntityHelper.Exists"/>.
/// </summary>
public abstract partial class ActorEntity : Entity
{
    /// <summary>Seconds of the appear state. EN1 is slightly more than a tenth, so this is slightly more than 1.5.</summary>
    private static readonly FP s_earlyWarningTime = FP.EN1 * 15;

    private ActorStateID m_currState = ActorStateID.Idle;
    private bool m_activeSelf = true;
    private ActorEntity? m_target;
    private CappedDamage m_realTotalDamage;
    private bool m_isDestroyAlling;

    protected ActorEntity(BattleContext context)
        : base(context)
    {
    }

    public abstract ActorEntityType ActorType { get; }

    public override string name => m_actorName;

    public ActorEntityCreateData CreateData { get; private set; } = null!;

    /// <summary>Unique within the battle.</summary>
    public uint ActorID { get; private set; }

    /// <summary>The id in the table that describes the actor.</summary>
    public virtual uint ActorCfgID => 0;

    public ActorEntitySide ActorEntitySide { get; private set; }

    /// <summary>Set for players, pets and the skill editor's actor. Only the view in the skill editor reads it.</summary>
    public bool IsStartActor { get; set; }

    public ActorEntityEventDispatcher Event { get; } = new();

    public ActorConfigData ConfigData { get; } = new();

    // Set by Create.
    public ActorData ActorData { get; private set; } = null!;

    public ActorVisualRuntime VisualRuntime { get; private set; } = null!;

    public ActorSM SM { get; private set; } = null!;

    public BuffManger? BuffMgr { get; private set; }

    public EntityDummyPoint? DmPoint { get; private set; }

    public ActorMoveCmpt? MoveCmpt { get; protected set; }

    public SkillCaster? SkillCaster { get; private set; }

    public RandomSkillCmpt? RandomSkillCmpt { get; private set; }

    /// <summary>Battle time at which a dead actor other than a player is destroyed.</summary>
    public FP m_waitDestroyTime { get; set; }

    /// <summary>Whether the actor takes part in collisions and can be targeted.</summary>
    public bool ColliderEnable { get; private set; } = true;

    /// <summary>Layers that block the actor's movement.</summary>
    public int MoveColliderMask { get; private set; }

    /// <summary>Ignores hits. Nothing sets it: the developers' command adds a buff instead.</summary>
    public bool m_gmGod { get; set; }

    /// <summary>Id of the actor that killed this one.</summary>
    public uint KillCasterId { get; set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Number of times that <see cref="RealTotalDamage"/> has passed its cap.</summary>
    public int RealTotalDamageCnt => m_realTotalDamage.Count;

    /// <summary>The actor is stopped at a gate. Nothing sets it: no map has gates.</summary>
    public bool HaveTriggleGate { get; set; }

    /// <summary>Destination of the actor's last jump.</summary>
    public TSVector TranslatePos { get; set; }

    public bool IsDied => m_currState == ActorStateID.Die;

    public bool IsAppear => m_currState == ActorStateID.Appear;

    protected string m_actorName { get; set; } = "";

    public TSVector Position
    {
        get => transform.position;
        set => transform.position = value;
    }

    public TSVector Forward
    {
        get => transform.forward;
        set => transform.SetForwardNormal(TSVecterNormalizeUtil.TSVectorNormalized(value));
    }

    /// <summary>Whether the view shows the actor.</summary>
    public bool ActiveSelf
    {
        get => m_activeSelf;
        set
        {
            if (m_activeSelf == value)
                return;

            m_activeSelf = value;
            SendVisualEvent(EntityVisualEvent.ACTOR_SELF_ACTIVE);
        }
    }

    /// <summary>Set by the state machine only.</summary>
    public ActorStateID CurrState
    {
        get => m_currState;
        internal set
        {
            if (m_currState == value)
                return;

            var old = m_currState;
            m_currState = value;
            OnStateChanged(old, value);
        }
    }

    public ActorEntity? Target
    {
        get => m_target;
        set
        {
            if (m_target == value)
                return;

            m_target = value;
            SendVisualEvent(EntityVisualEvent.ACTOR_TARGET_CHANGE);
        }
    }

    /// <summary>Damage dealt, modulo the cap; see <see cref="RealTotalDamageCnt"/>.</summary>
    public int RealTotalDamage
    {
        get => m_realTotalDamage.Remainder;
        set => m_realTotalDamage.Remainder = value;
    }

    public static bool operator ==(ActorEntity? a, ActorEntity? b) =>
        ReferenceEquals(a, b) || (a is null or { IsDestroyed: true } && b is null or { IsDestroyed: true });

    public static bool operator !=(ActorEntity? a, ActorEntity? b) => !(a == b);

    public override bool Equals([NotNullWhen(true)] object? obj) => ReferenceEquals(this, obj) || (IsDestroyed && obj is null);

    public override int GetHashCode() => (int)ActorID;

    public void SetBaseData(uint actorID, ActorEntitySide side)
    {
        ActorID = actorID;
        ActorEntitySide = side;
    }

    /// <summary>Creates the actor with its components. If it returns false, destroy the actor.</summary>
    public bool Create(ActorEntityCreateData createData)
    {
        CreateData = createData;
        if (createData.m_hasBornPos)
            transform.SetInitPos(createData.m_bornPos, createData.m_bornForward);

        ActorData = AddCmpt<ActorData>()!;
        VisualRuntime = new ActorVisualRuntime(this);
        if (!OnCreate(createData))
            return false;

        SM = AddCmpt<ActorSM>()!;
        if (!OnInitActorAttr())
            return false;

        ActorData.RefreshAttr();
        if (ActorData.HP == 0 && !IsDied)
            SetInitHP();

        BuffMgr = AddCmpt<BuffManger>();
        DmPoint = AddCmpt<EntityDummyPoint>();
        if (!OnEnterMap())
            return false;

        RefreshMoveColliderMask();
        RefreshColliderVisible();

        // The new view reads the current state, so drop the events from before.
        CreateVisual();
        VisualReady();
        AfterCreated();
        ActiveSelf = true;
        return true;
    }

    public void Destroy()
    {
        if (IsDestroyed || m_isDestroyAlling)
            return;

        m_isDestroyAlling = true;
        OnDestroy();
        DestroyAllCmpt();
        Event.DestroyAllEventListener();
        m_isDestroyAlling = false;
        IsDestroyed = true;
        m_gmGod = false;
        DestoryVisual();
    }

    public void Die() => OnDie();

    public void Relive()
    {
        IsDestroyed = false; // it is already: destroyed actors aren't revived
        OnRelive();
    }

    /// <summary>Scales the view and the sizes that the simulation uses.</summary>
    public void SetScale(FP scale)
    {
        transform.SetScale(scale);
        ConfigData.ActorScale = scale;
    }

    public void RefreshColliderVisible()
    {
        var enable = !IsDied && (BuffMgr?.IsColliderVisible() ?? !ConfigData.m_defaultNoCollider);
        if (ColliderEnable == enable)
            return;

        ColliderEnable = enable;
        ActorEntityEventHelper.SendActorColliderEnableChange(this);
    }

    public void RefreshMoveColliderMask()
    {
        var mask = ActorEntityLayer.GetActorWalkColliderLayerMask(CanIgnoreBox(), CanIgnoreWater(), CanIgnoreSpecialBlock());
        if (MoveColliderMask == mask)
            return;

        MoveColliderMask = mask;
        ActorEntityEventHelper.SendMoveColliderChanged(this);
    }

    public bool IsSkillInCD(uint skillId) => SkillCaster?.IsSkillInCD(skillId) ?? false;

    public FP GetSkillCD(uint skillId) => SkillCaster?.GetSkillCD(skillId) ?? FP.Zero;

    public FP GetSkillCDPercent(uint skillId) => SkillCaster?.GetSkillCDPercent(skillId) ?? FP.Zero;

    public bool IsBianShenState() => CheckSetBuffStateId(BuffStateID.BUFF_STATE_BIANSHENS);

    /// <summary>Whether one of the actor's buffs puts it in this state.</summary>
    public bool CheckSetBuffStateId(BuffStateID id) => BuffMgr?.IsBuffStateSet(id) ?? false;

    /// <summary>Applies the actor's buffs to a value of one of its skills. Returns 0 for a destroyed actor.</summary>
    public FP ProcessSkillAttr(uint skillId, ActorAttrDataType type, FP value)
    {
        if (!IsDestroyed)
            BuffMgr?.ProcessSkillAttr(skillId, (int)type, ref value);

        return value;
    }

    public ActorBootyCmpt? GetBootyMgr() => GetCmpt<ActorBootyCmpt>();

    public List<SkillData>? GetSkillData() => RandomSkillCmpt?.GetLevelCacheSkill();

    public List<SkillDamageCache>? GetRandomSkillDamage() => RandomSkillCmpt?.m_randomSkillDamgeCaches;

    /// <summary>Adds the components for skills. Every kind of actor calls it in OnEnterMap.</summary>
    protected void AddSkillCaster()
    {
        SkillCaster = AddCmpt<SkillCaster>();
        RandomSkillCmpt = AddCmpt<RandomSkillCmpt>();
    }

    /// <summary>Reads sizes and speeds from the model's row. Without a row they keep their defaults.</summary>
    protected bool InitModelAttr(uint modelId)
    {
        if (ModelConfigMgr.Instance.GetModelConfig(modelId) is not { } model)
            return false;

        ConfigData.m_baseMoveSpeed = model.BaseMoveSpeed;
        ConfigData.CapusRadius = model.CapsuleRadius;
        ConfigData.WalkRadius = model.WalkRadius;
        ConfigData.CapusHeight = model.CapsuleHeight;
        ConfigData.m_moveRotSpeed = model.MoveRotSpeed;
        ConfigData.m_aimRotSpeed = model.ShootRotSpeed;
        ConfigData.m_appearAnimaTime = model.AppearAnimaTime;
        ConfigData.m_isOverlapByAABB = model.IsOverlapByAABB == 1;
        return true;
    }

    /// <summary>Sets HP and damage from the actor's row, adjusted by the level.</summary>
    protected void InitLevelHpAndDamage(int hp, FP damage)
    {
        var attr = ActorData.m_baseData;
        var level = Context.IsSkillEditor ? null : Context.logic?.m_curLevelBaseCfg;
        attr.MaxHP = level is null ? hp : TSMath.Max(1, hp * (1 + level.HpAddRate)).AsInt();
        attr.Damage = level is null ? damage : damage * (1 + level.AttackAddRate);
    }

    /// <summary>Multiplies the base HP. A ratio of 0 changes nothing.</summary>
    protected void ScaleBaseHp(FP ratio)
    {
        if (ratio > FP.Zero)
            ActorData.m_baseData.MaxHP = TSMath.Max(1, ActorData.m_baseData.MaxHP * ratio).AsInt();
    }

    /// <summary>Adds the actor's body to the map grid, if there is a layer for its side.</summary>
    protected void EnableActorGridRecord() => EnableGridRecord(ConfigData.RuntimeWalkRadius, ActorEntityLayer.GetActorLayer(ActorEntitySide));

    protected void EnableGridRecord(FP footOffset, int layer)
    {
        if (layer != 0)
            transform.EnableGridRecord(new TSVector2(2 * ConfigData.RuntimeCapusRadius, ConfigData.RuntimeCapusHeight), footOffset, layer, 0);
    }

    protected void InitElement()
    {
        var attr = ActorData.AttrData;
        InitElement(ElementType.ELE_METAL, attr.MetalToughnessRate);
        InitElement(ElementType.ELE_WOOD, attr.WoodToughnessRate);
        InitElement(ElementType.ELE_WATER, attr.WaterToughnessRate);
        InitElement(ElementType.ELE_FIRE, attr.FireToughnessRate);
    }

    private void InitElement(ElementType type, FP rate)
    {
        if (rate <= FP.Zero)
            return;

        var toughness = new ElementToughness(type, ActorData, rate);
        toughness.ReCal();
        ActorData.Elements[(int)type] = toughness;
    }

    private void OnStateChanged(ActorStateID old, ActorStateID state)
    {
        ActorEntityEventHelper.SendStateChanged(this, old, state);
        SendVisualEvent(EntityVisualEvent.ACTOR_STATE_CHANGE);
        if (old == ActorStateID.Die || state == ActorStateID.Die)
            RefreshColliderVisible();

        if (old == ActorStateID.Die && state == ActorStateID.Idle)
            RandomSkillCmpt?.ResetAllSkill();
    }
}
