/*
 * Supplies the martial hall's configuration to the lineup battle of the base class, which controls
 * the course of the fight. The overrides hold no state of their own: they read the config manager
 * or the rival's data in the start parameters whenever they are asked.
 */
namespace BattleCore;

/// <summary>An attack on the lineup of a rival's martial hall.</summary>
public sealed class BattleWuGuanLevelLogic : LineupLevelLogic
{
    private readonly WuGuanZhengBaCfgMgr m_cfgMgr = WuGuanZhengBaCfgMgr.Instance;

    public BattleWuGuanLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.WuGuanZhengBaLevelType;

    protected override WuGuanZhengBaParam? RivalParam => m_startParam.m_wuGuanZhengBaParam;

    protected override uint RailWavePoolId => (uint)m_cfgMgr.GetIntParam(WuGuanFuncID.WuGuanLevelRailWaveID);

    protected override int MaxExchanges => m_cfgMgr.GetIntParam(WuGuanFuncID.SkillRandomCnt);

    protected override FP WaitTime => m_cfgMgr.GetIntParam(WuGuanFuncID.BeginBattleRandomSkillTime);

    protected override EntityVisualEvent WaveEvent => EntityVisualEvent.LEVEL_WUGUANZHENGBA_SET_RANDOM_WAVE;

    public override void FillPlayRuntimeData(PlayerEntity player, BattlePlayRuntimeData data)
    {
        // Without data about the rival the result is left untouched, so the flag is set only
        // together with its data.
        if (RivalParam is not { } param)
            return;

        data.HaveWuGuanLevelData = true;
        data.m_wuGuanExtraData = param;
    }

    protected override uint GetUnitWavePool(int unitId) => m_cfgMgr.GetUnitWaveID((uint)unitId);

    protected override uint GetSlotWeight(int slotType, int wave) => m_cfgMgr.GetDefenceSlotWaveWeight(slotType, wave);

    /// <summary>
    /// Select is lazy: the entries are created while the caller enumerates, and again on each
    /// further pass.
    /// </summary>
    protected override IEnumerable<LineupSkill> GetSkillPool() =>
        m_cfgMgr.GetWuGuanRandomSkillConfigs().Select(cfg => new LineupSkill(cfg.SkillID, cfg.SkillLv, cfg.SkillWeight));
}
