/*
 * Describes the tabs of the events window and opens it at one of them. Each entry in Tabs ties a
 * page type to its WelfareType, title, icon, condition for being open and check for a red dot. The
 * checks ask WelfareDataMgr, so they depend on what the server has sent so far. DataEvents lists
 * the events that can change their results, and Init is called with the wanted tab when the window
 * is shown.
 */
using static Q9Game.TextDefine;
using static Q9Game.WelfareType;
using static ResDef.ActivityType;

namespace Q9Game;

/// <summary>The window of events, with a tab for each open one.</summary>
public sealed class WelfareUI : TabbedWindow
{
    /// <summary>
    /// The order here is independent of the numbers in WelfareType; Init finds a tab by its number.
    /// The checks are lambdas that read Data when they are called, so the array can be created
    /// before any data has arrived. Most entries name an activity type, but the one for
    /// LianXuChargeUI counts as open while there are tiers, so it goes away when its rows are
    /// cleared. SuperCashGiftUI never has a red dot. A new tab whose check depends on other data
    /// also needs its event in DataEvents.
    /// </summary>
    public static readonly WindowTab[] Tabs =
    [
        WindowTab.Of<SuccessiveDayChargeUI>(
            Welfare_SuccessiveTotalCharge, ID_LABEL_WELFARE_TAB_SUCCESSIVE_DAY_CHARGE, "welfare_lanterns", ACTIVITY_TYPE_NEW_LIANXU_CHARGE_ACT,
            static () => Data.CheckSuccessiveChargeDayRed()),
        WindowTab.Of<CollectWordsUI>(
            Welfare_CollectWords, ID_LABEL_WELFARE_TAB_GUOQING, "welfare_exchange", ACTIVITY_TYPE_FESTIVAL_EXCHANGE,
            static () => Data.CheckCanGetFestivalExchange()),
        WindowTab.Of<TotalChargGiftUI>(
            Welfare_TotalCharge, ID_LABEL_WELFARE_TAB_TOTALCHARGE, "icon_diamond", ACTIVITY_TYPE_CHARGE_GIFT,
            static () => Data.CheckIsCanGetChargeEntry()),
        WindowTab.Of<LimitChargUI>(
            Welfare_LimitTimeCharge, ID_LABEL_WELFARE_TAB_TOTALCOST, "welfare_coins", ACTIVITY_TYPE_CONSUME_GIFT,
            static () => Data.Spending.IsHavaDoneActive()),
        WindowTab.Of<LianXuChargeUI>(
            Welfare_LianXuCharge, ID_LABEL_LIANXU_CHARGE_LIANXU_CHARGE, "welfare_moon",
            static () => Data.LianXuChargeTiers.Length > 0,
            static () => Data.CheckLianXuRedNode()),
        WindowTab.Of<SuperGiftUI>(
            Welfare_SuperGift, ID_LABEL_WELFARE_TAB_SUPER_GIFT, "welfare_cart", ACTIVITY_TYPE_LEVEL_LIMIT_GIFT,
            static () => Data.IsNeedLevelLimitGiftRed()),
        WindowTab.Of<SuperCashGiftUI>(
            Welfare_SuperCashGift, ID_LABEL_WELFARE_CHAOZHI, "welfare_parcels", ACTIVITY_TYPE_CHAOZHILIBAO,
            static () => false),
        WindowTab.Of<ContinuouLoginUI>(
            Welfare_ContinueLogin, ID_LABEL_WELFARE_TAB_LOGIN, "welfare_kite", ACTIVITY_TYPE_FESTIVAL_SIGN,
            static () => Data.IsNeedFestivalSignRed()),
        WindowTab.Of<IslandGiftUI>(
            Welfare_IslandGift, ID_LABEL_WELFARE_TAB_ISLAND_GIFT, "welfare_boat", ACTIVITY_TYPE_ISLAND_GIFT,
            static () => Data.CheckCanOperateIslandGift()),
        WindowTab.Of<MergeServerUI>(
            Welfare_MergeServer, ID_LABEL_WELFARE_TITLE_CONTENT_MERGE_SERVER, "welfare_bag", ACTIVITY_TYPE_MERGESERVER,
            static () => Data.CheckCanOperateMergeServer()),
        WindowTab.Of<AddQQGroupUI>(
            Welfare_JoinQQGroup, ID_LABEL_WELFARE_TAB_JOIN_QQ_GROUP, "icon_tea", ACTIVITY_TYPE_JOIN_GROUP_ACT,
            static () => Data.ShowJoinQQGroupRed),
        WindowTab.Of<DailySuperValueGiftUI>(
            Welfare_DailySuperValueGiftGroup, ID_LABEL_WELFARE_TAB_DAILY_SUPER_GIFT, "welfare_steamer", ACTIVITY_TYPE_DAILY_SUPER_VALUE_GIFT,
            static () => Data.CheckDailySuperValueGiftRed()),
    ];

    /// <summary>Events after which a tab may gain or lose its red dot.</summary>
    public static int[] DataEvents =>
    [
        IWelfareUI_Event.UpdataLimitChargeData,
        IWelfareUI_Event.RefreshLianXuCharge,
        IWelfareUI_Event.UpdataFestivalSignData,
        IWelfareUI_Event.UpdataCollectWordData,
        IWelfareUI_Event.UpdataTotalChargeData,
        IWelfareUI_Event.RefreshIslandGiftRed,
        IWelfareUI_Event.UpdateIslandGiftData,
        IWelfareUI_Event.UpdataMergeServerData,
        IWelfareUI_Event.UpdataLevelLimitGift,
        IWelfareUI_Event.RefreshNewLianXuCharge,
        IWelfareUI_Event.RefreshJoinQQGroupRed,
        IWelfareUI_Event.UpdateDailySuperValueGiftData,
        IActorLogicEvent_Event.OnMainPlayerEquipChange, // raised for the bag, too
    ];

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <summary>
    /// The window listens to the same list that is public for others, so that a red dot on a tab
    /// and one outside the window can follow the same changes.
    /// </summary>
    protected override int[] Events => DataEvents;

    private static WelfareDataMgr Data => WelfareDataMgr.Instance;

    /// <param name="type">The value 0 opens the first tab: callers pass it when they have no particular tab in mind.</param>
    public void Init(WelfareType type) => ShowTabs(Tabs, type == Welfare_LimitTimeCharge ? null : (int)type);
}
