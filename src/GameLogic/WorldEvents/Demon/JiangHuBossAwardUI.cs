/*
 * Supplies ModeAwardUI with prizes from the demon's tables, one for each band of ranks and one for
 * each phase of the boss.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Rewards of the demon's invasion, by rank and by the phase that the boss is brought to.</summary>
public sealed class JiangHuBossAwardUI() : ModeAwardUI(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS)
{
    protected override IEnumerable<RankPrize> Prizes =>
        Configs.GetJiangHuBossRankCfg().Select(static band => new RankPrize(band.RankingMin, band.RankingMax, band.BootyID));

    protected override IEnumerable<RankPrize> LevelPrizes => Configs.GetJiangHuBossPhaseConfig().Select(CreatePrize);

    private static JiangHuBossConfigMgr Configs => JiangHuBossConfigMgr.Instance;

    private static RankPrize CreatePrize(JiangHuBossPhaseConfig phase)
    {
        // Just the phase equal to today's best is marked: with a best of 3, phases 1 and 2 stay
        // unmarked. Without player data, none is.
        var isReached = JiangHuBossDataMgr.Instance.GetBossPlayerData()?.TodayMaxBossPhase == phase.Phase;
        return new(0, 0, phase.BootyID, G.R(TextDefine.ID_LABEL_DEMON_PHASE, phase.Phase), isReached);
    }
}
