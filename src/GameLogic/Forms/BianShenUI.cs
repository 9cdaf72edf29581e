/*
 * Holds the selection that the pages share and draws the model, name and level above them.
 * OnCreate adds the two permanent tabs and selects the first transformation; Init then adds the
 * collection tab if it is open and creates the tabs. A selection event runs SelectForm, which
 * stores the type, hands it to the pages and redraws. Changes of data, awards or belongings only
 * redraw.
 */
using Engine;

namespace Q9Game;

/// <summary>The main window of transformations: the model of the selected one, and pages for battle slots, upgrades and collections.</summary>
public sealed class BianShenUI : FullScreenUI
{
    /// <summary>UI units for one unit of a model.</summary>
    private const float c_modelScale = 200;

    /// <summary>Scale and height of the model above the page for battle slots.</summary>
    private const float c_deployScale = 1.3f, c_deployY = 570;
    /// <summary>Scale and height of the model above the page for upgrades.</summary>
    private const float c_developScale = 0.9f, c_developY = 850;

    private RectTransform m_rectModelRoot;
    private SceneObject m_goInfo;
    private ZorText m_textFormName, m_textFormLevel;
    [Child] private BianShenFigure m_figure;
    private uint m_curSelectBianShenType;
    /// <summary>
    /// Set once the collection page is added, so that a later call of Init can't add it twice.
    /// </summary>
    private bool m_hasCollectionPage;

    private BianShenInfo? Selected => BianShenData.Current.GetBianShenInfo(m_curSelectBianShenType);

    /// <summary>
    /// The collection page has to be added before CreateTabs. If it is not open, a request for
    /// XunXian falls back to ShangZhen, because that tab would not exist.
    /// </summary>
    public void Init(BianShenPageType tabType)
    {
        AddCollectionPageIfOpen();
        CreateTabs((int)(tabType == BianShenPageType.XunXian && !m_hasCollectionPage ? BianShenPageType.ShangZhen : tabType));
        Refresh();
    }

    protected override void OnCreate()
    {
        AddTab<BianShenShangZhenPageUI>(
            BianShenPageType.ShangZhen, TextDefine.ID_BTN_BIANSHEN_DEPLOY, "hs_board_icon_sz", static info => BianShenData.Current.CheckCanDeploy(info));
        AddTab<BianShenDevelopPageUI>(BianShenPageType.Develop, TextDefine.ID_TITLE_DEVELOP, "hs_board_icon_py", BianShenData.CheckCanUpgrade);
        Pages.AddSwitchAction((_, page) => OnSwitchAction((BianShenPageType)page));
        // The default selection is the first in display order, or 0 if there is nothing to show.
        SelectForm(BianShenData.SortBianShenUI(BianShenData.Current.GetBianShenShowInfos()).FirstOrDefault()?.BianShenType ?? 0);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IBianShenUI_Event.UpdateBianShenData, Refresh);
        AddUIEvent(IBianShenUI_Event.UpdateBianShenCollectAward, Refresh);
        AddUIEvent<uint>(IBianShenUI_Event.SetCurSelectBianShen, SelectForm);
        this.OnBelongingsChange(Refresh);
    }

    /// <summary>
    /// The model is hidden on XunXian. Elsewhere it is moved and scaled to fit the page: 1.3 at
    /// height 570 for ShangZhen, 0.9 at height 850 for Develop. The info object appears on
    /// ShangZhen only.
    /// </summary>
    private void OnSwitchAction(BianShenPageType page)
    {
        var isDeploying = page == BianShenPageType.ShangZhen;
        m_rectModelRoot.SceneObject.SetActive(page != BianShenPageType.XunXian);
        m_rectModelRoot.AnchoredPosition = new(0, isDeploying ? c_deployY : c_developY);
        m_rectModelRoot.LocalScale = new(isDeploying ? c_deployScale : c_developScale);
        m_goInfo.SetActive(isDeploying);
    }

    private void SelectForm(uint bianShenType)
    {
        m_curSelectBianShenType = bianShenType;
        // Has to stay a uint: BianShenPage reads the shared value with "as uint?", and any other
        // type would turn into 0 there.
        Pages.SetShareParam(0, bianShenType);
        Refresh();
    }

    private void Refresh()
    {
        // Both the info and its base config are needed. If either is missing, the previous model
        // and texts stay and the red dots are not checked.
        if (Selected is not { GetBianShenBaseConfig: { } cfg } info)
            return;

        m_figure.ShowModel(cfg.ModelID, c_modelScale, cfg.BianShenUIPosY);
        m_textFormName.Text = cfg.BianShenName;
        m_textFormLevel.Text = G.R(TextDefine.ID_BIANSHEN_RANK_LEVEL, info.StarLv, info.Level);
        CheckRedNode();
    }

    /// <param name="hasRedDot">Whether the tab has a red dot for the selected transformation.</param>
    private void AddTab<T>(BianShenPageType tab, TextDefine name, string icon, Func<BianShenInfo, bool> hasRedDot) where T : ChildPageBase, new() =>
        AddPage<T>((int)tab, name, icon, () => Selected is { } info && hasRedDot(info), chosenIcon: $"{icon}_xz");

    /// <summary>
    /// Does nothing if the page is already there or the collection is still closed.
    /// </summary>
    private void AddCollectionPageIfOpen()
    {
        if (m_hasCollectionPage || !BianShenData.Current.CheckCanOpenBianShenCollect())
            return;

        m_hasCollectionPage = true;
        AddTab<BianShenCollectAwardUI>(
            BianShenPageType.XunXian, TextDefine.ID_BIANSHEN_ROAD, "hs_board_icon_xxzl", static _ => BianShenData.Current.CheckCollectRedPoint());
    }
}
