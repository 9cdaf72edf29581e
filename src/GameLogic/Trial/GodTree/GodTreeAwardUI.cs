using net;

namespace Q9Game;

/// <summary>Rewards of the god tree: by rank in merit, and for a victory at each difficulty.</summary>
public sealed class GodTreeAwardUI() : ModeAwardUI(CSRankIDCommonList.RANKID_PLAYER_GODTREE_ACHI_VAL)
{
    protected override IEnumerable<RankPrize> Prizes =>
        GodTreeConfigMgr.Instance.GodTreeRankList.Select(static row => new RankPrize(row.RankMin, row.RankMax, row.BootyID));

    protected override IEnumerable<RankPrize> LevelPrizes =>
        GodTreeDataMgr.Instance.Difficulties.Select(
            static row => new RankPrize(First: 0, Last: 0, row.ShowBootyID, G.R(TextDefine.ID_LABEL_GODTREE_VICTORY_AT, row.Difficult)));

    /// <summary>Keeps the text of the template: the own rank in merit stands on the leaderboard only.</summary>
    protected override void ShowOwnRank()
    {
    }
}
