/*
 * Switches one window between tabs, break-through and result. Events drive it: ShowDuJieUI shows
 * the break-through, ShowResultUI the result, and ShowXiuLianUI returns to the tabs. Each goes
 * through ShowPanel, which hides the others. The result is given CurrentTribulation from the
 * break-through panel, so that panel must have been set up before.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Window of soul refining, with tabs for practice and pills. Break-throughs and their results replace the tabs.</summary>
public sealed class RefineSoulUI : FullScreenUI
{
    [Child] private RefineSoulThroughWidget m_through;
    [Child] private RefineSoulResultWidget m_result;
    [Child] private UIActorWidget m_hero;
    [Child("m_tfPages")] private SceneObject m_goPages;
    [Child("picture")] private SceneObject m_goPicture;
    [Child] private SceneObject m_goClouds;
    [Child("title/words")] private ZorText m_textTitle;

    public static bool CanEatPills() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_DANYAO) && DanYaoDataMgr.Instance.CheckCanEating();

    protected override void BindMemberProperty()
    {
        AddPage<RefineSoulInfuseWidget>(
            (int)RefineSuolPageTable.RefinePage, TextDefine.ID_LABEL_HUNT_REFINESOUL, "jj_lotus", static () => RefineSoulDataMgr.Instance.HasRedDot);
        AddPage<HuntDanYaoPage>((int)RefineSuolPageTable.DanYaoPage, TextDefine.ID_LABEL_HUNT_DANYAO, "icon_pill", CanEatPills, FuncType.FUNC_TYPE_DANYAO);
        Pages.AddSwitchAction((_, page) =>
        {
            // Must come first, because picture and title are chosen by the hero's visibility.
            m_hero.Show(page == (int)RefineSuolPageTable.RefinePage);
            m_goPicture.SetActive(m_hero.Visible);
            m_textTitle.Text = G.R(m_hero.Visible ? TextDefine.ID_LABEL_HUNT_REFINESOUL : TextDefine.ID_LABEL_HUNT_DANYAO);
        });
        CreateTabs((int)RefineSuolPageTable.RefinePage);
        m_hero.UpdateMainPlayerModel(forbidden: true);
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(CheckRedNode, IRefineSoulUI_Event.UpdateRefineSoulData, IDanYaoUI_Event.OnDanYaoDataChange);
        AddUIEvent(IRefineSoulUI_Event.ShowXiuLianUI, () => ShowPanel(null));
        AddUIEvent(IRefineSoulUI_Event.ShowDuJieUI, () => ShowPanel(m_through).SetData());
        AddUIEvent<bool>(IRefineSoulUI_Event.ShowResultUI, isSucc => ShowPanel(m_result).SetData(isSucc, m_through.CurrentTribulation));
    }

    protected override void OnClickClose()
    {
        // Closing during a break-through only returns to the tabs; from the tabs or the result it
        // closes the window.
        if (m_through.Visible)
            ShowPanel(null);
        else
            Close();
    }

    private TPanel ShowPanel<TPanel>(TPanel panel) where TPanel : UIWindowWidget
    {
        // The cast selects the overload that takes an object. Without it the generic method would
        // call itself without end.
        ShowPanel((object)panel);
        return panel;
    }

    private void ShowPanel(object? panel)
    {
        // Null matches neither panel, so both are hidden and the tabs return. The clouds below
        // read m_through.Visible and therefore need this call first.
        m_through.Show(panel == m_through);
        m_result.Show(panel == m_result);
        m_goClouds.SetActive(m_through.Visible);
        m_goPages.SetActive(panel is null);
        ShowTabs(panel is null);
    }
}
