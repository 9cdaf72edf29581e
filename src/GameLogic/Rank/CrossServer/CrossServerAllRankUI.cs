using ResDef;

namespace Q9Game;

/// <summary>The leaderboards that all servers share.</summary>
public sealed class CrossServerAllRankUI : RankTabsWindow
{
    protected override List<RankConfig> Boards => RankConfigMgr.Instance.GetCrossRankRankList();
}
