using ResDef;

namespace Q9Game;

/// <summary>All leaderboards.</summary>
public sealed class PlayerRankUI : RankTabsWindow
{
    protected override List<RankConfig> Boards => RankConfigMgr.Instance.RankCfgList;

    protected override void OnDestroy() => PlayerRankDataMgr.Instance.ClearALLRank();
}
