/*
 * Gives names to the prizes that activities hand out, so that the goods ids stand in one place.
 * Each method builds a new Prize of the given count, and nothing is given until a caller passes it
 * on.
 */
using PracticeServer.Items;

namespace PracticeServer.Welfare;

/// <summary>What the activities like to give.</summary>
public static class Presents
{
    /// <summary>
    /// Jade is paid as diamonds, the currency, and not as goods with an id.
    /// </summary>
    public static Prize Jade(uint count) => Prize.Diamond(count);

    public static Prize Gold(uint count) => Prize.Gold(count);

    public static Prize Sweeps(uint count) => Prize.Goods(1004, count);

    public static Prize Hourglasses(uint count) => Prize.Goods(1005, count);

    public static Prize Iron(uint count) => Prize.Goods(1006, count);

    public static Prize Pills(uint count) => Prize.Goods(1010, count);

    public static Prize Sand(uint count) => Prize.Goods(19031, count);

    public static Prize Stones(uint count) => Prize.Goods(19041, count);

    public static Prize Brocade(uint count) => Prize.Goods(20601, count);

    public static Prize Treats(uint count) => Prize.Goods(22022, count);

    public static Prize Tokens(uint count) => Prize.Goods(23221, count);

    public static Prize Pages(uint count) => Prize.Goods(24002, count);

    /// <summary>
    /// Goods 33001 and 33002, here and below, are also named by number in the tiers of
    /// SpendingRankRules, so a change of id has to be made there too.
    /// </summary>
    public static Prize Keys(uint count) => Prize.Goods(33001, count);

    public static Prize GoldKeys(uint count) => Prize.Goods(33002, count);
}
