/*
 * Names the prizes by what they are, so that festivals needn't repeat item IDs. Each method wraps
 * a count in a Prize, and Times scales a finished one.
 */
using PracticeServer.Items;

namespace PracticeServer.Activity;

/// <summary>What festivals give.</summary>
public static class Gifts
{
    public const uint Lantern = 36001, Riddle = 36002, Arrow = 36003;

    public static Prize Iron(int count) => Prize.Goods(1006, (uint)count);

    public static Prize Gold(int count) => Prize.Gold((uint)count);

    public static Prize Jade(int count) => Prize.Diamond((uint)count);

    public static Prize Pills(int count) => Prize.Goods(1010, (uint)count);

    public static Prize Sweeps(int count) => Prize.Goods(1004, (uint)count);

    public static Prize BronzeKeys(int count) => Prize.Goods(33001, (uint)count);

    public static Prize GoldenKeys(int count) => Prize.Goods(33002, (uint)count);

    public static Prize Caskets(int count) => Prize.Goods(19041, (uint)count);

    public static Prize Pages(int count) => Prize.Goods(24001, (uint)count);

    /// <summary>
    /// Returns a changed copy, so a prize kept in a table stays as it is: Iron(3).Times(2) counts
    /// 6, the original still 3.
    /// </summary>
    public static Prize Times(this Prize prize, long times) => prize with { Count = prize.Count * (uint)times };
}
