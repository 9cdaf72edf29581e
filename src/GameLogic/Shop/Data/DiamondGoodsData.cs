/*
 * Wraps one catalogue entry and names its general parameters: Param1 is the amount of diamonds,
 * Param2 the first-time extra. Properties read the entry on each access.
 */
using net;

namespace Q9Game;

/// <summary>An amount of diamonds that is sold for money.</summary>
public sealed class DiamondGoodsData(CSGoodsInfoEntry entry)
{
    public uint GoodsID => entry.GoodsID;

    public string Name => entry.Name;

    public int Price => entry.Price;

    public string PriceText => entry.PriceText();

    public string IconName => entry.Icon;

    public int DiamondNum => entry.Param1;

    public int FirstTimeExtraDiamond => entry.Param2;

    public string FirstTimeDesc => entry.FirstTimeDesc;
}
