using ResDef;

namespace Q9Game;

public enum SpringActivityPageType
{
    SpringActivityWish,
    SpringActivityGift,
    SpringActivitySign,
    SpringActivityCollect,
}

/// <summary>The spring festival.</summary>
public sealed class SpringActivityUI : FestivalWindow
{
    protected override int[] Changes => [ISpringActivityUI_Event.SpringActivityDataChange];

    protected override TextDefine Rules => TextDefine.ID_LABEL_SPRING_ACTIVITY_RULE;

    protected override void OnCreate() => SpringActivityNetMgr.Instance.ReqAllCfg();

    protected override void AddPages()
    {
        const ActivityType card = ActivityType.ACTIVITY_TYPE_XINCHUN_WEEK_CARD;
        var data = SpringActivityDataMgr.Instance;
        AddPage<SpringActivityWishPageUI>((int)SpringActivityPageType.SpringActivityWish, TextDefine.ID_LABEL_SPRING_ACTIVITY_WISH, "icon_blossom",
            data.CheckNeedReceive, ActivityType.ACTIVITY_TYPE_XINCHUN_WISH);
        if (ActivityDataMgr.Instance.IsActivtyOpenAndDelay(card))
        {
            AddPage<SpringActivitySignPageUI>((int)SpringActivityPageType.SpringActivitySign, G.R(TextDefine.ID_LABEL_SPRING_ACTIVITY_SIGN), "icon_calendar",
                data.IsNeedFestivalSignRed, () => data.WeekCard.EndTime != 0 ? data.WeekCard.EndTime : EndOf(card)());
        }

        AddPage<SpringActivityGiftPageUI>((int)SpringActivityPageType.SpringActivityGift, TextDefine.ID_LABEL_SPRING_ACTIVITY_GIFT, "icon_gift",
            static () => false, ActivityType.ACTIVITY_TYPE_XINCHUN_LIMIT_GIFT);
        AddPage<SpringActivityCollectPageUI>((int)SpringActivityPageType.SpringActivityCollect, TextDefine.ID_LABEL_SPRING_ACTIVITY_COLLECT, "fest_knot",
            data.CheckCanGetFestivalExchange, ActivityType.ACTIVITY_TYPE_XINCHUN_JIZI);
    }
}
