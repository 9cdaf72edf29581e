/*
 * Puts the festival's four pages in tabs, each tied to an activity and to a check for its red dot.
 * Tabs is built anew at each read, and FirstPage picks the page to start with from the tabs that
 * are open. The week card differs from the rest in that its end can come from the player's own
 * card.
 */
using ResDef;

namespace Q9Game;

/// <summary>The tabs of <see cref="SpringActivityUI"/>.</summary>
public enum SpringActivityPageType
{
    /// <summary>
    /// The values count from 0 in this order and are the ids that FirstPage compares. A new order
    /// here can change which page opens first.
    /// </summary>
    SpringActivityWish,
    SpringActivityGift,
    SpringActivitySign,
    SpringActivityCollect,
}

/// <summary>The New Year's festival.</summary>
public sealed class SpringActivityUI : FestivalWindow
{
    public override ModalType GetModalType() => ModalType.NormalType;

    protected override int[] Events => [ISpringActivityUI_Event.SpringActivityDataChange];

    protected override TextDefine Rules => TextDefine.ID_LABEL_SPRING_ACTIVITY_RULE;

    /// <summary>
    /// The order differs from that of the ids: the sign tab, 2, stands before the gift tab, 1. With
    /// the wish tab closed and those two open, the window starts on the gift page.
    /// </summary>
    protected override IEnumerable<WindowTab> Tabs =>
    [
        WindowTab.OfUntilRewardsEnd<SpringActivityWishPageUI>(SpringActivityPageType.SpringActivityWish, TextDefine.ID_LABEL_SPRING_ACTIVITY_WISH,
            "icon_blossom", ActivityType.ACTIVITY_TYPE_XINCHUN_WISH, Data.CheckNeedReceive),
        WindowTab.OfUntilRewardsEnd<SpringActivitySignPageUI>(SpringActivityPageType.SpringActivitySign, TextDefine.ID_LABEL_SPRING_ACTIVITY_SIGN,
            "icon_calendar", ActivityType.ACTIVITY_TYPE_XINCHUN_WEEK_CARD, Data.IsNeedFestivalSignRed) with { End = EndOfCard },
        WindowTab.OfUntilRewardsEnd<SpringActivityGiftPageUI>(SpringActivityPageType.SpringActivityGift, TextDefine.ID_LABEL_SPRING_ACTIVITY_GIFT,
            "icon_gift", ActivityType.ACTIVITY_TYPE_XINCHUN_LIMIT_GIFT, static () => false),
        WindowTab.OfUntilRewardsEnd<SpringActivityCollectPageUI>(SpringActivityPageType.SpringActivityCollect, TextDefine.ID_LABEL_SPRING_ACTIVITY_COLLECT,
            "fest_knot", ActivityType.ACTIVITY_TYPE_XINCHUN_JIZI, Data.CheckCanGetFestivalExchange),
    ];

    /// <summary>The open page with the lowest id, which needn't be that of the first tab.</summary>
    protected override int? FirstPage => Tabs.Where(static tab => tab.IsOpen()).Min(static tab => (int?)tab.Id);

    private static SpringActivityDataMgr Data => SpringActivityDataMgr.Instance;

    /// <summary>
    /// The end time of the player's card goes first. It is 0 until card data with a time arrives,
    /// and then the end of the activity is used.
    /// </summary>
    private static long? EndOfCard() => Data.WeekCard.EndTime != 0 ? Data.WeekCard.EndTime : WindowTab.EndOf(ActivityType.ACTIVITY_TYPE_XINCHUN_WEEK_CARD)();
}
