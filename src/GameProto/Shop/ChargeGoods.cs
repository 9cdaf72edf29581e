namespace net;

/// <summary>
/// Values of <see cref="CSGoodsInfoEntry.GoodType"/>: the types of products that are sold for money. Types whose products are only looked up by id
/// can share a number.
/// </summary>
public static class ChargeGoods
{
    public const byte Diamonds = 1, GiftBag = 2, HeroPass = 3, ValueGift = 4;

    /// <summary>Also used for the chest of the special sale, which the channel's statistics count as one of these.</summary>
    public const byte TargetGift = 5;
    public const byte HolidayPack = 6, SpringGift = 7, SpringCard = 8;
    public const byte Hamper = 9, CelebrationPack = 9;
    public const byte DailyPack = 11, Fund = 12, LuckyWeekCard = 14, MonthCard = 19, GrottoPack = 21, SevenDayPass = 26, LimitGift = 30, ElementTowerPass = 32;
    public const byte FeastPack = 40, GatheringPack = 40;
    public const byte WeekendPack = 41;
}
