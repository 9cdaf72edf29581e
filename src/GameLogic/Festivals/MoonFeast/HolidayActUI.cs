/*
 * Builds the holiday's window from a list of tabs, each tied to a page, an activity and a red dot
 * check. FestivalWindow does the shared work; this class supplies the tabs, the events to listen
 * to and the rules text of the shown tab. BindMemberProperty applies the look named in FestActCfg
 * once, partly before and partly after the base call creates the tabs. Refresh then adapts the
 * banner to the shown tab. The data itself comes from HolidayActDataMgr and RedBagDataMgr.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The tabs of the holiday's window. 2 is left to the rewards for topping up on several days, which have no page.</summary>
public enum HolidayActType
{
    /// <summary>
    /// The values serve as tab ids: the controller passes them to SwichPage as int, and ShownTab.Id
    /// is cast back to this enum. A changed value therefore has to fit both uses.
    /// </summary>
    HolidayAct_CONSUME_GIFT = 0,
    HolidayAct_CHARGE_GIFT = 1,
    HolidayAct_FESTIVAL_EXCHANGE = 3,
    HolidayAct_LEVEL_LIMIT_GIFT = 4,
    HolidayAct_FESTIVAL_ZL = 5,
    HolidayAct_LIMIT_RED_PACKET = 6,
}

/// <summary>A holiday, such as the Moon Feast, with a tab for each of its open parts.</summary>
public sealed class HolidayActUI : FestivalWindow
{
    [Child("m_btnClose")] private Image m_imgClose;
    private Image m_imgBg, m_imgBGLow, m_imgBannelBottom, m_imgForeground;

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <summary>
    /// Covers the data of each page and red dot, since a change in one tab's data can alter its dot
    /// while another tab is shown. It is public and static, so other code can listen to the same
    /// set without a window.
    /// </summary>
    public static int[] DataEvents =>
    [
        IHolidayActUI_Event.UpdataLimitChargeData,
        IHolidayActUI_Event.UpdataCollectWordData,
        IHolidayActUI_Event.UpdataTotalChargeData,
        IHolidayActUI_Event.UpdataLevelLimitGift,
        IHolidayActUI_Event.OnFestivalZlDataChange,
        IHolidayActUI_Event.OnRedBagDataChange,
        IHolidayActUI_Event.OnFestActCfgChange,
        IHolidayActUI_Event.RefreshLianXuCharge,
    ];

    protected override int[] Events => DataEvents;

    /// <summary>
    /// The order of this list is independent of the ids: words (3) come first and spending (0)
    /// fourth. Only the spending tab sets End, as a function, because its end time arrives with the
    /// spending tiers and may be unknown when the tab is made.
    /// </summary>
    protected override IEnumerable<WindowTab> Tabs =>
    [
        WindowTab.Of<HolidayCollectWordsUI>(HolidayActType.HolidayAct_FESTIVAL_EXCHANGE, TextDefine.ID_LABEL_WELFARE_TAB_GUOQING, "welfare_exchange",
            ActivityType.ACTIVITY_TYPE_FESTIVAL_JIZI, Data.CheckCanGetFestivalExchange),
        WindowTab.Of<HolidayFestivalZlUI>(HolidayActType.HolidayAct_FESTIVAL_ZL, TextDefine.ID_LABEL_WELFARE_TAB_SEVEN_DAY_BATTLE, "icon_talisman",
            ActivityType.ACTIVITY_TYPE_FESTIVAL_ZHANLING, Data.IsShowFestivalZlRed),
        WindowTab.Of<HolidayTotalChargGiftUI>(HolidayActType.HolidayAct_CHARGE_GIFT, TextDefine.ID_LABEL_WELFARE_TAB_TOTALCHARGE, "icon_diamond",
            ActivityType.ACTIVITY_TYPE_FEST_CUMU_CHARGE, Data.CheckIsCanGetChargeEntry),
        WindowTab.Of<HolidayLimitConsumeUI>(HolidayActType.HolidayAct_CONSUME_GIFT, TextDefine.ID_LABEL_WELFARE_TAB_TOTALCOST, "icon_gold",
            ActivityType.ACTIVITY_TYPE_FEST_CUMU_CONSUME, Data.Spending.IsHavaDoneActive) with { End = static () => Data.Spending.CurCostActiveTime },
        WindowTab.Of<HolidayLevelLimitGiftUI>(HolidayActType.HolidayAct_LEVEL_LIMIT_GIFT, TextDefine.ID_LABEL_WELFARE_TAB_SUPER_GIFT, "icon_gift",
            ActivityType.ACTIVITY_TYPE_FEST_LEVEL_LIMIT_GIFT, Data.IsNeedLevelLimitGiftRed),
        WindowTab.Of<HolidayLimitRedBagUI>(HolidayActType.HolidayAct_LIMIT_RED_PACKET, TextDefine.ID_LABEL_WELFARE_TAB_LIMIT_RED_PACKET, "social_packet",
            ActivityType.ACTIVITY_TYPE_REDBAG_ACT, RedBagDataMgr.Instance.IsShowSendBtnRed),
    ];

    /// <summary>
    /// With no tab shown, the cast gives null and the default applies, which is also the rules text
    /// of the words tab.
    /// </summary>
    protected override TextDefine Rules => (HolidayActType?)ShownTab?.Id switch
    {
        HolidayActType.HolidayAct_CONSUME_GIFT => TextDefine.ID_LABEL_WELFARE_LIMITCHARGE_RULE,
        HolidayActType.HolidayAct_CHARGE_GIFT => TextDefine.ID_LABEL_WELFARE_TOTALCHARGE_RULE,
        HolidayActType.HolidayAct_LEVEL_LIMIT_GIFT => TextDefine.ID_LABEL_WELFARE_SUPERGIFT_RULE,
        HolidayActType.HolidayAct_FESTIVAL_ZL => TextDefine.ID_LABEL_HOLIDAY_PASS_RULE,
        HolidayActType.HolidayAct_LIMIT_RED_PACKET => TextDefine.ID_LABEL_HOLIDAY_PACKETS_RULES,
        _ => TextDefine.ID_LABEL_HOLIDAY_WORDS_RULE,
    };

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    protected override void BindMemberProperty()
    {
        // Without a config, the window keeps its default look and needs just the base call.
        // Otherwise BottomFrame becomes the prefix of the sprite names: "abc" leads to "abc_bg"
        // for the background.
        if (Data.FestActCfg is not { BottomFrame: var skin } look)
        {
            base.BindMemberProperty();
            return;
        }

        // Before the base call, which creates the first page together with the tabs.
        gameObject.Add<RowSkin>().Ground = $"{skin}_board_xx";
        // Creates the tabs, so ShowTabSkin has to come after it.
        base.BindMemberProperty();
        ShowTabSkin($"{skin}_yeqian_01", $"{skin}_yeqian_02");
        // Switched on only here, together with the sprite for it that the skin supplies.
        m_imgBGLow.SceneObject.SetActive(true);
        UICommonCfg.SetSprite(m_imgBg, $"{skin}_bg");
        UICommonCfg.SetSprite(m_imgBGLow, $"{skin}_board_zs");
        UICommonCfg.SetSprite(m_imgClose, $"{skin}_gb");
        UICommonCfg.SetSprite(m_imgBannelBottom, look.BottomBanner);
        UICommonCfg.SetSprite(m_imgForeground, look.ForegroundRes);
    }

    protected override void Refresh()
    {
        base.Refresh();
        var shown = (HolidayActType?)ShownTab?.Id;
        // The pass and the red packets are shown without the bottom banner. With no tab shown, the
        // banner stays visible.
        m_imgBannelBottom.SceneObject.SetActive(shown is not (HolidayActType.HolidayAct_FESTIVAL_ZL or HolidayActType.HolidayAct_LIMIT_RED_PACKET));
        // Repeated on each refresh, so a name and banner from a later config appear while the
        // window is open.
        if (Data.FestActCfg is { } look)
            ShowLook(look.EntranceName, look.Banner);
    }
}
