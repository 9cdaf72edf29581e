/*
 * Lists the prizes of the boss event in one of two views, by rank or by phase, as the toggle says.
 * Prizes and IsRanking both follow the toggle, and each change of it hands the newly chosen
 * sequence to ShowPrizes.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Rewards of the demon's invasion, by rank or by the phase that the boss is brought to.</summary>
public sealed class JiangHuBossAwardUI() : RankPrizesUI(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BOSS)
{
    private Toggle m_togglePhase;

    protected override IEnumerable<RankPrize> Prizes => m_togglePhase.IsOn
        ? Configs.GetJiangHuBossPhaseConfig().Select(CreatePrize)
        : Configs.GetJiangHuBossRankCfg().Select(static band => new RankPrize(band.RankingMin, band.RankingMax, band.BootyID));

    protected override bool IsRanking => !m_togglePhase.IsOn;

    private static JiangHuBossConfigMgr Configs => JiangHuBossConfigMgr.Instance;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_togglePhase.Changed.Add(_ => ShowPrizes(Prizes));
    }

    private static RankPrize CreatePrize(JiangHuBossPhaseConfig phase)
    {
        // Without player data the comparison with null is false, so no phase is marked. It tests
        // equality: after a best phase of 3 only phase 3 is marked, not 1 or 2.
        var isReached = JiangHuBossDataMgr.Instance.GetBossPlayerData()?.TodayMaxBossPhase == phase.Phase;
        return new(0, 0, phase.BootyID, G.R(TextDefine.ID_LABEL_DEMON_PHASE, phase.Phase), isReached);
    }
}
