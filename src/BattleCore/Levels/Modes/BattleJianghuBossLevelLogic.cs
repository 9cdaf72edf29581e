namespace BattleCore;

/// <summary>A JiangHu boss level whose boss changes AI and skills with the damage dealt. The result records the phase reached.</summary>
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
