/*
 * Sets up the escorted car from the table row of the current level and passes questions about the
 * escort on to its EscortCmpt. OnCreate finds the row and stores it in Cfg, which the attribute,
 * map and attached skill steps then read, so none of them can run before it has succeeded.
 * EscortDataMgr creates the car once the route is known and then registers the players with it.
 */
namespace BattleCore;

/// <summary>The car that players escort. It drives by itself while a player is near.</summary>
public sealed class EscortCarEntity(BattleContext context) : ActorEntity(context)
{
    /// <summary>
    /// Null until OnEnterMap. Until then the car counts no players and has no runtime info, and
    /// AddEscortPlayer does nothing, so players have to be added afterwards.
    /// </summary>
    private EscortCmpt? m_escortCmpt;

    // Null until OnCreate.
    public BountyEscortCarConfig Cfg { get; private set; } = null!;

    public override ActorEntityType ActorType => ActorEntityType.EscortCar;

    /// <summary>
    /// Cfg is declared as not null but is null before OnCreate, so an early read gives 0 here
    /// instead of failing.
    /// </summary>
    public uint ModelID => Cfg?.ModelID ?? 0;

    private BattleEscortLevelLogic? Level => Context.logic as BattleEscortLevelLogic;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityEscortCard;

    /// <summary>
    /// An index past the end gives 0: with two skills, index 2 returns 0.
    /// </summary>
    public override uint GetSkillByIdx(uint idx) => idx < Cfg.Skills.Length ? Cfg.Skills[idx] : 0;

    public override uint GetAITaskID() => (uint)Cfg.AITaskID;

    public override bool CanIgnoreBox() => true;

    public void AddEscortPlayer(ActorEntity player) => m_escortCmpt?.AddEscortPlayer(player);

    /// <summary>Whether a player is near enough for the car to drive on.</summary>
    public bool CheckEscortCarMove() => CheckEscortCarArroundPlayerNum() > 0;

    /// <inheritdoc cref="EscortCmpt.CheckEscortCarArroundPlayerNum"/>
    public int CheckEscortCarArroundPlayerNum() => m_escortCmpt?.CheckEscortCarArroundPlayerNum() ?? 0;

    /// <summary>The car's destination and whether it has arrived.</summary>
    public EscortCarRuntimeInfo? GetEscortCarRuntimeInfo() => m_escortCmpt?.RuntimeInfo;

    /// <summary>False when the table has no row for the level.</summary>
    protected override bool OnCreate(ActorEntityCreateData createData)
    {
        if (JiangHuCfgMgr.Instance.GetEscortCarConfigByLevelID(Context.logic?.LevelID ?? 0) is not { } cfg)
            return false;

        Cfg = cfg;
        return true;
    }

    protected override bool OnInitActorAttr()
    {
        InitLevelHpAndDamage(Cfg.Hp, Cfg.Atk);
        var attr = ActorData.m_baseData;
        attr.HpCount = Cfg.HpCount;
        attr.MoveSpeed = Cfg.MoveSpeed;
        InitModelAttr(Cfg.ModelID);
        // Only an escort level started with escort parameters changes the HP further. Otherwise
        // the table values stay, and that still counts as success.
        if (Level is not { m_startParam.m_ecortBattleParam: { } param } level)
            return true;

        var impact = new ActorAttrImpactMgr("EscortAddAttrToCar");
        impact.AddAttrImpact(ActorAttrDataType.MaxHp, ActorAttrAddType.SUM_PERCENT_VAL, param.HPAddRatio);
        ActorData.RegAttrImpact(impact);
        // Scales the base HP, while the bonus above is registered as a separate impact on MaxHp.
        ScaleBaseHp(level.GetEscortCarHpRatio());
        return true;
    }

    protected override bool OnEnterMap()
    {
        MoveCmpt = AddCmpt<ActorMoveCmpt>()!;
        MoveCmpt.CanPushOtherEnemy = false;
        MoveCmpt.CanBlockOther = false;
        MoveCmpt.NeedFlockWithSelfSide = false;
        AddCmpt<AICmpt>();
        // When it awakes, this component asks the level for route point 1, so the route has to be
        // read before the car is created. EscortDataMgr keeps that order.
        m_escortCmpt = AddCmpt<EscortCmpt>();
        AddCmpt<SkillEntityImpactCmpt>();
        AddCmpt<ColliderDamageCmpt>();
        AddSkillCaster();
        // An id of 0 or one without a table row leaves the car without this component.
        if (Cfg.HatredId > 0 && MonsterCfgMgr.Instance.GetHatredCfg(Cfg.HatredId) is not null)
            AddCmpt<ActorHatredCmpt>();

        EnableActorGridRecord();
        return true;
    }

    protected override void AfterCreated()
    {
        // An id of 0 means no attached skill. The skill caster it needs is added in OnEnterMap.
        if (Cfg.AttachSkill != 0)
            SkillCaster?.PlaySkill(Cfg.AttachSkill);
    }

    protected override void OnDestroy() => transform.DisableGridRecord();
}
