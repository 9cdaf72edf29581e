/*
 * Draws the selected tower's floors, tabs, counters and leaderboard. The selected type is the
 * state that everything else follows: Init sets it, redraws, scrolls to the floor to fight next
 * and asks for the leaderboard. A tap on a tab runs Init again. Data changes redraw the window,
 * and arriving leaderboards redraw only the best players. Leaderboard requests are spaced by a
 * timer, and received lists are kept per board.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Main screen of the element towers: the floors of the selected tower, and its best players.</summary>
public sealed class ElementTowerUI : FullScreenUI
{
    /// <summary>Least seconds between two requests for a leaderboard.</summary>
    private const float c_rankRequestInterval = 1;

    private readonly List<ElementTowerUITabItem> m_tabList = [];
    private readonly List<ElementTowerUIRankItem> m_rankItemList = [];

    /// <summary>Best players by leaderboard. Kept here, because closing the window of leaderboards clears <see cref="PlayerRankDataMgr"/>.</summary>
    private readonly Dictionary<CSRankIDCommonList, List<CSPlayerRankData>> m_best = [];
    [Child] private UILoopListViewWidget<ElementTowerUIFloorItem> m_floors;
    [Child("m_btnZhanLing/m_goRedPoint")] private SceneObject m_goZhanLingRed;
    [Child("title/words")] private ZorText m_textTitle;
    private Image m_imgGround, m_imgTitle, m_imgRankBg;
    private ZorText m_textRankTitle, m_textLeftTimes, m_textTodayPassLevel;
    private Button m_btnRule, m_btnAddTimes, m_btnZhanLing, m_btnRank;
    private Transform m_tfTabItemList, m_rectRankContent;
    /// <summary>
    /// Not null while the interval after a request is running; RequestRank uses it as its lock.
    /// </summary>
    private GameTimer? m_rankTimer;

    /// <summary>Another tower was selected too soon after the last request, so its leaderboard is requested later.</summary>
    private bool m_needsRankRequest;
    /// <summary>
    /// Has a valid value from the start, because OnCreate draws the window without waiting for
    /// Init.
    /// </summary>
    private int m_curElementTowerType = (int)ElementTowerType.ELEMENT_TOWER_DRAGON;

    protected override TopDisplayItemType[] Money => [TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND];

    private static ElementTowerDataMgr Towers => ElementTowerDataMgr.Instance;

    private static ElementTowerConfigMgr Cfg => ElementTowerConfigMgr.Instance;

    /// <summary>
    /// Relies on the boards following each other in the enum in the order of the tower types, which
    /// count from 1. Type 1 gives the dragon's board itself, and type 3 the board two places after
    /// it.
    /// </summary>
    private CSRankIDCommonList Board => CSRankIDCommonList.RANKID_PLAYER_ELEMENT_TOWER_DRAGON_RANK + m_curElementTowerType - 1;

    public void Init(int towerType)
    {
        // A type below 1 means that the caller has no preference.
        m_curElementTowerType = towerType < 1 ? Towers.GetFirstOpenTower() : towerType;
        // Has to come before the scrolling, which needs the row count of the newly selected tower.
        Refresh();
        var rows = m_floors.LoopRectView.Count;
        var passed = Towers.GetPassedFloors(m_curElementTowerType);

        // With all floors passed there is no next one to show: the list begins at the first.
        var floor = passed + 1 < rows ? passed + 1 : 1;

        // The last row is the ground. The list is scrolled so that one more row is seen above the floor's.
        var rowOfFloor = rows - 1 - floor;
        // With 10 floors and the ground there are 11 rows. After 4 passed floors, floor 5 is in
        // row 11 - 1 - 5 = 5, so the list moves to row 4. The top floor is in row 0, and Max keeps
        // the target from becoming -1.
        m_floors.LoopRectView.MoveTo(Math.Max(0, rowOfFloor - 1));
        RequestRank();
    }

    protected override void BindMemberProperty()
    {
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_TOWER_RULES));
        m_btnAddTimes.Clicked.Add(static () => GameEvent.Get<IElementTowerUI>().ShowElementTowerBuyNumUI());
        m_btnZhanLing.Clicked.Add(static () => GameEvent.Get<IElementTowerUI>().ShowElementTowerZhanLingUI());
        m_btnRank.Clicked.Add(() => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)Board, canChangeType: true));
        AdjustIconNum(m_rankItemList, RankPodium.Places, m_rectRankContent);
        AdjustIconNum(m_tabList, Cfg.Towers.Count, m_tfTabItemList);
        // Tabs and towers are paired by position, here and in Refresh, so both must use the same
        // order.
        foreach (var (tab, tower) in m_tabList.Zip(Cfg.Towers))
            tab.BindClickEvent(_ => Init(tower.ElementType));
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IElementTowerUI_Event.ElementTowerDataChange, RefreshAllItem);
        AddUIEvent(IPlayerRankUI_Event.OnPlayerRankChanged, RefreshRank);
    }

    protected override void OnCreate() => Refresh();

    /// <summary>
    /// The timer's callback works on this window, so it must not outlive it.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_rankTimer);

    protected override void OnClickClose()
    {
        Close();
        MainPlayActivityPage.SelectMastersTab();
    }

    /// <summary>
    /// Sends at once if no interval is running, otherwise leaves a note for the timer. If towers 2
    /// and 3 are selected within a second of a request for tower 1, a single further request
    /// follows, for tower 3, because Board is read only when sending.
    /// </summary>
    private void RequestRank()
    {
        if (!GameClient.Instance.IsEntered)
            return;

        m_needsRankRequest = m_rankTimer is not null;
        if (m_needsRankRequest)
            return;

        PlayerRankNetMgr.Instance.PlayerRankReq(Board, RankPodium.Places);
        m_rankTimer = GameTimerMgr.Instance.CreateOnceTimer(name, c_rankRequestInterval, () =>
        {
            // Cleared first, since RequestRank would otherwise take the interval as still running
            // and only set the flag again.
            m_rankTimer = null;
            if (m_needsRankRequest)
                RequestRank();
        });
    }

    /// <summary>Refreshes the window, and scrolls the floors down to the ground.</summary>
    private void RefreshAllItem()
    {
        Refresh();
        m_floors.LoopRectView.MoveTo(m_floors.LoopRectView.Count - 1);
    }

    private void Refresh()
    {
        var type = m_curElementTowerType;
        foreach (var (tab, tower) in m_tabList.Zip(Cfg.Towers))
            tab.RefreshState(tower, tower.ElementType == type);

        // The first row is the ground, which has no floor id.
        List<ElementTowerLevelConfig> floors = [new() { ElementType = type }, .. Towers.GetShownFloors(type)];
        // Rows run from the top down but the floors from the bottom up, so row 0 takes the last
        // element and the last row takes the ground at index 0.
        m_floors.SetItems(floors.Count, (item, index) => item.UpdateUI(floors[^(index + 1)]));
        m_imgGround.Color = UICommonCfg.ParseColor(ElementTowerLook.Of(type).Ground);
        m_textLeftTimes.Text = G.R(TextDefine.ID_LABEL_TOWER_REWARDS_TODAY, Towers.GetTodayRewardLeftTimes());
        m_goZhanLingRed.SetActive(Towers.IsShowZhanLingRed());
        // Without UI parameters the title, today's floors and the leaderboard keep their previous
        // content.
        if (Cfg.GetTowerUiParamsConfig(type) is not { } look)
            return;

        UICommonCfg.SetSprite(m_imgTitle, look.TitleIcon);
        m_textTitle.Text = look.Name;
        m_textTodayPassLevel.Text = G.R(
            TextDefine.ID_LABEL_TOWER_FLOORS_TODAY, Towers.GetTodayFloorsLeft(type), Cfg.GetIntParam(ElementTowerFuncID.MaxUpFloors));
        RefreshRank();
    }

    private void RefreshRank()
    {
        if (Cfg.GetTowerUiParamsConfig(m_curElementTowerType) is not { } look)
            return;

        UICommonCfg.SetSprite(m_imgRankBg, look.RankTitleBg);
        m_textRankTitle.Text = G.R(TextDefine.ID_LABEL_TOWER_HIGHEST_IN, look.Name);
        m_textRankTitle.Color = UICommonCfg.ParseColor(look.RankTitleColor);
        m_textRankTitle.Get<Outline>()!.Color = UICommonCfg.ParseColor(look.RankTitleOutlineColor);
        // The list is taken over only while the manager has the player's own entry for this board.
        // Otherwise the copy kept earlier stays in use.
        if (PlayerRankDataMgr.Instance.GetCurTypeSelfInfo(Board) is not null)
            m_best[Board] = PlayerRankDataMgr.Instance.GetCurTypeRankList(Board);

        // With no list yet, or one shorter than the podium, the remaining places get null and are
        // shown as vacant.
        var best = m_best.GetValueOrDefault(Board) ?? [];
        foreach (var (place, item) in m_rankItemList.Index())
            item.Refresh(look.RankItemBg, place + 1, best.ElementAtOrDefault(place));
    }
}
