/*
 * Shows one treasure at a time, with tabs for its level, its stars and, if it has one, its
 * resonance. Init and OpenTab set the two pieces of state, the treasure and the open tab, and
 * RefreshView redraws everything from them. The buttons send requests to the server and change
 * nothing themselves; the window catches up when the treasure data or the player's belongings
 * change.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The tabs of <see cref="FaBaoNewDevelopUI"/>.</summary>
public enum FaBaoNewDevelopUIPageType
{
    /// <summary>
    /// The values serve as indices into the tab names and the red dots, so their order must match.
    /// Resonance has to stay last, because its tab is removed by shortening the list.
    /// </summary>
    LvUp,
    StarUp,
    GongMing,
}

/// <summary>Activates one treasure, raises its level and its stars, and shows its resonance.</summary>
public sealed partial class FaBaoNewDevelopUI : UIWindow
{
    private static readonly TextDefine[] s_tabNames = [TextDefine.ID_LABEL_LEVEL, TextDefine.ID_LABEL_STARS, TextDefine.ID_FABAO_RESONANCE];

    private readonly List<BianShenTabItem> m_tabs = [];
    [Child] private FaBaoPicture m_picture;
    [Child] private FashionStarNode m_stars;
    private RectTransform m_tfMenu;
    private ZorText m_textTitle, m_textPower, m_textType;
    private SceneObject m_goBattleTips;
    private Button m_btnSuit, m_btnTips, m_btnLeftArrow, m_btnRightArrow;
    private FaBaoNewDevelopUIPageType m_pageType;
    private uint m_id;

    private static FaBaoNewDataMgr Data => FaBaoNewDataMgr.Instance;

    private static FaBaoNewConfigMgr Configs => FaBaoNewConfigMgr.Instance;

    private static IFaBaoNewUI Events => GameEvent.Get<IFaBaoNewUI>();

    public void Init(uint faBaoId)
    {
        m_id = faBaoId;
        // The open tab is kept when moving to another treasure, except that one without a
        // resonance falls back from that tab to the level.
        OpenTab(m_pageType == FaBaoNewDevelopUIPageType.GongMing && !Data.HasGongMing(faBaoId) ? FaBaoNewDevelopUIPageType.LvUp : m_pageType);
    }

    protected override void BindMemberProperty()
    {
        m_attrs.Next = NextAttr.Gain;
        m_btnSuit.Clicked.Add(() => Events.ShowFaBaoNewSuitTipsUI(m_id));
        m_btnTips.Clicked.Add(() => Events.ShowFaBaoEffectInfo(m_id));
        m_btnLeftArrow.Clicked.Add(() => Init(GetNeighbour(-1)));
        m_btnRightArrow.Clicked.Add(() => Init(GetNeighbour(1)));
        m_btnActive.Clicked.Add(() => FaBaoNewNetMgr.Instance.FaBaoNewActiveReq(m_id));
        m_btnLvUp.Clicked.Add(() => FaBaoNewNetMgr.Instance.FaBaoNewLvUpReq(m_id));
        m_btnQualityUp.AddSingleClick(() => FaBaoNewNetMgr.Instance.FaBaoNewStarUpReq(m_id));
        m_btnGongMing.Clicked.Add(() => Events.ShowFaBaoNewGongMingSelectUI(m_id));
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IFaBaoNewUI_Event.FaBaoDataChange, RefreshView);
        // Items and money decide about costs and red dots, so a change in them needs a refresh
        // too.
        this.OnBelongingsChange(RefreshView);
    }

    /// <summary>The treasure before or after the shown one; 0 at the end of the list.</summary>
    private uint GetNeighbour(int step) => Data.FaBaoNewDevelopUiList.ElementAtOrDefault(Math.Max(0, Data.FaBaoNewDevelopUiList.IndexOf(m_id)) + step);

    private void OpenTab(FaBaoNewDevelopUIPageType page)
    {
        m_pageType = page;
        RefreshView();
    }

    private void RefreshView()
    {
        // An ID without a configuration leaves the window as it was.
        if (Configs.GetFaBaoBaseConfig(m_id) is not { } cfg)
            return;

        var entry = Data.GetEntryOrBlank(m_id);
        m_picture.Init(cfg);
        m_stars.SetStar((int)entry.Star, Configs.GetMaxStar(m_id));
        m_textTitle.Text = $"{cfg.FaBaoName} {FaBaoTexts.FormatLevel(entry)}";
        m_textPower.Text = $"{entry.FightVal}";
        m_textType.Text = FaBaoTexts.FormatKind(cfg);
        m_textTitle.Color = UICommonCfg.GetHasOutlineQualityColor((int)cfg.Quality);
        m_goBattleTips.SetActive(Data.IsBattle(m_id));
        m_btnTips.SceneObject.SetActive(cfg.FaBaoType == (int)FABAONEW_TYPE.FABAONEW_TYPE_INITIATIVE);
        m_btnSuit.SceneObject.SetActive(Data.CheckHasSuit(m_id));
        // In a list of 5, 8, 9 with 5 shown, the step back asks for index -1, which gives 0 and
        // hides the arrow. A treasure that isn't in the list counts as the first.
        m_btnLeftArrow.SceneObject.SetActive(GetNeighbour(-1) != 0);
        m_btnRightArrow.SceneObject.SetActive(GetNeighbour(1) != 0);
        RefreshMenu();
        RefreshProperty(entry);
        RefreshBottomPart(entry, cfg);
    }

    private void RefreshMenu()
    {
        // One entry per tab, in the order of the enum. The resonance tab never has a dot.
        bool[] dots = [Data.CanLvUp(m_id), Data.CanStarUp(m_id), false];
        // Without a resonance, two of the three tabs remain.
        AdjustIconNum(m_tabs, s_tabNames.Length - (Data.HasGongMing(m_id) ? 0 : 1), m_tfMenu);
        foreach (var (index, tab) in m_tabs.Index())
        {
            tab.UpdateTabName(G.R(s_tabNames[index]), setSizeDelta: false);
            tab.SetState(index == (int)m_pageType);
            tab.SetRedNote(dots[index]);
            // Each pass of the loop has its own index, so each tab opens its own page.
            tab.BindClickEvent(_ => OpenTab((FaBaoNewDevelopUIPageType)index));
        }
    }
}
