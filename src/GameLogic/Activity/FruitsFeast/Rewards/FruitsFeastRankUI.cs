/*
 * Shows the feast's score board with the reward bands beside it. Opening the window asks the
 * server for the board and at once draws what PlayerRankDataMgr already holds; the answer redraws
 * it through OnPlayerRankChanged. Tiers and Places are built afresh at each read, so nothing here
 * has to be kept in step.
 */
namespace Q9Game;

/// <summary>The best scores of the feast, and what their places bring.</summary>
public sealed class FruitsFeastRankUI : UIWindow
{
    [Child] private TieredRanks m_ranks;

    private static FruitsFeastDataMgr Data => FruitsFeastDataMgr.Instance;

    private static RankTier[] Tiers => Array.ConvertAll(
        Data.XianGuoRankBootyConfigs,
        static band => new RankTier(band.RankMin, band.RankMax, band.MinScore, band.BootyList));

    private static List<CostRankData> Places =>
        [.. CostRankData.Fill(Tiers, PlayerRankDataMgr.Instance.GetCurTypeRankList(FruitsFeastDataMgr.KingRankListType))];

    public static void HandRankData()
    {
        var board = FruitsFeastDataMgr.KingRankListType;
        // Asks for nothing while there are no places to ask for or the board has no configuration.
        if (Data.RankMax > 0 && RankConfigMgr.Instance.GetRankCfgById(board) is not null) PlayerRankNetMgr.Instance.PlayerRankReq(board, Data.RankMax);
    }

    /// <summary>0 while the player holds none.</summary>
    public static int OwnPlace() => CostRankData.OwnPlace(Places);

    protected override void RegisterEvent() => AddUIEvent(IPlayerRankUI_Event.OnPlayerRankChanged, RefreshData);

    protected override void OnCreate()
    {
        HandRankData();
        RefreshData();
    }

    /// <summary>A board that goes on beyond the bands ends with a vacant place.</summary>
    private void RefreshData()
    {
        var (type, places) = (FruitsFeastDataMgr.KingRankListType, Places);
        // With 20 places and a MaxShow of 50, a vacant place 21 is added. A missing configuration
        // makes the comparison false and adds none. The list is a fresh one, so adding to it
        // changes no shared data.
        if (places.Count > 0 && places.Count < RankConfigMgr.Instance.GetRankCfgById(type)?.MaxShow) places.Add(new(places.Count + 1, 0, null));
        m_ranks.VacantTip = TextDefine.ID_LABEL_FEAST_SCORE_NEEDED;
        m_ranks.ShowRanks(type, Tiers, places, OwnPlace(), Data.XianGuoPlayerData?.HistoryScore ?? 0);
    }
}
