/*
 * Shows one of two prize lists, by rank or by tier, in the window that RankPrizesUI provides.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>What the grotto's ranks earn, and what its tiers do.</summary>
public sealed class MysticalGrottoAwardUI() : RankPrizesUI(CSRankIDCommonList.RANKID_PLAYER_MYSTICAL_GROTTO)
{
    private Toggle m_toggleTiers;

    /// <summary>
    /// Tiers have no rank range, so both ends are 0 and a label names the tier.
    /// </summary>
    protected override IEnumerable<RankPrize> Prizes => m_toggleTiers.IsOn
        ? MysticalGrottoConfigMgr.Instance.MysticalGrottoBootyList.Select(static row => new RankPrize(0, 0, row.BootyID, G.R(TextDefine.ID_LABEL_MYSTICALGROTTO_HOW_TIER, row.Tier)))
        : MysticalGrottoConfigMgr.Instance.MysticalGrottoRankList.Select(static row => new RankPrize(row.RankMin, row.RankMax, row.BootyID));

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        // Prizes is worked out at each read, so it follows the toggle.
        m_toggleTiers.Changed.Add(_ => ShowPrizes(Prizes));
    }
}
