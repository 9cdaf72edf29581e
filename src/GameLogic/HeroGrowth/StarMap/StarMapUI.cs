/*
 * Shows one star map at a time, and its pages read StarMapId from this window. OnCreate sets a
 * valid first map and builds the tabs; Init then switches to the requested map and page. A change
 * of map goes through ShowMap, which stores the choice and redraws both the window and the current
 * page. Data events call only Refresh here, as the pages listen for themselves.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Window of a star map, with pages for its level and the player's beads.</summary>
public sealed class StarMapUI : FullScreenUI
{
    [Child] private StarChart m_chart;
    [Child("m_btnLeftArrow/m_goRedDot")] private SceneObject m_goLeftArrowRedNote;
    [Child("m_btnRightArrow/m_goRedDot")] private SceneObject m_goRightArrowRedNote;
    private ZorText m_textMapName, m_textPower;
    private Button m_btnFight, m_btnHelp, m_btnLeftArrow, m_btnRightArrow, m_btnStarMapSelect;

    public int StarMapId { get; private set; }

    private static StarMapDataMgr Data => StarMapDataMgr.Instance;

    private static List<StarMapBaseConfig> Maps => StarMapConfigMgr.Instance.StarMapBaseConfigs;

    /// <summary>
    /// Position of the shown map in the table. FindIndex gives -1 for an unknown ID, which becomes
    /// 0, so the first map's chart and name appear instead of an index error.
    /// </summary>
    private int Index => Math.Max(0, Maps.FindIndex(map => map.ID == StarMapId));

    public void Init(StarMapUITabType tabType, int starMapId)
    {
        ShowMap(starMapId);
        SwichPage((int)tabType);
    }

    protected override void BindMemberProperty()
    {
        m_btnFight.Clicked.Add(() => GameEvent.Get<ICommUI>().ShowPropertyDetailUI(EquipPropertyDetailUIType.starmap, StarMapId));
        m_btnHelp.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_STAR_MAP_RULE));
        // The neighbour exists because Refresh hides this arrow at index 0, and the right one at
        // the last index.
        m_btnLeftArrow.Clicked.Add(() => ShowMap(Maps[Index - 1].ID));
        m_btnRightArrow.Clicked.Add(() => ShowMap(Maps[Index + 1].ID));
        m_btnStarMapSelect.Clicked.Add(() =>
        {
            GameEvent.Get<IStarMapUI>().ShowStarMapSelectUI();
            Close();
        });
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IStarMapUI_Event.StarMapDataChange, Refresh);
        this.OnBelongingsChange(Refresh);
    }

    protected override void OnCreate()
    {
        // Set directly and not through ShowMap, which would overwrite the saved choice and refresh
        // a page before the tabs exist. The tab conditions below read StarMapId when they are
        // called, so they follow later changes of map.
        StarMapId = Maps[0].ID;
        AddPage<StarMapUILevelPage>(
            (int)StarMapUITabType.TypeLevel, TextDefine.ID_LABEL_STAR_MAP_PAGE_LEVEL, "icon_star", () => Data.StarMapCanLvUp(StarMapId));
        AddPage<StarMapUISlotPage>(
            (int)StarMapUITabType.TypeSlot, TextDefine.ID_LABEL_STAR_MAP_PAGE_BEAD, "sm_bead_1_3", () => Data.GetNowInlayInStarMap(StarMapId) > 0);
        CreateTabs((int)StarMapUITabType.TypeLevel);
        Refresh();
    }

    /// <summary>Shows a star map, and saves it as the one that the window opens with.</summary>
    private void ShowMap(int starMapId)
    {
        var saved = ClientSaveData.Instance.GetSaveData<StarMapSaveData>();
        StarMapId = saved.SelectStarMapId = starMapId;
        saved.Save();
        Refresh();
        Pages.RefreshCurrentChildPage();
    }

    private void Refresh()
    {
        var index = Index;
        m_chart.ShowMap(Maps[index]);
        m_textMapName.Text = Maps[index].Name;
        m_textPower.Text = $"{Data.GetStarMapFightValue(StarMapId)}";
        m_btnLeftArrow.SceneObject.SetActive(index > 0);
        m_btnRightArrow.SceneObject.SetActive(index < Maps.Count - 1);
        // Each arrow's dot covers all maps on its side, not just the neighbour. With index 1 of 4
        // maps, the left one checks map 0 and the right one maps 2 and 3.
        m_goLeftArrowRedNote.SetActive(Maps.Take(index).Any(static map => Data.CheckStarMapItem(map.ID)));
        m_goRightArrowRedNote.SetActive(Maps.Skip(index + 1).Any(static map => Data.CheckStarMapItem(map.ID)));
        CheckRedNode();
    }
}
