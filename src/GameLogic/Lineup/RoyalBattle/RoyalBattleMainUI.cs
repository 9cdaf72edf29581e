/*
 * Adds to the shared lineup screen what only the royal battle has: one scrolling board, the
 * servers that take part, the season's countdown and its blessing. The base class supplies the
 * leaderboard, the places and RefreshUI. ShowBoard gets the merged list from RoyalBattleDataMgr,
 * fills one place per entry and scrolls to the player. When the season's countdown ends, the
 * screen refreshes and asks for new opponents.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Main screen of the royal battle: the ten best, and below them the player among his opponents.</summary>
public sealed class RoyalBattleMainUI()
    : LineupMainUI(RoyalBattleDataMgr.Mode, TopDisplayItemType.TOP_DIS_ITEM_TYPE_ROYAL_BATTLE, ExchangeShopType.EXCHANGE_SHOP_ROYAL_BATTLE)
{
    /// <summary>
    /// The board is sorted by rank, so entries beyond this number are the worst ranks, and they
    /// aren't shown.
    /// </summary>
    private const int c_maxPlaces = 20;

    /// <summary>Height of a place with its button.</summary>
    private const float c_placeHeight = 300;

    private Button m_btnBuyCount, m_btnRefresh, m_btnSeasonWish;
    [Child("m_btnSeasonWish/icon")] private Image m_imgSeasonWishes;
    [Child] private TimeLeftLabel m_refreshTime;
    private ZorText m_textCount, m_textServers;
    private RectTransform m_scrollBoard, m_tfBoard;

    protected override TextDefine Rules => TextDefine.ID_LABEL_ROYAL_BATTLE_RULE;

    private static RoyalBattleDataMgr Data => RoyalBattleDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnRefresh.Clicked.Add(OnClickRefreshBtn);
        m_btnBuyCount.Clicked.Add(() =>
        {
            // That nothing is left to buy is said even while the mode is closed.
            if (Mode.Standing.PurchasesLeft < 1 || !Mode.RefuseWhileClosed())
                Mode.OfferChallengePurchase(TextDefine.ID_TIPS_LINEUP_BOUGHT_ALL_TODAY);
        });
        m_btnSeasonWish.Clicked.Add(() =>
        {
            if (!Mode.RefuseWhileClosed())
                UISys.Mgr.ShowWindowAsync<RoyalBattleSeasonWishUI>();
        });
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Mode.MarkVisit();
    }

    protected override void OnClickCloseBtn()
    {
        base.OnClickCloseBtn();
        MainPlayActivityPage.SelectMastersTab();
    }

    protected override void OpenAwards() => UISys.Mgr.ShowWindowAsync<RoyalBattleAwardUI>();

    protected override bool IsOnBoard(int rank) => true;

    protected override void ShowBoard()
    {
        var board = Data.GetBoard(Leaderboard);
        // Between the seasons, the first places keep the players that they have shown.
        var hasBoard = board.Count > 1;
        // Ten leaders and five opponents with other ranks make 15 places, and 24 entries are cut
        // to 20. Without a board there are BoardSize places.
        CreatePlaces(hasBoard ? Math.Min(board.Count, c_maxPlaces) : BoardSize);
        foreach (var (index, place) in Places.Index())
        {
            if (hasBoard)
                place.RefreshData(board[index].Rival.Rank, board[index].Rival, board[index].State);
            else if (place.Rival is null)
                place.RefreshData(index + 1, rival: null);
        }

        // If the player isn't on the board, it scrolls to the last place, where the worst rank
        // stands. Without a board it goes to the first.
        ScrollTo(Places.Find(static place => place.Rival is { IsSelf: true }) ?? Places[hasBoard ? ^1 : 0]);
        // The wait includes its last second, which is shown as 0.
        m_refreshTime.CountTo(
            Mode.NextRefreshTime, static left => left == 0 ? G.R(TextDefine.ID_LABEL_TEAM_REFRESH) : G.R(TextDefine.ID_LABEL_LINEUP_SECONDS, left - 1));
    }

    protected override void ShowCounts()
    {
        m_textCount.Text = G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_CHALLENGE_COUNT, Mode.Standing.ChallengesLeft, Mode.ChallengesOfToday);
        m_textServers.Text = G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_SERVER_INTERVAL, Data.Servers.First, Data.Servers.Last);
        // The button is hidden for id 0. For an id that the table doesn't know, the button shows
        // but keeps its previous icon.
        m_btnSeasonWish.SceneObject.SetActive(Data.StarMapBuffID != 0);
        var blessing = RoyalBattleCfgMgr.Instance.GetRoyalSeasonBlessConfig(Data.StarMapBuffID);
        if (blessing is not null)
            UICommonCfg.SetSprite(m_imgSeasonWishes, blessing.ButtonIcon);
    }

    protected override void ShowSeason(TimeLeftLabel time)
    {
        // Chosen once for this countdown, so it describes the state at the time of the call: the
        // season's end while open, the next opening while closed.
        var caption = Mode.IsOpen() ? TextDefine.ID_LABEL_ROYAL_BATTLE_DISTANCE_END : TextDefine.ID_LABEL_MODE_OPENS_IN;
        time.CountTo(Data.NextChangeTime, left => left == 0 ? G.R(TextDefine.ID_TIPS_MODE_NOT_OPEN_NOW) : G.R(caption, FormatTimeLeft(left)), () =>
        {
            // The open state has just changed, so the screen is drawn again at once; the opponents
            // follow when the server replies.
            RefreshUI();
            Mode.Net.GetMatchListReq();
        });
        var now = TimeUtil.GetServerSeconds();
        // A saved time in the future suppresses the window. If the next season begins at 5000, a
        // saved 5000 blocks it at 4000, and it can show again from 5001, provided that the
        // following season hasn't begun by then.
        if (Mode.GetSaveData().LastShownSeason < now && now < Data.NextSeasonTime)
            ShowLastSeasonsBest((int)Data.NextSeasonTime);
    }

    private void OnClickRefreshBtn()
    {
        // Between the seasons there are no opponents to look for, only past battles.
        if (!Mode.IsOpen())
            Mode.Windows.Open<LineupRecordUI>();
        else if (Mode.TryStartRefresh())
            RequestBoard();
    }

    private void ScrollTo(LineupPlaceItem place)
    {
        // Positions grow downwards as negative numbers. If the last place is at -1200, the board
        // is 1200 + 300 = 1500 high. At least one place must exist.
        var height = c_placeHeight - Places[^1].transform.AnchoredPosition.Y;
        var view = m_scrollBoard.Rect.Height;
        m_tfBoard.SizeDelta = m_tfBoard.SizeDelta with { Y = height };
        // Centres the place within the limits of the board. With height 1500 and view 600, a place
        // at -900 gives 900 - 300 = 600, the first place gives -300 and is held at 0, and the
        // largest offset is 900. The inner Max is needed because Clamp throws if its upper limit
        // is below the lower one, as it would be for a board shorter than the view.
        m_tfBoard.AnchoredPosition = new(0, Math.Clamp(-place.transform.AnchoredPosition.Y - (view / 2), 0, Math.Max(0, height - view)));
    }
}
