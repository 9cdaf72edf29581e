/*
 * Shows the server directory as two lists behind a toggle and writes the player's choice to the
 * directory's SelectWorldId. Refresh rebuilds the content when the window is created and when the
 * directory loads again: it fills the short list, makes a tab for each area and opens one with
 * OpenArea. Both lists are filled by FillList, whose rows lead to SelectServer, which ends by
 * closing the window.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Lists all servers, and those with a role of the player or recommended to him.</summary>
public sealed class ServerSelectorUI : UIWindow
{
    private readonly List<SvrSelectTab> m_svrSelectTabItems = [];
    private readonly List<SvrSelectItem> m_allSvrItems = [], m_recommendSvrItems = [];
    private Toggle m_btnRecommendSvr;
    private SceneObject m_goAllSvrNode, m_goRecommendSvrNode, m_itemLeftBtn, m_itemSvr, m_itemReSvr;
    [Child("bkg/title")] private SceneObject m_goTitle;
    private RectTransform m_rectRootLeft, m_rectSvrList, m_rectReSvrList;
    private ScrollView m_scrollLeft, m_scrollSvr;
    /// <summary>
    /// Null unless Init was called; then a click on a row only selects the server and closes the
    /// window.
    /// </summary>
    private Action? m_action;

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool NeedBlur() => true;

    /// <param name="action">Called after the selection, in a mini-game.</param>
    public void Init(Action action) => m_action = action;

    private static WorldDirMgr Directory => DataCenterSys.Instance.DirMgr;

    protected override void BindMemberProperty()
    {
        m_btnRecommendSvr.Changed.Add(ShowRecommended);
        // Sets the first state by hand, so the window begins with all servers whatever the nodes'
        // state in the layout.
        ShowRecommended(false);
        m_goTitle.SetActive(GlobalRegionSys.ShowsTitles);
    }

    protected override void RegisterEvent() => AddUIEvent(ILoginUI_Event.OnLoadDirSuccess, Refresh);

    protected override void OnCreate()
    {
        Refresh();
        GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(false);
    }

    protected override void OnDestroy() => GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(true);

    private void ShowRecommended(bool isOn)
    {
        m_goRecommendSvrNode.SetActive(isOn);
        m_goAllSvrNode.SetActive(!isOn);
    }

    private void Refresh()
    {
        var own = Directory.GetAllHaveRoleDataSvrInfo();
        // Recommended servers appear only for a player without a role on any server.
        FillList(m_recommendSvrItems, own.Count > 0 ? own : Directory.GetAllRecommendSvrInfo(), m_rectReSvrList, m_itemReSvr);

        var areas = Directory.GetServerAreaList();
        var span = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.SelectSvrGroupSpan);
        AdjustIconNum(m_svrSelectTabItems, areas.Count, m_rectRootLeft, m_itemLeftBtn);
        for (var i = 0; i < areas.Count; i++)
        {
            var tab = m_svrSelectTabItems[i];
            var area = areas[i];
            // The range of server numbers on the tab. With a span of 10, area 1 gets 1 to 10 and
            // area 3 gets 21 to 30.
            tab.Refresh(area.AreaIdx, (span * (area.AreaIdx - 1)) + 1, area.AreaIdx * span);
            // Takes the area from the clicked tab, so a tab that is used again for another area
            // opens the one it shows now.
            tab.BindClickEvent(clicked => OpenArea(clicked.AreaIdx));
        }

        // This is -1 if the selected server is in none of the areas. Then the first area is opened
        // below, and the tabs aren't scrolled.
        var selected = areas.FindIndex(static area => area.ListServer.Any(static world => world.world_id == Directory.SelectWorldId));
        if (areas.Count == 0)
            return;

        OpenArea(areas[Math.Max(selected, 0)].AreaIdx);
        JustCenterOnChild(m_scrollLeft, m_svrSelectTabItems.Count, selected);
    }

    private void OpenArea(int areaIdx)
    {
        foreach (var tab in m_svrSelectTabItems)
            tab.SetState(tab.AreaIdx == areaIdx);

        // Sorted before the search below, so that the index found is also the number of the row.
        // An unknown area gives an empty list, which leaves no rows.
        var servers = Directory.GetSvrAreaData(areaIdx)?.ListServer.OrderBy(static world => world.world_id).ToList() ?? [];
        FillList(m_allSvrItems, servers, m_rectSvrList, m_itemSvr);
        JustCenterOnChild(m_scrollSvr, servers.Count, servers.FindIndex(static world => world.world_id == Directory.SelectWorldId));
    }

    private void FillList(List<SvrSelectItem> items, List<WorldInfo> servers, Transform parent, SceneObject template)
    {
        AdjustIconNum(items, servers.Count, parent, template);
        for (var i = 0; i < servers.Count; i++)
        {
            items[i].UpdateUI(servers[i]);
            items[i].SetState(servers[i].world_id == Directory.SelectWorldId);
            items[i].BindClickEvent(SelectServer, servers[i].world_id);
        }
    }

    private void SelectServer(SvrSelectItem item)
    {
        // Set before the callback runs, so that the callback and the saved number already see the
        // new choice.
        Directory.SelectWorldId = (int)item.EventParam1!;
        if (m_action is not null && MiniGameLib.IsMiniGame())
        {
            var save = ClientSaveData.Instance.GetSaveData<LoginSaveData>();
            save.m_switchLoginSvrId = Directory.SelectWorldId;
            save.Save();
            m_action();
        }

        Close();
    }

    /// <summary>Scrolls to the selected row in the next frame, when the new rows have their positions.</summary>
    private void JustCenterOnChild(ScrollView scroll, int count, int index)
    {
        // Position 1 is the top and 0 the bottom: index 5 of 11 rows gives 1 - 5/10 = 0.5. An
        // index of 0 or -1 leaves the position alone. An index above 0 means at least two rows, so
        // count - 1 is never 0. The window may be closed before the next frame, hence OrNull.
        if (index > 0)
            GameTimerMgr.Instance.CreateOnceFrameTimer(name, () => scroll.OrNull()?.VerticalPosition = 1 - ((float)index / (count - 1)));
    }
}
