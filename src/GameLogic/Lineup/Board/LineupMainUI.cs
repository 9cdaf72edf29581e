using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>
/// Main screen of a lineup mode: the leading players' models, the player's income, and buttons for the rest. Its template begins with a <c>LineupScreen</c>.
/// </summary>
public abstract class LineupMainUI(LineupMode mode, TopDisplayItemType score, ExchangeShopType shop) : UIWindow
{
    /// <summary>Number of players that are shown from the leaderboard.</summary>
    public const int BoardSize = 10;

    /// <summary>Number in a request that stands for all players on the leaderboard.</summary>
    private const int c_wholeBoard = 0;

    [Child] private CurrencyDisplayBlock m_purse;
    [Child] private LineupIncome m_income;
    [Child] private TimeLeftLabel m_seasonTime;
    [Child("m_btnMyself/m_goRedPoint")] private SceneObject m_goUnitRed;
    private Button m_btnClose, m_btnRule, m_btnRankReward, m_btnRecord, m_btnExchange, m_btnMyself;
    private RectTransform m_tfPlaces;
    private (int Rank, bool IsOpen) m_shown;

    public override bool IsFullScreen => true;

    protected LineupMode Mode => mode;

    protected List<LineupPlaceItem> Places { get; } = [];

    protected List<CSPlayerRankData> Leaderboard { get; private set; } = [];

    protected abstract TextDefine Rules { get; }

    protected static string FormatTimeLeft(int seconds) => TimeUtil.GetFormatTime(seconds, FormatTimeType.DayHourMinSecType, ":");

    protected abstract void ShowBoard();

    protected abstract void ShowCounts();

    protected abstract void ShowSeason(TimeLeftLabel time);

    protected abstract void OpenAwards();

    /// <summary>Whether the board shows a player of this rank, so that it must be loaded again when he gets or loses the rank.</summary>
    protected abstract bool IsOnBoard(int rank);

    protected virtual void OnClickCloseBtn() => Close();

    protected override void BindMemberProperty()
    {
        m_purse.SetShowType(score);
        m_btnClose.Clicked.Add(OnClickCloseBtn);
        m_btnRule.Clicked.Add(() => CommonRuleUI.Open(Rules));
        m_btnRankReward.Clicked.Add(OpenAwards);
        m_btnRecord.Clicked.Add(() => mode.Windows.Open<LineupRecordUI>());
        m_btnExchange.Clicked.Add(() => GameEvent.Get<IActivityExchangeUI>().ShowActivityExchangeUI(shop));
        m_btnMyself.Clicked.Add(() =>
        {
            if (!mode.RefuseWhileClosed() && LineupRival.CreateSelf(mode.MyRank) is { } own)
                mode.Windows.Open<LineupViewUI>(window => window.Init(own));
        });
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(RefreshUI, ILineupLogic_Event.OnLineupDataChange, ILineupLogic_Event.OnRedPointChange);
        AddUIEvent(ILineupLogic_Event.OnMatchListChange, ShowBoard);
    }

    protected override void OnCreate()
    {
        m_shown = (mode.Standing.Rank, mode.IsOpen());
        RefreshUI();
        ShowBoard();
        RequestBoard();
    }

    /// <summary>Requests the leaderboard, and then the opponents.</summary>
    protected void RequestBoard()
    {
        if (!GameClient.Instance.IsEntered)
            return;

        // The answer isn't taken from the shared leaderboard: the window of prizes requests only the first place, which would empty this board.
        PlayerRankNetMgr.Instance.PlayerRankReq(mode.Board, c_wholeBoard, res =>
        {
            if (IsDestroyed)
                return;

            Leaderboard = [.. res.RankList.Select(static entry => ProtoUtil.Copy(entry)!)];
            ShowBoard();
            mode.Net.GetMatchListReq();
        });
    }

    protected void CreatePlaces(int count)
    {
        AdjustIconNum(Places, count, m_tfPlaces);
        for (var i = 0; i < count; i++)
            Places[i].Init(mode, i + 1);
    }

    /// <summary>Requests and shows the three best of the last season.</summary>
    /// <param name="season">Number of the new season. It is saved at once, or the next refresh would request them again.</param>
    protected void ShowLastSeasonsBest(int season)
    {
        if (DataCenterSys.Instance.m_curPlayerData is null)
            return;

        mode.GetSaveData().LastShownSeason = season;
        mode.GetSaveData().Save();
        mode.Net.LastTopThreeReq(top =>
        {
            var best = top.OrderBy(static rival => rival.Rank).ToList();
            if (best.Count > 0 && !IsDestroyed)
                mode.Windows.Open<LineupTopShowUI>(window => window.Init(best));
        });
    }

    protected void RefreshUI()
    {
        m_income.ShowIncome(mode);
        m_goUnitRed.SetActive(mode.Roster.CheckHaveUnitCanUnLock());
        ShowCounts();
        ShowSeason(m_seasonTime);
        var old = m_shown;
        var now = (mode.Standing.Rank, IsOpen: mode.IsOpen());
        m_shown = now;
        if (old.IsOpen != now.IsOpen || (old.Rank != now.Rank && (IsOnBoard(old.Rank) || IsOnBoard(now.Rank))))
            RequestBoard();
    }
}
