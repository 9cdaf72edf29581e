/*
 * Turns two config tables into rows for the base window: prizes for ranges of ranks, and prizes
 * for tiers.
 */
using net;

namespace Q9Game;

/// <summary>Rewards of the grotto, by rank and for each tier.</summary>
public sealed class MysticalGrottoAwardUI() : ModeAwardUI(CSRankIDCommonList.RANKID_PLAYER_MYSTICAL_GROTTO)
{
    protected override IEnumerable<RankPrize> Prizes =>
        MysticalGrottoConfigMgr.Instance.MysticalGrottoRankList.Select(static row => new RankPrize(row.RankMin, row.RankMax, row.BootyID));

    /// <summary>
    /// A tier has no range of ranks, so both bounds are 0 and a label with the tier's number is
    /// passed.
    /// </summary>
    protected override IEnumerable<RankPrize> LevelPrizes =>
        MysticalGrottoConfigMgr.Instance.MysticalGrottoBootyList.Select(
            static row => new RankPrize(First: 0, Last: 0, row.BootyID, G.R(TextDefine.ID_LABEL_MYSTICALGROTTO_HOW_TIER, row.Tier), ShowsCounts: false));
}
