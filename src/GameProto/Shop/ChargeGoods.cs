namespace net;

/// <summary>
/// The kinds of goods in the catalogue of what is sold for money (<see cref="CSGoodsInfoEntry.GoodType"/>). The game looks some of them up by their kind,
/// the others only by their id: those may share a number.
/// </summary>
public static class ChargeGoods
{
    public const byte Diamonds = 1, GiftBag = 2, HeroPass = 3, ValueGift = 4;

    /// <summary>Also the chest of the special sale, which the channel's statistics take for one of these.</summary>
    public const byte TargetGift = 5;
    public const byte HolidayPack = 6, SpringGift = 7, SpringCard = 8;
    public const byte Hamper = 9, CelebrationPack = 9;
    public const byte DailyPack = 11, Fund = 12, LuckyWeekCard = 14, MonthCard = 19, GrottoPack = 21, SevenDayPass = 26, LimitGift = 30, ElementTowerPass = 32;
    public const byte FeastPack = 40, GatheringPack = 40;
    public const byte WeekendPack = 41;
}
