/*
 * Keeps one chosen form and shows its figure, name and level above the tabbed pages. OnCreate adds
 * the deploy and develop pages and chooses the first form in sorted order; Init adds the
 * collection page once it is available, then builds the tabs. A choice, made here or by event,
 * goes through Select, which shares it with the pages and redraws. Data and belongings events
 * redraw the same choice, and switching pages only moves, scales or hides the figure.
 */
using Engine;

namespace Q9Game;

/// <summary>The player's forms (transformations): the chosen one's figure, over the pages that deploy, develop and collect them.</summary>
public sealed class BianShenUI : FullScreenUI
{
    private const float c_modelScale = 200, c_deployScale = 1.3f, c_developScale = 0.9f, c_deployY = 570, c_developY = 850;

    private RectTransform m_rectModelRoot;
    private SceneObject m_goInfo;
    private ZorText m_textFormName, m_textFormLevel;
    [Child] private BianShenFigure m_figure;
    private uint m_curSelectBianShenType;
    /// <summary>
    /// True once the collection page has been added, so that repeated Init calls don't add it
    /// twice.
    /// </summary>
    private bool m_hasRoad;

    private BianShenInfo? Chosen => BianShenData.Current.GetBianShenInfo(m_curSelectBianShenType);

    public void Init(BianShenPageType tabType)
    {
        AddRoadOnceOpen();
        // Runs after the road page may have been added, so that it gets a tab. If that page is
        // still closed, a request for it opens the deploy page.
        CreateTabs((int)(tabType == BianShenPageType.XunXian && !m_hasRoad ? BianShenPageType.ShangZhen : tabType));
        Refresh();
    }

    protected override void OnCreate()
    {
        Add<BianShenShangZhenPageUI>(
            BianShenPageType.ShangZhen, TextDefine.ID_BTN_BIANSHEN_DEPLOY, "hs_board_icon_sz", static info => BianShenData.Current.CheckCanDeploy(info));
        Add<BianShenDevelopPageUI>(BianShenPageType.Develop, TextDefine.ID_TITLE_DEVELOP, "hs_board_icon_py", BianShenData.CheckCanGrow);
        Pages.AddSwitchAction((_, page) => OnSwitchAction((BianShenPageType)page));
        // Type 0 is chosen when there are no forms to show.
        Select(BianShenData.SortBianShenUI(BianShenData.Current.GetBianShenShowInfos()).FirstOrDefault()?.BianShenType ?? 0);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IBianShenUI_Event.UpdateBianShenData, Refresh);
        AddUIEvent(IBianShenUI_Event.UpdateBianShenCollectAward, Refresh);
        AddUIEvent<uint>(IBianShenUI_Event.SetCurSelectBianShen, Select);
        this.OnBelongingsChange(Refresh);
    }

    private void OnSwitchAction(BianShenPageType page)
    {
        var isDeploying = page == BianShenPageType.ShangZhen;
        // The collection page has no figure; the other two share one, placed at 570 and scaled by
        // 1.3 for deploying, or at 850 and 0.9 for developing.
        m_rectModelRoot.SceneObject.SetActive(page != BianShenPageType.XunXian);
        m_rectModelRoot.AnchoredPosition = new(0, isDeploying ? c_deployY : c_developY);
        m_rectModelRoot.LocalScale = new(isDeploying ? c_deployScale : c_developScale);
        m_goInfo.SetActive(isDeploying);
    }

    private void Select(uint bianShenType)
    {
        m_curSelectBianShenType = bianShenType;
        // Pages read the chosen type from shared parameter 0, so it is set before the redraw.
        Pages.SetShareParam(0, bianShenType);
        Refresh();
    }

    private void Refresh()
    {
        // Needs both the form's data and its base config; otherwise the display stays unchanged.
        if (Chosen is not { GetBianShenBaseConfig: { } cfg } info) return;
        m_figure.ShowModel(cfg.ModelID, c_modelScale, cfg.BianShenUIPosY);
        (m_textFormName.Text, m_textFormLevel.Text) = (cfg.BianShenName, G.R(TextDefine.ID_BIANSHEN_RANK_LEVEL, info.StarLv, info.Level));
        CheckRedNode();
    }

    /// <param name="hasNews">Is asked about the chosen form.</param>
    private void Add<T>(BianShenPageType tab, TextDefine name, string icon, Func<BianShenInfo, bool> hasNews) where T : ChildPageBase, new() =>
        AddPage<T>((int)tab, name, icon, () => Chosen is { } info && hasNews(info), chosenIcon: $"{icon}_xz");

    private void AddRoadOnceOpen()
    {
        // Checked on each Init until it succeeds, as the feature may open after the window was
        // created.
        if (m_hasRoad || !BianShenData.Current.CheckCanOpenBianShenCollect()) return;
        m_hasRoad = true;
        Add<BianShenCollectAwardUI>(
            BianShenPageType.XunXian, TextDefine.ID_BIANSHEN_ROAD, "hs_board_icon_xxzl", static _ => BianShenData.Current.CheckCollectRedPoint());
    }
}
