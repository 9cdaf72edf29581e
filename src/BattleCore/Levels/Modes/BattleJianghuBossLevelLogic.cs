namespace BattleCore;

/// <summary>The same with a boss that changes as it weakens; the result tells how far it came.</summary>
public sealed class BattleJianghuBossLevelLogic : BattleJianghuBossNormalLevelLogic
{
    private int m_bossPhase;

    public BattleJianghuBossLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.JiangHuBossLevelType;

    protected override int AddBuffID => JianghuBossCfgMgr.Instance.GetJiangHuBossAddBuffID();

    public override FP GetCurBattleLimitTime() => LeftTime;

    public override void OnBossPhaseChange(int bossPhase) => m_bossPhase = bossPhase;

    public override void FillPlayRuntimeData(PlayerEntity player, BattlePlayRuntimeData data)
    {
        data.HaveJianghuBossLevelData = true;
        data.m_jianghuBossExtraData.BossPhase = m_bossPhase;
    }
}
