/*
 * Shows one leaderboard at a time, chosen by tab or drop-down. A subclass supplies Boards, and
 * whoever opens the window calls Init, which makes the tabs and selects the first leaderboard to
 * show. Tabs and drop-down both lead to SwitchTo, which has the RankBoard show the type, marks the
 * tab and refills the drop-down.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Leaderboards behind tabs. Where several share a tab, a drop-down lists them.</summary>
public abstract class RankTabsWindow : UIWindow
{
    private readonly List<RankTabItem> m_tabs = [];
    [Child] private RankBoard m_board;
    [Child("bkg/title/m_textTitle")] private ZorText m_textTitle;
    private DropDown m_dropGroup;
    private RectTransform m_tfTabs;
    private SceneObject m_goTabs, m_itemTab;
    /// <summary>
    /// The leaderboards in the drop-down, in its order, as the chosen index is looked up here.
    /// </summary>
    private List<RankConfig> m_group = [];

    protected abstract List<RankConfig> Boards { get; }

    public override bool NeedBlur() => true;

    public void Init(CSRankIDCommonList type, bool canChangeType)
    {
        m_goTabs.SetActive(canChangeType);
        // Tabs stand in the order of Boards; SwitchTo and ScrollToTab pair them by position.
        AdjustIconNum(m_tabs, Boards.Count, m_tfTabs, m_itemTab);

        // The drop-down begins with the group's first leaderboard, which is requested, too.
        if (RankTexts.IsGrouped(type) && RankConfigMgr.Instance.GetMultiPlayerRankcfg(type) is [var first, ..])
            SwitchTo((CSRankIDCommonList)first.RankID);

        SwitchTo(type);
        ScrollToTab(Boards.FindIndex(board => board.RankSort == RankConfigMgr.Instance.GetRankCfgById(type)?.RankSort));
    }

    protected override void BindMemberProperty() => m_dropGroup.Changed.Add(index => SwitchTo((CSRankIDCommonList)m_group[index].RankID));

    /// <summary>Drops cached leaderboards: a game mode's screen requests only their first ranks.</summary>
    protected override void OnCreate() => PlayerRankDataMgr.Instance.ClearALLRank();

    private void ScrollToTab(int index)
    {
        // The tabs may just have been made, so the layout must be computed before widths and
        // offsets are read.
        Layout.RebuildNow(m_tfTabs);
        // Tabs 900 wide in a view of 600 leave 300 hidden. A tab that begins at 150 then scrolls
        // to 0.5, and one at 400 is capped at 1.
        var hidden = m_tfTabs.Width - ((RectTransform)m_goTabs.Transform).Width;
        if (index > 0 && hidden > 0)
            m_goTabs.Get<ScrollView>()!.HorizontalPosition = Math.Min(1, m_tabs[index].transform.OffsetMin.X / hidden);
    }

    private void SwitchTo(CSRankIDCommonList type)
    {
        // Without cached data the same type goes on, so choosing it again can repeat the request.
        if (type == m_board.Type && PlayerRankDataMgr.Instance.GetCurTypeSelfInfo(type) is not null)
            return;

        m_board.ShowBoard(type);
        var shown = RankConfigMgr.Instance.GetRankCfgById(type);
        // Compared by RankSort and not by ID, so the tab stays marked while another leaderboard of
        // its group is shown.
        foreach (var (tab, board) in m_tabs.Zip(Boards))
            tab.Refresh(board.RankName, board.RankSort == shown?.RankSort, () => SwitchTo((CSRankIDCommonList)board.RankID));

        m_group = RankConfigMgr.Instance.GetMultiPlayerRankcfg(type);
        m_dropGroup.SceneObject.SetActive(RankTexts.IsGrouped(type));
        if (shown is null)
            return;

        m_textTitle.Text = shown.RankName;
        m_dropGroup.SetOptions(m_group.Select(RankTexts.GetSubName));
        // Must not raise Changed, whose handler would call SwitchTo again.
        m_dropGroup.SetSilently(m_group.IndexOf(shown));
    }
}

/// <summary>The tab of a leaderboard.</summary>
public sealed class RankTabItem : UIEventItem<RankTabItem>
{
    private ZorText m_textOn, m_textOff;
    private SceneObject m_goOn;

    public void Refresh(string title, bool isOn, Action onSelected)
    {
        m_textOn.Text = m_textOff.Text = title;
        m_goOn.SetActive(isOn);
        BindClickEvent(_ => onSelected());
    }
}
