namespace BattleCore;

/// <summary>
/// A machine (ShenJi) or a retainer (MenKe) that fights for a player, possibly for a limited time. Its damage also counts for the player. No mode creates the
/// third kind, a plain <see cref="ActorEntityType.eNpc"/>.
/// </summary>
public sealed class NpcEntity(BattleContext context) : ActorEntity(context)
{
    private readonly List<uint> m_skillList = [];
    private ActorEntity? m_ownActor;
    private FTimer? m_lifeTimer;

    public override ActorEntityType ActorType => CreateData?.m_actorType ?? ActorEntityType.eNpc;

    public uint ID => Param.ID;

    public uint ModelID => Param.ModelID;

    public IReadOnlyList<uint> SkillList => m_skillList;

    public FP LifeTime => Param.LifeCycleTime;

    public AICmpt? AICmpt { get; private set; }

    /// <summary>Battle time of its creation.</summary>
    public FP EnterBattleTime { get; private set; }

    public bool UseCreateEffect => Param.NeedCreateEffect;

    /// <summary>False if it is being replaced by an upgraded one.</summary>
    public bool UseDestroyEffect { get; set; } = true;

    private NpcCreateParam Param => CreateData.m_npcParam!;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityNpc;

    public override uint GetSkillByIdx(uint idx) => idx < m_skillList.Count ? m_skillList[(int)idx] : 0;

    public override uint GetAITaskID() => Param.AITaskID;

    public override ActorEntity? GetOwnerEntity() => m_ownActor;

    public void SetOwnerEntity(ActorEntity owner) => m_ownActor = owner;

    public bool HaveSkill() => m_skillList.Count > 0;

    public void KillMe()
    {
        if (!IsDied)
            ActorEntityEventHelper.SendStateEvent(this, ActorStateEvent.Actor_Die);
    }

    /// <summary>Removes all skills and their flying bullets.</summary>
    public void ClearAllSkill()
    {
        if (SkillCaster is not null)
        {
            foreach (var skillId in m_skillList)
                Context.bulletMgr.ForceDestroySkillBullet(ActorID, skillId);

            SkillCaster.StopAllSkill();
        }

        m_skillList.Clear();
    }

    /// <summary>Adds the damage to the NPC's statistics and its owner's. That of a plain NPC isn't counted.</summary>
    public override void SumSkillDamage(SkillImpactSource? source, int damage)
    {
        if (ActorType == ActorEntityType.eNpc)
            return;

        RealTotalDamage += damage;
        if (ActorEntityHelper.Exists(m_ownActor))
            m_ownActor.SumSkillDamage(source, damage);
    }

    protected override bool OnCreate(ActorEntityCreateData createData)
    {
        m_skillList.AddRange(Param.SkillList);
        return true;
    }

    protected override bool OnInitActorAttr()
    {
        ActorData.m_baseData.Set(Param.BaseAttrData);
        InitModelAttr(Param.ModelID);
        ConfigData.m_noPushMoved = ActorType != ActorEntityType.eNpc;
        ConfigData.m_noMove = ActorType == ActorEntityType.eShenJi;
        if (ActorType == ActorEntityType.eMenKe)
            ActorData.m_baseData.MoveSpeed = Param.Speed;

        return true;
    }

    protected override bool OnEnterMap()
    {
        if (ActorType != ActorEntityType.eNpc)
            AddFighterCmpts();

        if (HaveSkill())
            AddSkillCaster();

        if (Param.AITaskID != 0)
            AICmpt = AddCmpt<AICmpt>();

        EnableActorGridRecord();
        EnterBattleTime = Context.time;
        if (Param.HaveLifeCycle)
            m_lifeTimer = Context.timerMgr.CreateOnceTimer("NpcSelfLifeTimer," + name, LifeTime, KillMe);

        return true;
    }

    protected override void OnDestroy()
    {
        transform.DisableGridRecord();
        Context.timerMgr.DestroyTimer(ref m_lifeTimer);
        m_skillList.Clear();
        m_ownActor = null;
        Target = null;
    }

    private void AddFighterCmpts()
    {
        var isMachine = ActorType == ActorEntityType.eShenJi;
        MoveCmpt = AddCmpt<ActorMoveCmpt>()!;
        MoveCmpt.CanBlockOther = true;
        MoveCmpt.CanPushOtherEnemy = isMachine;
        MoveCmpt.NeedFlockWithSelfSide = true;
        MoveCmpt.Agent.m_canBePushMoved = false;

        // Retainers can't be hit, and in the god tree mode machines can't either.
        if (!isMachine || Context.logic?.m_levelLogicType == LevelLogicType.GodTreeLevelType)
            return;

        AddCmpt<ColliderDamageCmpt>();
        AddCmpt<SkillEntityImpactCmpt>();
    }
}
