using net;
using ResDef;

namespace Q9Game;

/// <summary>Reads the table of leaderboards.</summary>
public sealed class RankConfigMgr : Singleton<RankConfigMgr>
{
    private const uint c_lastOfOneServer = 1000; // leaderboards with higher ids are for all servers
    private readonly ResList<RankConfig> m_rankConfigs = new();

    /// <summary>The first leaderboard of each tab, in the order of the tabs.</summary>
    public List<RankConfig> RankCfgList => [.. Shown.DistinctBy(static cfg => cfg.RankSort).OrderBy(static cfg => cfg.RankSort)];

    private IEnumerable<RankConfig> Shown => m_rankConfigs.Data.Where(static cfg => cfg.IsHide == 0);

    public static bool IsCrossServer(CSRankIDCommonList type) => (uint)type > c_lastOfOneServer;

    public RankConfig? GetRankCfgById(CSRankIDCommonList type) => m_rankConfigs.Data.Find(cfg => cfg.RankID == (uint)type);

    public List<RankConfig> GetCrossRankRankList() => [.. Shown.Where(static cfg => cfg.RankID > c_lastOfOneServer).OrderBy(static cfg => cfg.RankSort)];

    /// <summary>The leaderboards that share a tab with this one, itself included.</summary>
    public List<RankConfig> GetMultiPlayerRankcfg(CSRankIDCommonList type) =>
        GetRankCfgById(type) is { } board ? [.. Shown.Where(cfg => cfg.RankSort == board.RankSort)] : [];

    /// <summary>The leaderboard of the teams that won this level first.</summary>
    public RankConfig? ByLevelGetMultiPlayerRankcfg(uint levelID) => Shown.FirstOrDefault(cfg => cfg.Param == levelID);
}
