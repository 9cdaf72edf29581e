/*
 * Assembles a monster from its table row and controls its AI, movement, collision and first
 * skills. OnCreate finds the row and must succeed before the rest is used, because nearly all
 * members read Cfg. OnEnterMap then adds the components, and AfterCreated casts the attached
 * skill, applies a world boss's server values and adds the first buffs. The other parts of the
 * class calculate the attributes and switch phases, sharing Cfg, m_curAICmpt and the phase list
 * that OnCreate fills.
 */
using System.Globalization;

namespace BattleCore;

/// <summary>A monster, a boss, a fence or a destructible item.</summary>
public sealed partial class MonsterEntity(BattleContext context) : ActorEntity(context)
{
    /// <summary>Type of the effects of a level that monsters get.</summary>
    private const int c_levelEffectForEnemy = 1;

    /// <summary>A player's fence touches monsters that are this close to it.</summary>
    private static readonly TSVector2 s_fenceTouchMargin = new(2 * FP.EN1, 35 * FP.EN2);

    /// <summary>
    /// Null until OnEnterMap, and for good in the skill editor, hence the null checks wherever it
    /// is used.
    /// </summary>
    private AICmpt? m_curAICmpt;

    public MonsterCfg Cfg { get; private set; } = null!;

    public override ActorEntityType ActorType => ActorEntityType.eMonster;

    /// <summary>
    /// Tolerates a missing row: the result is 0 until OnCreate has found one.
    /// </summary>
    public override uint ActorCfgID => Cfg?.MonsterID ?? 0;

    /// <summary>The AI in the skill editor. Nothing sets it: monsters stand still there.</summary>
    public uint EditorAiID { get; set; }

    // The last HP that the server reported for a shared boss.
    public int m_BossLastUpdateHP { get; set; }

    public int m_BossLastUpdateHPCnt { get; set; }

    private MonsterType Type => (MonsterType)Cfg.Type;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityMonster;

    public override uint GetAITaskID() => Context.IsSkillEditor ? EditorAiID : Cfg.AITaskID;

    /// <summary>
    /// Read from a column of its own, independent of Type. OnEnterMap checks Type for the boss
    /// component, so a row can satisfy one and not the other.
    /// </summary>
    public override bool IsBoss() => Cfg.IsBoss == 1;

    public override bool IsWorldBoss() => Cfg.IsWorldBoss == 1;

    public bool IsRealMonster() => Type is MonsterType.MonsterNormalType or MonsterType.MonsterBossType;

    public bool IsSpercialFenceMonster() => Type == MonsterType.MonsterSpecialFenceType;

    public uint GetAttachSkill() => Cfg.AttachSkill;

    public override bool CanIgnoreBox() => Cfg.IgnoreBox == 1;

    public override bool CanIgnoreWater() => Cfg.IgnoreWater == 1;

    // In these modes only players are stopped.
    public override bool CanIgnoreSpecialBlock() => !Context.IsSkillEditor
        && Context.logic?.m_levelLogicType is LevelLogicType.WuJinLevelType or LevelLogicType.JianghuEscortLevelType or LevelLogicType.JiangHuDemonType;

    /// <summary>
    /// The first source that applies wins: the appear animation for a world boss, a positive time
    /// in the row, the global parameter for a boss, then the default. A boss with 0 in its row thus
    /// gets the global time.
    /// </summary>
    public override FP GetEarlyWarningTime()
    {
        if (IsWorldBoss())
            return ConfigData.m_appearAnimaTime;

        if (Cfg.EarlyWarningTime > FP.Zero)
            return Cfg.EarlyWarningTime;

        return IsBoss() ? ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.EarlyWarningTime) : base.GetEarlyWarningTime();
    }

    public override void ActorAppearEnterState() => SetAICmptState(start: false);

    public override void ActorAppearLeaveState() => SetAICmptState(start: true);

    public void SetAICmptState(bool start)
    {
        if (start)
            m_curAICmpt?.Resume();
        else
            m_curAICmpt?.PauseAI();
    }

    /// <summary>Turns the monster to the player and lets it cast the special wave's skill, in the chatelain's level.</summary>
    public void RoyalBattleLearnSkill()
    {
        var royal = RoyalBattleCfgMgr.Instance;
        var skillId = (uint)royal.GetIntParam(RoyalBattleFuncID.SpecialWaveSkillID);
        if (Context.logic is not { m_levelLogicType: LevelLogicType.RoyalBattleLevelType } logic
            || logic.LevelID != royal.GetIntParam(RoyalBattleFuncID.ChatelainLevelID)
            || SkillConfigMgr.Instance.GetRandomSkillLibraryCfgBySkillId(skillId) is null)
        {
            return;
        }

        // The direction is fixed, not calculated from the player's position. It is set before the
        // cast so that the skill starts with it.
        Forward = TSVector.right;
        SkillCaster?.PlaySkill(skillId);
    }

    protected override bool OnCreate(ActorEntityCreateData createData)
    {
        // Without a row Cfg stays null, and the creation is reported as failed.
        if (MonsterCfgMgr.Instance.GetMonsterCfg(createData.m_monsterID) is not { } cfg)
            return false;

        Cfg = cfg;
        m_transformConfigs = MonsterCfgMgr.Instance.GetMonsterTransformConfigs(cfg.MonsterID);
        m_actorName = cfg.MonsterID.ToString(CultureInfo.InvariantCulture);
        return true;
    }

    protected override void SetInitHP()
    {
        // The base method must set the HP first, because the next call copies it.
        base.SetInitHP();
        RememberServerHP();
    }

    protected override bool OnEnterMap()
    {
        ConfigData.m_isFly = Cfg.IsFly != 0;
        MoveCmpt = AddCmpt<ActorMoveCmpt>()!;
        AddSkillCaster();
        if (!Context.IsSkillEditor)
        {
            m_curAICmpt = AddCmpt<AICmpt>();
            // A positive id without a row in the hatred table adds no component.
            if (Cfg.HatredId > 0 && MonsterCfgMgr.Instance.GetHatredCfg(Cfg.HatredId) is not null)
                AddCmpt<ActorHatredCmpt>();
        }

        AddCmpt<SkillEntityImpactCmpt>()!.InitMonster(Cfg);
        InitMoveAgent(MoveCmpt);
        AddCmpt<ActorWaveCmpt>();
        // Only fences of the attacking side check for contact themselves. The margin is 0.2 by
        // 0.35.
        if (IsSpercialFenceMonster() && ActorEntitySide == ActorEntitySide.SideAtk)
            AddCmpt<ColliderDamageCmpt>()!.SetCheckAllColliderInfo(s_fenceTouchMargin);

        // Once the boss has entered a phase, GetSkillByIdx prefers this component's skills to
        // those of the HP phases and the row.
        if (Context.logic?.m_levelLogicType == LevelLogicType.JiangHuBossLevelType && Type == MonsterType.MonsterBossType)
            AddCmpt<BossChangeBehaviorCmpt>();

        RecordInGrid();
        // Sent last, so that the AI and the other components already exist when the appearance
        // begins.
        if (!Context.IsSkillEditor)
            ActorEntityEventHelper.SendStateEvent(this, ActorStateEvent.Actor_EnterAppear);

        return true;
    }

    protected override void AfterCreated()
    {
        if (Cfg.AttachSkill != 0)
            SkillCaster?.PlaySkill(Cfg.AttachSkill);

        // Comes before the buffs, so that they are added to a boss that already has the server's
        // values.
        SetWorldBossAttr();
        // A 0 in the first place skips the whole list; AddBuffs skips later zeros one by one. The
        // array must not be empty.
        if (Cfg.BornBuffID[0] != 0)
            AddBuffs(Cfg.BornBuffID, this);

        var levelBuffs = new List<uint>();
        if (Context.logic?.GetLevelEffectBuff(c_levelEffectForEnemy, levelBuffs) == true)
            AddBuffs(levelBuffs, this);
    }

    protected override void OnDestroy() => transform.DisableGridRecord();

    /// <summary>
    /// An id of 0 marks an empty slot. The caster is the monster itself for its first buffs and
    /// null for those of a phase.
    /// </summary>
    private void AddBuffs(IEnumerable<uint> buffIds, ActorEntity? caster)
    {
        foreach (var buffId in buffIds)
        {
            if (buffId != 0)
                BuffMgr?.AddBuff((int)buffId, caster);
        }
    }

    private void InitMoveAgent(ActorMoveCmpt move)
    {
        var param = ParamConfigMgr.Instance;
        move.Agent.m_pushOtherEnemyScale = param.GetFloatParam(FuncIdDef.MonsterPushPlayerSpeedScale);
        ActorEntityEventHelper.SendCanMoveChanged(this);
        move.Agent.m_flockSlowScale = param.GetFloatParam(FuncIdDef.FlockSlowScale);
        move.Agent.m_flockSlowDurTime = param.GetFloatParam(FuncIdDef.FlockSlowDurTime);
        move.CanBlockOther = true;
        move.CanPushOtherEnemy = Cfg.CanPushPlayer != 0;
        // Three conditions must hold: the row asks for it, the monster is no ordinary fence, and
        // it is not on the attacking side.
        move.NeedFlockWithSelfSide = Cfg.NeedFlock != 0 && Type != MonsterType.MonsterFenceType && ActorEntitySide != ActorEntitySide.SideAtk;
    }

    /// <summary>
    /// The type decides both the size and the layer of the record, which OnDestroy switches off
    /// again. A special fence with a radius of 0.5 and a height of 2 is recorded with 1.5, an
    /// ordinary fence with its radius alone.
    /// </summary>
    private void RecordInGrid()
    {
        switch (Type)
        {
            case MonsterType.MonsterSpecialFenceType:
                // Centred on its feet, so that it blocks from both sides alike.
                EnableGridRecord(ConfigData.RuntimeWalkRadius + ConfigData.RuntimeCapusHeight * FP.Half, BattleLayer.ColliderSpecialBlock);
                break;
            case MonsterType.MonsterFenceType:
                EnableGridRecord(ConfigData.RuntimeWalkRadius, BattleLayer.ColliderSceneBoxLayer);
                break;
            default:
                EnableActorGridRecord();
                break;
        }
    }
}
