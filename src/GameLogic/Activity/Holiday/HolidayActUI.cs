/*
 * Builds the holiday window from those activities that are open, one tab for each. AddPages gives
 * a tab its number, title, icon, news check and end time, and the number is cast back to
 * HolidayActType to pick the rules text. The events in DataEvents are the window's Changes, and
 * Refresh adds the entrance name and banner from HolidayActDataMgr to what the base does.
 */
using ResDef;

namespace Q9Game;

/// <summary>
/// The values serve as page numbers in Add and in SwichPage, so they must stay distinct. They don't
/// run on without a gap: 2 is not used.
/// </summary>
public enum HolidayActType
{
    HolidayAct_CONSUME_GIFT = 0,
    HolidayAct_CHARGE_GIFT = 1,
    HolidayAct_FESTIVAL_EXCHANGE = 3,
    HolidayAct_LEVEL_LIMIT_GIFT = 4,
    HolidayAct_FESTIVAL_ZL = 5,
    HolidayAct_LIMIT_RED_PACKET = 6,
}

/// <summary>The holiday, with a tab for each of its parts that is on.</summary>
public sealed class HolidayActUI : FestivalWindow
{
    /// <summary>
    /// A tab whose news check depends on a new event needs that event here too.
    /// </summary>
    public static int[] DataEvents =>
    [
        IHolidayActUI_Event.UpdataLimitChargeData, IHolidayActUI_Event.UpdataCollectWordData, IHolidayActUI_Event.UpdataTotalChargeData, IHolidayActUI_Event.UpdataLevelLimitGift,
        IHolidayActUI_Event.OnFestivalZlDataChange, IHolidayActUI_Event.OnRedBagDataChange, IHolidayActUI_Event.OnFestActCfgChange,
    ];

    protected override int[] Changes => DataEvents;

    /// <summary>
    /// The tab for exchanging words has no case of its own and takes the default, as would any tab
    /// added without one.
    /// </summary>
    protected override TextDefine Rules => (HolidayActType)Pages.GetCurShowType() switch
    {
        HolidayActType.HolidayAct_CONSUME_GIFT => TextDefine.ID_LABEL_WELFARE_LIMITCHARGE_RULE,
        HolidayActType.HolidayAct_CHARGE_GIFT => TextDefine.ID_LABEL_WELFARE_TOTALCHARGE_RULE,
        HolidayActType.HolidayAct_LEVEL_LIMIT_GIFT => TextDefine.ID_LABEL_WELFARE_SUPERGIFT_RULE,
        HolidayActType.HolidayAct_FESTIVAL_ZL => TextDefine.ID_LABEL_HOLIDAY_PASS_RULE,
        HolidayActType.HolidayAct_LIMIT_RED_PACKET => TextDefine.LabelId21180422,
        _ => TextDefine.ID_LABEL_HOLIDAY_WORDS_RULE,
    };

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    /// <summary>Nothing is claimed after the end.</summary>
    public static void ClaimBefore(long end, Action claim)
    {
        // The end itself is already too late: with an end of 1000, second 999 claims and second
        // 1000 shows the tip.
        if (TimeUtil.GetServerSeconds() < end) claim();
        else UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END_AWARD);
    }

    protected override void AddPages()
    {
        // The news checks are passed as methods, not results, so they can be asked again as data
        // changes.
        Add<HolidayCollectWordsUI>(HolidayActType.HolidayAct_FESTIVAL_EXCHANGE, TextDefine.ID_LABEL_WELFARE_TAB_GUOQING, "fest_cake",
            Data.CheckCanGetFestivalExchange, ActivityType.ACTIVITY_TYPE_FESTIVAL_JIZI);
        Add<HolidayFestivalZlUI>(HolidayActType.HolidayAct_FESTIVAL_ZL, TextDefine.ID_LABEL_WELFARE_TAB_SEVEN_DAY_BATTLE, "icon_talisman",
            Data.IsShowFestivalZlRed, ActivityType.ACTIVITY_TYPE_FESTIVAL_ZHANLING);
        Add<HolidayTotalChargGiftUI>(HolidayActType.HolidayAct_CHARGE_GIFT, TextDefine.ID_LABEL_WELFARE_TAB_TOTALCHARGE, "icon_diamond",
            Data.CheckIsCanGetChargeEntry, ActivityType.ACTIVITY_TYPE_FEST_CUMU_CHARGE);
        // Spending has its own end, sent with its tiers. The lambda reads it when asked, so a
        // later push is respected.
        Add<HolidayLimitConsumeUI>(HolidayActType.HolidayAct_CONSUME_GIFT, TextDefine.ID_LABEL_WELFARE_TAB_TOTALCOST, "icon_gold",
            Data.IsHavaDoneActive, ActivityType.ACTIVITY_TYPE_FEST_CUMU_CONSUME, static () => Data.CurCostActiveTime);
        Add<HolidayLevelLimitGiftUI>(HolidayActType.HolidayAct_LEVEL_LIMIT_GIFT, TextDefine.ID_LABEL_WELFARE_TAB_SUPER_GIFT, "icon_gift",
            Data.IsNeedLevelLimitGiftRed, ActivityType.ACTIVITY_TYPE_FEST_LEVEL_LIMIT_GIFT);
        // News for red packets comes from RedBagDataMgr, not from the holiday's own data.
        Add<HolidayLimitRedBagUI>(HolidayActType.HolidayAct_LIMIT_RED_PACKET, TextDefine.ID_LABEL_WELFARE_TAB_LIMIT_RED_PACKET, "social_packet",
            RedBagDataMgr.Instance.IsShowSendBtnRed, ActivityType.ACTIVITY_TYPE_REDBAG_ACT);
    }

    protected override void Refresh()
    {
        base.Refresh();
        // Both values are null until the configuration arrives, and OnFestActCfgChange is among
        // the Changes so that they can be filled in then.
        ShowLook(Data.FestActCfg?.EntranceName, Data.FestActCfg?.Banner);
    }

    private void Add<T>(HolidayActType tab, TextDefine title, string icon, Func<bool> hasNews, ActivityType activity, Func<long>? end = null) where T : ChildPageBase, new()
    {
        // A closed activity gets no tab. If no end is given, that of the activity is used.
        if (ActivityDataMgr.Instance.IsActivtyOpen(activity)) AddPage<T>((int)tab, G.R(title), icon, hasNews, end ?? EndOf(activity));
    }
}
