using ResDef;
using static ResDef.ActivityType;

namespace PracticeServer;

/// <summary>The festivals that alternate from season to season. All others run in every season.</summary>
public static class Calendar
{
    /// <summary>
    /// The festivals of each season of the rotation. The schedule holds 64 entries, so not all run at once.
    /// Each comes when who plays daily has its button: he ends the first season at level 27, and the second at 35.
    /// </summary>
    private static readonly ActivityType[][] s_turns =
    [
        [ACTIVITY_TYPE_CARNIVAL, ACTIVITY_TYPE_XIANGUO, ACTIVITY_TYPE_XIANJUN_ACT, ACTIVITY_TYPE_RES_SPECIAL_SALE, ACTIVITY_TYPE_CUSTOM_BAG],
        [
            ACTIVITY_TYPE_THREE_DAY_ACT, ACTIVITY_TYPE_THREE_DAY_CHARGE_ACT, ACTIVITY_TYPE_THREE_DAY_CONSUME_ACT,
            ACTIVITY_TYPE_YANHUA, ACTIVITY_TYPE_POWER_JIANGHU, ACTIVITY_TYPE_JIANGHU_ACT, ACTIVITY_TYPE_CONSUM_RANK, ACTIVITY_TYPE_CHANNEL_SERVICE,
            ACTIVITY_TYPE_TIMELIMIT_BOOTY,
        ],
        [
            ACTIVITY_TYPE_FEST_CUMU_CHARGE, ACTIVITY_TYPE_FEST_CUMU_CONSUME, ACTIVITY_TYPE_FEST_LEVEL_LIMIT_GIFT, ACTIVITY_TYPE_FESTIVAL_JIZI,
            ACTIVITY_TYPE_FESTIVAL_ZHANLING, ACTIVITY_TYPE_REDBAG_ACT,
            ACTIVITY_TYPE_ZHAOCAI, ACTIVITY_TYPE_THEME_EXCHANGE_MALL, ACTIVITY_TYPE_PERSON_DIAMOND_DIY, ACTIVITY_TYPE_SUPER_LIMIT_GIFT,
        ],
        [ACTIVITY_TYPE_XIANJIE_ACT, ACTIVITY_TYPE_GATHERING_OF_HEROES, ACTIVITY_TYPE_PEAK_ACT, ACTIVITY_TYPE_SINGLE_CHARGE, ACTIVITY_TYPE_RICE_FULL_ACT],
        [
            ACTIVITY_TYPE_XINCHUN_JIZI, ACTIVITY_TYPE_XINCHUN_LIMIT_GIFT, ACTIVITY_TYPE_XINCHUN_WEEK_CARD, ACTIVITY_TYPE_XINCHUN_WISH,
            ACTIVITY_TYPE_WEEKEND_GIFT, ACTIVITY_TYPE_WEEKEND_FREE_GIFT, ACTIVITY_TYPE_QU_SHUI, ACTIVITY_TYPE_TIME_LUCK_ACT,
            ACTIVITY_TYPE_JIANG_HU_ADVENTURE,
        ],
    ];

    /// <summary>Number of seasons after which the rotation repeats.</summary>
    public static int Turns => s_turns.Length;

    /// <returns>Number of seasons until it runs again; 0 while it is running.</returns>
    public static int SeasonsUntil(this Season season, ActivityType festival) =>
        Array.FindIndex(s_turns, turn => turn.Contains(festival)) is >= 0 and var turn ? (turn + Turns - ((season.Number - 1) % Turns)) % Turns : 0;

    /// <summary>Seconds until the next season in which it runs; 0 while it is running.</summary>
    public static long SecondsUntil(this Season season, ActivityType festival) => season.SeasonsUntil(festival) is > 0 and var seasons
        ? (long)season.StartOf((seasons * Season.Days) + 1) - GameServer.Now
        : 0;
}
