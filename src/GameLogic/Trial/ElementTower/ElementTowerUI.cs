/*
 * Shows one tower at a time, with tabs to change it, its floors from the top down and the first
 * three of its rank board. Init chooses the tower, draws it, scrolls to the player's place and
 * asks for the ranks. Refresh only redraws, and is what a change of the tower data calls; a change
 * of the ranks calls RefreshRank alone. All of them work from m_curElementTowerType, which also
 * decides the board.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>One of the four towers, floor above floor, with those who are highest in it.</summary>
public sealed class ElementTowerUI : UIWindow
{
    private readonly List<ElementTowerUITabItem> m_tabList = [];
    [Child] private UILoopListViewWidget<ElementTowerUIFloorItem> m_floors;
    [Child("m_btnZhanLing/m_goRedPoint")] private SceneObject m_goZhanLingRed;
    [Child] private ZorText m_textFirst, m_textSecond, m_textThird;
    private ZorText m_textTitle, m_textLeftTimes, m_textTodayPassLevel;
    private Button m_btnRule, m_btnClose, m_btnAddTimes, m_btnZhanLing, m_btnRank;
    private Transform m_tfTabItemList;
    private int m_curElementTowerType = (int)ElementTowerType.ELEMENT_TOWER_DRAGON;

    public override bool IsFullScreen => true;

    private static ElementTowerDataMgr Towers => ElementTowerDataMgr.Instance;

    private static ElementTowerConfigMgr Cfg => ElementTowerConfigMgr.Instance;

    /// <summary>
    /// The towers' boards must follow one another in the order of the tower types, counted from 1:
    /// type 1 gives the dragon's board itself, type 3 the one two places on.
    /// </summary>
    private CSRankIDCommonList Board => CSRankIDCommonList.RANKID_PLAYER_ELEMENT_TOWER_DRAGON_RANK + m_curElementTowerType - 1;

    public void Init(int towerType)
    {
        m_curElementTowerType = towerType < 1 ? Towers.GetFirstOpenTower() : towerType;
        Refresh();
        // The list runs downwards, so the next floor to fight lies at Count - passed - 1, and this
        // is the row above it. With 10 floors passed, 12 are shown and the result is 0, floor 12,
        // just above floor 11. It must follow Refresh, which sets the items. Near the top of the
        // tower it falls below 0, hence the clamp.
        var aboveNext = m_floors.LoopRectView.Count - Towers.GetPassedFloors(m_curElementTowerType) - 2;
        m_floors.LoopRectView.MoveTo(Math.Max(0, aboveNext));
        // Refresh has already drawn the ranks at hand; RefreshRank runs again when
        // OnPlayerRankChanged is raised.
        if (GameClient.Instance.IsEntered) PlayerRankNetMgr.Instance.PlayerRankReq(Board, RankPodium.Places);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(() =>
        {
            Close();
            MainPlayActivityPage.TurnToMasters();
        });
        m_btnRule.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.LabelId21180708));
        m_btnAddTimes.Clicked.Add(static () => GameEvent.Get<IElementTowerUI>().ShowElementTowerBuyNumUI());
        m_btnZhanLing.Clicked.Add(static () => GameEvent.Get<IElementTowerUI>().ShowElementTowerZhanLingUI());
        m_btnRank.Clicked.Add(() => GameEvent.Get<IPlayerRankUI>().ShowPlayerRankUI((int)Board, true));
        // There must be a tab for each tower before the loop below, since Zip pairs them by
        // position and stops at the shorter list.
        AdjustIconNum(m_tabList, Cfg.Towers.Count, m_tfTabItemList);
        // A tab goes through Init rather than Refresh, so that the new tower is also scrolled into
        // place and its ranks are requested.
        foreach (var (tab, tower) in m_tabList.Zip(Cfg.Towers)) tab.BindClickEvent(_ => Init(tower.ElementType));
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IElementTowerUI_Event.ElementTowerDataChange, Refresh);
        AddUIEvent(IPlayerRankUI_Event.OnPlayerRankChanged, RefreshRank);
    }

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var type = m_curElementTowerType;
        foreach (var (tab, tower) in m_tabList.Zip(Cfg.Towers)) tab.RefreshState(tower, tower.ElementType == type);
        var floors = Towers.GetShownFloors(type);
        // Counting from the end puts the highest shown floor at index 0. This relies on the floors
        // coming lowest first.
        m_floors.SetItems(floors.Count, (item, index) => item.UpdateUI(floors[^(index + 1)]));
        m_textTitle.Text = Cfg.GetTowerUiParamsConfig(type)?.Name ?? "";
        m_textLeftTimes.Text = G.R(TextDefine.LabelId21180710, Towers.GetTodayRewardLeftTimes());
        m_textTodayPassLevel.Text = G.R(TextDefine.LabelId21180698, Towers.GetTodayFloorsLeft(type), Cfg.GetIntParam(ElementTowerFuncID.MaxUpFloors));
        m_goZhanLingRed.SetActive(Towers.IsShowZhanLingRed());
        RefreshRank();
    }

    private void RefreshRank()
    {
        var best = PlayerRankDataMgr.Instance.GetCurTypeRankList(Board);
        (m_textFirst.Text, m_textSecond.Text, m_textThird.Text) = (Line(0), Line(1), Line(2));

        // A place beyond the end of the board gives null and gets a fixed label instead of a name,
        // so a board with two entries still fills all three lines.
        string Line(int place) =>
            best.ElementAtOrDefault(place) is { } entry ? $"{entry.BaseData.RoleName}  {G.R(TextDefine.LabelId21180721, entry.SpecParam[0])}" : G.R(TextDefine.LabelId21180308);
    }
}
