/*
 * Shows the arts of the selected tab, with a panel of battle slots or summed bonuses below some of
 * them. A tab click or OnChangeViewTab leads to ShowTab, which stores m_kind and refreshes from
 * the top; events and centering on the page refresh without that. Both ways end in Refresh(bool),
 * which updates the tabs, then fetches and sorts the arts, and passes them to ShowPanel and
 * ShowList.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Home page of martial arts, with a tab for each type.</summary>
public sealed class WuXuePage : HomeChildPage
{
    private const float c_slotsHeight = 168, c_sumHeight = 118, c_panelGap = 12, c_edge = 6;

    private static readonly WuXueConfigType[] s_tabs = [WuXueConfigType.GongFa, WuXueConfigType.JueXue, WuXueConfigType.ZhaoShi, WuXueConfigType.DianCang];

    private readonly List<CommonFullUITabItem> m_tabs = [];
    [Child] private UILoopListViewWidget<WuXueItem> m_listArts;
    [Child] private UILoopListViewWidget<DianCangItem> m_listClassics;
    [Child] private WuXueSelectEquipItem m_leftSlot, m_rightSlot;
    private Transform m_tfTabs;
    private RectTransform m_rectSheet, m_goPanel;
    private SceneObject m_goSlots;
    private ZorText m_textPanel, m_textSum, m_textNoArts;
    private SceneObject m_itemTab;
    private Button m_btnTips;
    private WuXueConfigType m_kind = WuXueConfigType.GongFa;

    private static PlayerWuXueData Arts => PlayerWuXueData.Own;

    public override void OnCenterOn(bool isSelf)
    {
        if (isSelf)
            Refresh();
    }

    public override void OnChangeViewTab(int index)
    {
        // The index is taken as the enum's value, not as a position in s_tabs; values without a
        // tab are ignored.
        if (s_tabs.Contains((WuXueConfigType)index))
            ShowTab((WuXueConfigType)index);
    }

    protected override void BindMemberProperty()
    {
        m_btnTips.Clicked.Add(static () => GameEvent.Get<IWuXueUI>().ShowRuleUI(G.R(TextDefine.ID_LABEL_HELP_WUXUE_COMMON_CONTENT)));
        AdjustIconNum(m_tabs, s_tabs.Length, m_tfTabs, m_itemTab);
        // Zip pairs by position and stops at the shorter list, so AdjustIconNum has to create the
        // tabs first, or none would get a name and a click handler.
        foreach (var (tab, type) in m_tabs.Zip(s_tabs))
        {
            tab.UpdateTabName(PlayerWuXueData.GetWuXueTapName(type), setSizeDelta: false);
            tab.BindClickEvent(_ => OnClickTab(type));
        }
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IWuXueUI_Event.UpdateWuXueData, Refresh);
        AddUIEvent(IWuXueUI_Event.InstallZhaoShiSuccess, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerLevelChange, Refresh);
        AddUIEvent<uint, uint>(IActorLogicEvent_Event.OnMainPlayerGoldChange, (_, _) => Refresh());
    }

    protected override void OnCreate() => ShowTab(m_kind);

    private void OnClickTab(WuXueConfigType type)
    {
        if (PlayerWuXueData.IsOpen(type, true))
            ShowTab(type);
    }

    private void ShowTab(WuXueConfigType type)
    {
        m_kind = type;
        // Comes before the refresh, which queries the red note of each tab again, so a change made
        // here can show at once.
        Arts.SetCheckLevelUpRed(type, state: false);
        Refresh(fromTop: true);
    }

    /// <summary>
    /// Gives the events without arguments a handler that fits their signature.
    /// </summary>
    private void Refresh() => Refresh(fromTop: false);

    private void Refresh(bool fromTop)
    {
        foreach (var (tab, type) in m_tabs.Zip(s_tabs))
        {
            tab.SetState(type == m_kind);
            tab.SetRedNote(Arts.CheckCanOperateByWuXueType(type));
            tab.SetLocked(!PlayerWuXueData.IsOpen(type));
        }

        var arts = Arts.GetWuXueShowInfos(m_kind);
        // Sorts the list in place; the cell callbacks in ShowList index this same list.
        Arts.SortWuXueList(arts, m_kind);
        ShowPanel(arts.Count > 0);
        ShowList(arts, fromTop);
    }

    private void ShowList(List<WuXueInfo> arts, bool fromTop)
    {
        var areClassics = m_kind == WuXueConfigType.DianCang;
        m_listArts.Show(!areClassics);
        m_listClassics.Show(areClassics);
        // Only one list gets the arts, as their cells differ in type. The other is set to 0 items,
        // so its callback has nothing to index.
        m_listArts.SetItems(areClassics ? 0 : arts.Count, (item, index) => item.RefreshData(arts[index]), fromTop);
        m_listClassics.SetItems(areClassics ? arts.Count : 0, (item, index) => item.RefreshData(arts[index]), fromTop);
        m_textNoArts.Text = arts.Count > 0 ? "" : G.R(m_kind == WuXueConfigType.ZhaoShi ? TextDefine.ID_WUXUE_NO_MOVES : TextDefine.ID_WUXUE_NO_ARTS);
    }

    /// <summary>Shows the panel below the list: battle slots for moves, total bonuses for inner arts. On other tabs the list takes its space.</summary>
    private void ShowPanel(bool hasArts)
    {
        var areMoves = m_kind == WuXueConfigType.ZhaoShi;
        var isShown = hasArts && (areMoves || m_kind == WuXueConfigType.GongFa);
        var panelHeight = areMoves ? c_slotsHeight : c_sumHeight;
        // The bottom edge of the list makes room for the panel: 168 + 12 = 180 for moves, 118 + 12
        // = 130 for inner arts, and 6 when the panel is hidden.
        m_rectSheet.OffsetMin = m_rectSheet.OffsetMin with { Y = isShown ? panelHeight + c_panelGap : c_edge };
        m_goPanel.SceneObject.SetActive(isShown);
        m_goPanel.Height = panelHeight;
        if (!isShown)
            return;

        m_goSlots.SetActive(areMoves);
        m_textSum.SetActive(!areMoves);
        m_textPanel.Text = G.R(areMoves ? TextDefine.ID_WUXUE_SLOTS : TextDefine.ID_WUXUE_SUM);
        m_leftSlot.Init(WuXueInstallPos.WUXUE_INSTALL_POS_LEFT);
        m_rightSlot.Init(WuXueInstallPos.WUXUE_INSTALL_POS_RIGHT);
        m_textSum.Text = ImpactText.FormatLinesOrNone(Arts.GetAllGongFaAttrs().listEffect.Select(AttrHelper.ToRecord), "     ");
    }
}
