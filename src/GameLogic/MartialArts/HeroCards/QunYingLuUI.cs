/*
 * Switches between four pages of hero cards by tabs and keeps the title and the red dots in step.
 * BindMemberProperty builds the pages before the tabs, Init selects a page, and OnSwitch reacts to
 * the change or undoes it. The numeric values of QunYingLuType serve both as page keys and as
 * indexes into the title and icon arrays.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Window of hero cards, with pages for bonds, draws (the tavern), the cards and their exchange.</summary>
public sealed class QunYingLuUI : UIWindow
{
    /// <summary>
    /// Read with the page number as index, so the order must match the values of QunYingLuType. The
    /// same holds for s_icons.
    /// </summary>
    private static readonly TextDefine[] s_titles =
        [TextDefine.ID_LABEL_QYL_QYLTITLE, TextDefine.ID_LABEL_QYL_JS, TextDefine.ID_LABEL_QYL_BAG, TextDefine.ID_LABEL_QYL_CHANGE];

    private static readonly string[] s_icons = ["kp_icon_qunxiapu", "kp_icon_jiusi", "kp_icon_kabao", "kp_icon_duihuan"];

    private Transform m_tfTabNode, m_tfCenterContainer, m_tfTopInfo;
    private ZorText m_textTitle;
    private SceneObject m_itemTab;
    private SwitchPageMgr m_pages;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(QunYingLuType page) => m_pages.SwichPage((int)page);

    protected override void BindMemberProperty()
    {
        CreateWidgetByType<CurrencyDisplayBlock>(m_tfTopInfo).SetShowType(
            TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD, TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND, TopDisplayItemType.TOP_DIS_ITEM_TYPE_QUNYINGBI);
        m_pages = new(m_tfTabNode, m_tfCenterContainer, this);
        m_pages.BindChildPage<QunYingChapterUI>((int)QunYingLuType.eQunYingPage, TextDefine.ID_LABEL_QYL_QY);
        m_pages.BindChildPage<QunYingWineUI>((int)QunYingLuType.eQunYingWine, TextDefine.ID_LABEL_QYL_JS);
        m_pages.BindChildPage<QunYingBagUI>((int)QunYingLuType.eQunYingBag, TextDefine.ID_LABEL_QYL_BAG);
        m_pages.BindChildPage<QunYingChangeUI>((int)QunYingLuType.eQunYingChange, TextDefine.ID_LABEL_QYL_CHANGE);
        m_pages.AddSwitchAction(OnSwitch);
        m_pages.CreatTabByPrefab<CommonFullUITabItem>((int)QunYingLuType.eQunYingPage, m_itemTab, setSizeDelta: false);
        foreach (var (page, icon) in s_icons.Index())
            m_pages.BindChildIcon(page, $"{icon}_xz", icon);

        m_pages.SetTabImageInCache();
    }

    protected override void RegisterEvent() => WatchUIEvents(
        CheckRedNode, IQunYingLuUI_Event.UpdateQunYingChapeterData, IQunYingLuUI_Event.UpdateQunYingBagUI, IQunYingLuUI_Event.UpdateTakeCardData,
        IQunYingLuUI_Event.UpdateTakeCardDataByType, IActorLogicEvent_Event.OnMainPlayerEquipChange);

    private void OnSwitch(int old, int page)
    {
        // While draws are closed to the player, the check shows a tip and the window goes back to
        // the old page, leaving before the title changes. Going back can't end up here again,
        // because the old page isn't the draw page. If old equals page, the check is skipped, as
        // there is no other page to return to.
        if (page == (int)QunYingLuType.eQunYingWine && old != page && !FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIUSI, showTips: true))
        {
            m_pages.SwichPage(old);
            return;
        }

        m_textTitle.Text = G.R(s_titles[page]);
        CheckRedNode();
    }

    /// <summary>
    /// Works out both dots from the data manager and stores nothing, so it can run at any time once
    /// the tabs exist. A new condition here also needs its event in RegisterEvent, or the dot stays
    /// stale until the next switch.
    /// </summary>
    private void CheckRedNode()
    {
        var data = QunYingDataMgr.Instance;
        m_pages.SetTabRedNode((int)QunYingLuType.eQunYingPage, data.IsCanActiveYFUnlockChapter());
        m_pages.SetTabRedNode((int)QunYingLuType.eQunYingWine, data.IsCanFreeTakeCard() || data.IsCanUseItemTakeCard());
    }
}
