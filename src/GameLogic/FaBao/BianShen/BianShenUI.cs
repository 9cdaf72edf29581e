/*
 * Shows one chosen transformation above tabbed pages and keeps the choice, the figure and the
 * tabs' red dots in step. OnCreate binds two pages and chooses the first transformation of the
 * sorted list; Init then makes the tabs and refreshes again. A choice made on a page comes back as
 * the SetCurSelectBianShen event, goes to Select, and from there to the pages as shared parameter
 * 0. Data and belongings events lead to Refresh, which also adds the third tab once it may be
 * opened.
 */
using Engine;

namespace Q9Game;

/// <summary>The player's transformations: the chosen one's figure, over the pages that deploy, develop and collect them.</summary>
public sealed class BianShenUI : TabbedHallUI
{
    private const float c_modelScale = 200, c_deployScale = 1.3f, c_developScale = 0.9f, c_deployY = 570, c_developY = 850;

    private RectTransform m_rectModelRoot;
    private SceneObject m_goInfo;
    private ZorText m_textFormName, m_textFormLevel;
    [Child] private BianShenFigure m_figure;
    private uint m_curSelectBianShenType;

    public void Init(BianShenPageType tabType)
    {
        ShowTabs((int)tabType);
        Refresh();
    }

    protected override void OnCreate()
    {
        BindPage<BianShenShangZhenPageUI>((int)BianShenPageType.ShangZhen, TextDefine.LabelId21180259, "hs_board_icon_sz");
        BindPage<BianShenDevelopPageUI>((int)BianShenPageType.Develop, TextDefine.LabelId21180548, "hs_board_icon_py");
        Pages.AddSwitchAction((_, page) => OnSwitchAction((BianShenPageType)page));
        // An empty list chooses 0. Select refreshes at once, so Refresh has to cope with a screen
        // whose tabs aren't made yet.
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
        // The figure's root is shared by the pages, so each switch sets it anew: at y 570 and
        // scale 1.3 for deploying, at 850 and 0.9 otherwise, and hidden on the XunXian page.
        m_rectModelRoot.SceneObject.SetActive(page != BianShenPageType.XunXian);
        m_rectModelRoot.AnchoredPosition = new(0, isDeploying ? c_deployY : c_developY);
        m_rectModelRoot.LocalScale = new(isDeploying ? c_deployScale : c_developScale);
        m_goInfo.SetActive(isDeploying);
    }

    private void Select(uint bianShenType)
    {
        m_curSelectBianShenType = bianShenType;
        // The parameter is set before the refresh, so the pages already have the new type when the
        // dots and tabs are updated.
        Pages.SetShareParam(0, bianShenType);
        Refresh();
    }

    private void Refresh()
    {
        var data = BianShenData.Current;
        // Without data or a base row for the choice, all below is skipped: the figure, texts and
        // dots keep their last state, and the third tab isn't added.
        if (data.GetBianShenInfo(m_curSelectBianShenType) is not { GetBianShenBaseConfig: { } cfg } info) return;
        m_figure.ShowModel(cfg.ModelID, c_modelScale, cfg.BianShenUIPosY);
        (m_textFormName.Text, m_textFormLevel.Text) = (cfg.BianShenName, G.R(TextDefine.ID_BIANSHEN_RANK_LEVEL, info.StarLv, info.Level));
        AddRoadOnceOpen();
        // The first two dots speak of the chosen transformation only, the third of the collection
        // as a whole.
        Pages.SetTabRedNode((int)BianShenPageType.ShangZhen, data.CheckCanDeploy(info));
        Pages.SetTabRedNode((int)BianShenPageType.Develop, data.CheckCanDevelop(info));
        Pages.SetTabRedNode((int)BianShenPageType.XunXian, data.CheckCollectRedPoint());
    }

    private void AddRoadOnceOpen()
    {
        // Three cases end here: no tabs exist yet, the tab was added by an earlier refresh, or
        // collecting isn't open. The second keeps repeated refreshes from binding the page twice.
        if (Pages.TabCount == 0 || Pages.GetSwitchTabItem((int)BianShenPageType.XunXian) is not null || !BianShenData.Current.CheckCanOpenBianShenCollect()) return;
        BindPage<BianShenCollectAwardUI>((int)BianShenPageType.XunXian, TextDefine.ID_BIANSHEN_ROAD, "hs_board_icon_xxzl");
        // Passing the current page makes the missing tab without turning the player away from what
        // he is looking at.
        ShowTabs(Pages.GetCurShowType());
        // The current page can't be the new one, so its tab starts unselected.
        Pages.GetSwitchTabItem((int)BianShenPageType.XunXian)!.SetState(false);
    }
}
