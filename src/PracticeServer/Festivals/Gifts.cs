/*
 * Builds prizes from a count, so that reward tables such as those of HolidayRules and
 * HolidayPassRules stay short. The methods hold no state: each wraps a currency or a fixed item
 * id. Counts come in as long and are cast to uint, so callers must keep them from 0 to 4294967295.
 */
using ResDef;

namespace PracticeServer;

/// <summary>Short names for the rewards that festivals give.</summary>
public static class Gifts
{
    public const uint Lantern = 36001, Riddle = 36002, Arrow = 36003;

    public static Prize Jade(long count) => Prize.Diamond((uint)count);

    public static Prize Gold(long count) => Prize.Gold((uint)count);

    /// <summary>Free revivals in battles.</summary>
    public static Prize Hearts(long count) => new(BootyItemType.BOOTY_ITEM_TYPE_FREE_RELIVE, 0, (uint)count);

    /// <summary>Silver notes, for which all packs are sold. Nothing that costs them may give any back.</summary>
    public static Prize Notes(long count) => Prize.Goods(1003, (uint)count);

    public static Prize Coins(long count) => Prize.Goods(1004, (uint)count);

    public static Prize IronCrates(long count) => Prize.Goods(1005, (uint)count);

    public static Prize Iron(long count) => Prize.Goods(1006, (uint)count);

    public static Prize Pills(long count) => Prize.Goods(1010, (uint)count);

    public static Prize Sand(long count) => Prize.Goods(19031, (uint)count);

    public static Prize Caskets(long count) => Prize.Goods(19041, (uint)count);

    public static Prize Brocade(long count) => Prize.Goods(20601, (uint)count);

    public static Prize Treats(long count) => Prize.Goods(22022, (uint)count);

    public static Prize Tokens(long count) => Prize.Goods(23221, (uint)count);

    public static Prize ArtPages(long count) => Prize.Goods(24001, (uint)count);

    public static Prize MovePages(long count) => Prize.Goods(24002, (uint)count);

    public static Prize BronzeKeys(long count) => Prize.Goods(33001, (uint)count);

    public static Prize GoldenKeys(long count) => Prize.Goods(33002, (uint)count);

    /// <summary>
    /// Returns a copy with the count multiplied and leaves the given prize as it was:
    /// Iron(20).Times(3) holds 60. The product is a uint, so both factors must be small enough for
    /// it.
    /// </summary>
    public static Prize Times(this Prize prize, long times) => prize with { Count = prize.Count * (uint)times };
}
