/*
 * Keeps one selected item per tab and redraws the preview and buttons when the selection or the
 * open tab changes. A SelectHeadItem event stores its item on the item's own tab, while
 * UpdateHeadInfo puts the worn items back on all tabs. BindMemberProperty asks the server for the
 * head data; once HeadDataMgr has stored an answer it raises UpdateHeadInfo, so the window
 * refreshes through ShowWorn.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Window to select one's head, head frame, chat frame and title.</summary>
public sealed partial class HeadSettingUI : UIWindow
{
    /// <summary>The selected item of each tab. It is kept while another tab is open.</summary>
    private readonly PlayerHeadItemParam?[] m_selected = new PlayerHeadItemParam?[Enum.GetValues<HeadUIType>().Length];

    private Transform m_tfTabNode, m_tfPanelNode, m_itemHeadNode;
    private SwitchPageMgr m_switchPageMgr = null!;
    private PlayerHeadItem m_playerHeadItem = null!;
    private HeadUIType m_curPageType;

    private static HeadDataMgr Heads => HeadDataMgr.Instance;

    /// <summary>
    /// Null until the server's head data has arrived, or if the worn item isn't in the lists.
    /// </summary>
    private PlayerHeadItemParam? Selected => m_selected[(int)m_curPageType];

    protected override void BindMemberProperty()
    {
        BindButtons();
        m_playerHeadItem = CreateWidgetByType<PlayerHeadItem>(m_itemHeadNode);
        m_playerHeadItem.SetIconBtnCanClick(false);
        HeadNetMgr.Instance.SendHeadInfoReq();
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<PlayerHeadItemParam>(IHeadSettingUI_Event.SelectHeadItem, Select);
        // This also replaces selections that the player made but doesn't wear yet.
        AddUIEvent(IHeadSettingUI_Event.UpdateHeadInfo, ShowWorn);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, RefreshTabs);
    }

    protected override void OnCreate()
    {
        m_switchPageMgr = new(m_tfTabNode, m_tfPanelNode, this);
        m_switchPageMgr.BindChildPage<HeadSettingPage>((int)HeadUIType.Head_IconPage, TextDefine.ID_LABEL_HEAD_ICON);
        m_switchPageMgr.BindChildPage<HeadSettingPage>((int)HeadUIType.head_BorderPage, TextDefine.ID_LABEL_HEAD_FRAME);
        m_switchPageMgr.BindChildPage<HeadSettingPage>((int)HeadUIType.Chat_IconPage, TextDefine.ID_LABEL_HEAD_CHAT_FRAME);
        m_switchPageMgr.BindChildPage<TitleSettingPage>((int)HeadUIType.Title_IconPage, TextDefine.ID_LABEL_HEAD_TITLE_FRAME);
        m_switchPageMgr.CreatTabByType<HeadTabItem>(initChildID: (int)HeadUIType.Head_IconPage, setSizeDelta: false);
        m_switchPageMgr.AddSwitchAction(OnSwitchAction);
        ShowWorn();
        GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(false);
    }

    protected override void OnDestroy() => GameEvent.Get<IHeadSettingUI>().ShowGameClubButton(true);

    /// <summary>
    /// Heads need no check. Titles have a function of their own; head frames and chat frames share
    /// one, so they open together.
    /// </summary>
    public static bool IsOpen(HeadUIType page, bool showTips = false) => page == HeadUIType.Head_IconPage
        || FuncOpenMgr.Instance.CheckFuncOpen(page == HeadUIType.Title_IconPage ? FuncType.FUNC_TYPE_TITLE : FuncType.FUNC_TYPE_HEAD_CHAT_BOX, showTips);

    private void OnSwitchAction(int oldPage, int newPage)
    {
        // The field changes only after the check below, so going back from a locked tab to the old
        // one ends here.
        if (newPage == (int)m_curPageType)
            return;

        if (!IsOpen((HeadUIType)newPage, showTips: true))
        {
            m_switchPageMgr.SwichPage(oldPage);
            return;
        }

        m_curPageType = (HeadUIType)newPage;
        ShowSelected();
    }

    private void Select(PlayerHeadItemParam param)
    {
        // Filed under the item's own tab, so that a frame can be previewed with the head chosen
        // earlier.
        m_selected[(int)param.m_headImgSelectPageType] = param;
        ShowSelected();
    }

    /// <summary>Selects on every tab what the player wears according to the server.</summary>
    private void ShowWorn()
    {
        foreach (var type in Enum.GetValues<HeadUIType>())
            m_selected[(int)type] = Heads.GetCurUseHeadParamByType(type);

        ShowSelected();
        RefreshTabs();
    }

    private void ShowSelected()
    {
        // Without an item the last preview and buttons stay as they are.
        if (Selected is not { } selected)
            return;

        ShowPreview(selected);
        ShowButtons(selected);
    }

    private void RefreshTabs()
    {
        foreach (var type in Enum.GetValues<HeadUIType>())
        {
            // A locked tab has no red dot, because HaveCanActive checks the same function as
            // IsOpen.
            m_switchPageMgr.SetTabRedNode((int)type, Heads.HaveCanActive(type));
            m_switchPageMgr.GetSwitchTabItem((int)type)?.SetLocked(!IsOpen(type));
        }
    }
}
