/*
 * Hosts the four pages of the adventure as tabs and adds what they share: the title, the
 * background, the countdown to the end of the event and a mask. The pages reach this screen
 * through events instead of direct calls: one switches the tab, one shows or hides the mask while
 * the piece moves, and one checks the red dots again.
 */
using Engine;

namespace Q9Game;

/// <summary>Main screen of the adventure, with tabs for its board, shop, tasks and packs.</summary>
public sealed class GreatAdventureUI : FullScreenUI
{
    /// <summary>Seconds after which the mask is removed in any case, even if the piece hasn't arrived.</summary>
    private const float c_longestMask = 10;

    [Child] private TimeLeftLabel m_textEnds;
    [Child("title/words")] private ZorText m_textTitle;
    private Image m_imgLand;
    private SceneObject m_goMask;
    private Button m_btnTips;
    private GameTimer? m_maskTime;

    protected override TopDisplayItemType[] Money => [TopDisplayItemType.TOP_DIS_ITEM_TYPE_GREATADVENTURE];

    protected override void BindMemberProperty() => m_btnTips.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_GREAT_ADVENTURE_RULE));

    protected override void RegisterEvent()
    {
        AddUIEvent<GreatAdventurePageEnum>(IGreatAdventureUI_Event.RefreshJumpPage, page => SwichPage((int)page));
        AddUIEvent<bool>(IGreatAdventureUI_Event.GreatAdvenetureMaskShow, ShowMask);
        AddUIEvent(IGreatAdventureUI_Event.GreatAdventureRefreshRed, CheckRedNode);
    }

    protected override void OnCreate()
    {
        m_textEnds.CountToEnd(GreatAdventureDataMgr.Activity);
        AddPage<GreatAdventurePage>(GreatAdventurePageEnum.GreatAdventurePage, TextDefine.ID_LABEL_GREAT_ADVENTURE_TABLE_ADVENTURE_2, "jhdmx_dice");
        AddPage<GreatAdventureShopPage>(GreatAdventurePageEnum.GreatAdventureShopPage, TextDefine.ID_LABEL_GREAT_ADVENTURE_TABLE_SHOP_2, "icon_shop");
        AddPage<GreatAdventureTaskPage>(GreatAdventurePageEnum.GreatAdventureTaskPage, TextDefine.ID_LABEL_GREAT_ADVENTURE_TABLE_TASK_2, "icon_deeds");
        AddPage<GreatAdventureGiftPackPage>(GreatAdventurePageEnum.GreatAdventureGiftPackPage, TextDefine.ID_LABEL_GREAT_ADVENTURE_TABLE_GIFT_2, "icon_gift");
        // Added before CreateTabs names the first page, so that ShowLook can set the title and
        // background for that page too.
        Pages.AddSwitchAction((_, page) => ShowLook((GreatAdventurePageEnum)page));
        CreateTabs((int)GreatAdventurePageEnum.GreatAdventurePage);
    }

    /// <summary>
    /// The timer belongs to GameTimerMgr and not to this window, so it is destroyed here; otherwise
    /// its callback could still reach for the mask after the window is gone.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_maskTime);

    /// <summary>
    /// The red dot is passed as a function, so each check counts anew from the current data.
    /// </summary>
    private void AddPage<T>(GreatAdventurePageEnum page, TextDefine title, string icon) where T : ChildPageBase, new() =>
        AddPage<T>((int)page, title, icon, () => GreatAdventureDataMgr.Instance.CountRed(page));

    private void ShowLook(GreatAdventurePageEnum page)
    {
        var isBoard = page == GreatAdventurePageEnum.GreatAdventurePage;
        m_btnTips.SceneObject.SetActive(isBoard);
        // The title is found by adding the page's number to the ID of the first title. The title
        // texts must therefore stand in TextDefine in the same order as the pages in
        // GreatAdventurePageEnum, without gaps.
        m_textTitle.Text = G.R(TextDefine.ID_LABEL_GREAT_ADVENTURE_TITLE_ADVENTURE + (int)page);
        UICommonCfg.SetSprite(m_imgLand, isBoard ? "jhdmx_bg02" : "jhdmx_dh_bg_01");
    }

    private void ShowMask(bool isShow)
    {
        // Ends the timer of an earlier mask first, whether the mask is now shown or hidden.
        // Otherwise, after a throw at second 0 and another at second 6, the first timer would
        // remove the second mask at second 10, after only 4 seconds.
        GameTimerMgr.Instance.DestroyTimer(ref m_maskTime);
        if (isShow)
            m_maskTime = GameTimerMgr.Instance.CreateOnceTimer(name, c_longestMask, () => m_goMask.SetActive(false));

        m_goMask.SetActive(isShow);
    }
}
