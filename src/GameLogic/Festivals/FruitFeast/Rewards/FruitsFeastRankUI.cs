namespace Q9Game;

/// <summary>The leaderboard of the fruit feast, with the rewards for its ranks.</summary>
public sealed class FruitsFeastRankUI : UIWindow
{
    [Child] private TieredRanks m_ranks;

    private static FruitsFeastDataMgr Data => FruitsFeastDataMgr.Instance;

    private static RankTier[] Tiers => Array.ConvertAll(
        Data.XianGuoRankBootyConfigs,
        static band => new RankTier(band.RankMin, band.RankMax, band.MinScore, band.BootyList));

    private static List<CostRankData> Places =>
        [.. CostRankData.AssignRanks(Tiers, PlayerRankDataMgr.Instance.GetCurTypeRankList(FruitsFeastDataMgr.KingRankListType))];

    /// <summary>Requests the leaderboard from the server.</summary>
    public static void HandRankData()
    {
        var board = FruitsFeastDataMgr.KingRankListType;
        if (Data.RankMax > 0 && RankConfigMgr.Instance.GetRankCfgById(board) is not null)
            PlayerRankNetMgr.Instance.PlayerRankReq(board, Data.RankMax);
    }

    /// <summary>The player's rank: the listed one, otherwise that of the server. 0 if he holds none.</summary>
    public static int GetOwnRank() => CostRankData.GetOwnRank(Places) is > 0 and var listed
        ? listed
        : PlayerRankDataMgr.Instance.GetCurTypeSelfInfo(FruitsFeastDataMgr.KingRankListType)?.Ranking ?? 0;

    protected override void RegisterEvent() => AddUIEvent(IPlayerRankUI_Event.OnPlayerRankChanged, RefreshData);

    protected override void OnCreate()
    {
        HandRankData();
        RefreshData();
    }

    /// <summary>Shows the ranks with a reward, and a vacant one at the end if the leaderboard has more.</summary>
    private void RefreshData()
    {
        var type = FruitsFeastDataMgr.KingRankListType;
        var places = Places;
        if (places.Count > 0 && places.Count < RankConfigMgr.Instance.GetRankCfgById(type)?.MaxShow)
            places.Add(new(places.Count + 1, LowCost: 0, PlayerData: null));

        m_ranks.VacantTip = TextDefine.ID_LABEL_FEAST_SCORE_NEEDED;
        m_ranks.ShowRanks(type, Tiers, places, GetOwnRank(), Data.XianGuoPlayerData?.HistoryScore ?? 0);
    }
}
