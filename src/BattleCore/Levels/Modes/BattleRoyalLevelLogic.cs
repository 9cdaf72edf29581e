/*
 * Feeds the royal battle's configuration into the lineup battle of the base class and replaces
 * some of its steps in the chatelain's level. IsChatelainLevel is the switch for all these
 * differences. There, ChooseWaves takes one configured wave, PrepareFight strips the player's
 * skills and spawns the monsters, and BeginFight hands out the common skill. In other levels these
 * three steps are left to the base class.
 */
namespace BattleCore;

/// <summary>
/// An attack on a rival's lineup in the royal battle. In the chatelain's level (the rival rules the town) nobody has skills until
/// all get the same one.
/// </summary>
public sealed class BattleRoyalLevelLogic : LineupLevelLogic
{
    private readonly RoyalBattleCfgMgr m_cfgMgr = RoyalBattleCfgMgr.Instance;

    public BattleRoyalLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.RoyalBattleLevelType;

    protected override RoyalBattleParam? RivalParam => m_startParam.m_royalBattleParam;

    protected override uint RailWavePoolId => (uint)m_cfgMgr.GetIntParam(RoyalBattleFuncID.RoyalLevelRailWaveID);

    protected override int MaxExchanges => m_cfgMgr.GetIntParam(RoyalBattleFuncID.RoyalSkillRandomCnt);

    /// <summary>
    /// The chatelain's level has its own delay, as its wait ends with the common skill.
    /// </summary>
    protected override FP WaitTime =>
        m_cfgMgr.GetIntParam(IsChatelainLevel ? RoyalBattleFuncID.BeginRoyalSkillDelayTime : RoyalBattleFuncID.BeginRoyalRandomSkillTime);

    protected override EntityVisualEvent WaveEvent => EntityVisualEvent.LEVEL_ROYAL_BATTLE_SET_RANDOM_WAVE;

    private bool IsChatelainLevel => LevelID == m_cfgMgr.GetIntParam(RoyalBattleFuncID.ChatelainLevelID);

    /// <summary>
    /// 0 stands for no buff: outside the chatelain's level, or without data about the rival.
    /// </summary>
    public override int GetAddDamageBuffID() => IsChatelainLevel ? (int)(RivalParam?.AtkDamageBuffID ?? 0) : 0;

    public override int GetAddDamageReduceBuffID() => IsChatelainLevel ? (int)(RivalParam?.AtkDamageReduceBuffID ?? 0) : 0;

    public override FP GetMinImpactDurTime() => IsChatelainLevel ? FP.Zero : base.GetMinImpactDurTime();

    public override void FillPlayRuntimeData(PlayerEntity player, BattlePlayRuntimeData data)
    {
        if (RivalParam is not { } param)
            return;

        data.HaveBattleRoyalExtraData = true;
        // Passes on the object of the start parameters itself, not a copy, so a change to it shows
        // in both places.
        data.m_royalBattleExtraData = param;
    }

    protected override uint GetUnitWavePool(int unitId) => m_cfgMgr.GetUnitWaveID((uint)unitId);

    protected override uint GetSlotWeight(int slotType, int wave) => m_cfgMgr.GetDefenceSlotWaveWeight(slotType, wave);

    protected override IEnumerable<LineupSkill> GetSkillPool() =>
        m_cfgMgr.GetRoyalRandomSkillConfigs().Select(cfg => new LineupSkill(cfg.SkillID, cfg.SkillLv, cfg.SkillWeight));

    /// <summary>
    /// Widens the base rule: monsters marked as royal need the rail even if the base class sees no
    /// need.
    /// </summary>
    protected override bool NeedsRail(MonsterCfg monster) => base.NeedsRail(monster) || monster.IsRoyal == 1;

    protected override void ChooseWaves(List<int> unitIds)
    {
        if (IsChatelainLevel)
            AddUnitWave(m_cfgMgr.GetIntParam(RoyalBattleFuncID.SpecialWaveID), unitIds);
        else
            base.ChooseWaves(unitIds);
    }

    protected override void OnPlayerEnter(PlayerEntity player)
    {
        base.OnPlayerEnter(player);
        if (IsChatelainLevel)
            player.Forward = TSVector.left;
    }

    protected override void PrepareFight()
    {
        if (!IsChatelainLevel)
        {
            base.PrepareFight();
            return;
        }

        // The base step is skipped entirely here. Skills are removed before the spawn, so the
        // player faces the first monsters without any.
        Context.actorMgr.FindPlayerEntityByRoleId(m_curPlayer.roleId)?.RemoveAllSkill();
        MonsterMgr.StartSpawn(startWave: 1);
    }

    /// <summary>In the chatelain's level the monsters spawn before this. Here the player and the monsters present learn the level's special skill.</summary>
    protected override void BeginFight()
    {
        if (!IsChatelainLevel)
        {
            base.BeginFight();
            return;
        }

        var skillId = (uint)m_cfgMgr.GetIntParam(RoyalBattleFuncID.SpecialWaveSkillID);
        // Without a library row neither side learns anything, which keeps the two sides equal.
        if (SkillConfigMgr.Instance.GetRandomSkillLibraryCfgBySkillId(skillId) is not { } library)
            return;

        SyncPlayerSkillImpllevel(m_curPlayer.roleId, library.ID, library.Level);
        // Monsters that spawn after this loop aren't reached by it. Actors of another type are
        // skipped by the cast.
        foreach (var actor in MonsterMgr.GetMonsterList())
            (actor as MonsterEntity)?.RoyalBattleLearnSkill();
    }
}
