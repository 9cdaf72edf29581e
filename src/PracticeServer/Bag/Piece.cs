namespace PracticeServer;

/// <summary>A piece of equipment of a hero.</summary>
public sealed class Piece
{
    public uint Gid, ItemId, Level = 1, Stars;
    /// <summary>Points from failed tries for the next star, which make it certain in the end.</summary>
    public uint Wish;
    /// <summary>Reforging raises the prefix step by step, and after its last step the quality.</summary>
    public int Quality = 1, Prefix = 1;
    public bool IsWorn, IsLocked, IsNew = true;

    /// <summary>Quality before the first reforging, and the total price of reforging; both 0 until then.</summary>
    public int FirstQuality, ReforgeCost;

    /// <summary>Item ids of the stones, by socket from 1.</summary>
    public Dictionary<uint, uint> Stones = [];

    /// <summary>Indices in the table of extra attributes: the current ones, and newly drawn ones that the hero may accept.</summary>
    public List<int> Extras = [], Offered = [];

    /// <summary>Resets level, stars and stones: they stay with the equipment slot.</summary>
    /// <returns>The removed level, stars and stones.</returns>
    public Piece DetachSlotGrowth()
    {
        var place = new Piece { ItemId = ItemId, Level = Level, Stars = Stars, Wish = Wish, Stones = Stones };
        Level = 1;
        Stars = 0;
        Wish = 0;
        Stones = [];
        return place;
    }
}
