namespace PracticeServer;

/// <summary>A piece of equipment that a hero has.</summary>
public sealed class Piece
{
    public uint Gid, ItemId, Level = 1, Stars, Wish;
    public int Quality = 1, Prefix = 1;
    public bool IsWorn, IsLocked, IsNew = true;

    /// <summary>The quality it had before it was first reforged, and what reforging has cost; 0 until then.</summary>
    public int FirstQuality, ReforgeCost;

    /// <summary>By hole, from 1.</summary>
    public Dictionary<uint, uint> Stones = [];

    /// <summary>Rows of the table of extra attributes, by their index: those it has, and those that wait for the hero's choice.</summary>
    public List<int> Extras = [], Offered = [];

    /// <returns>A copy with the level, stars and stones of the other piece where those are better.</returns>
    public Piece InPlaceOf(Piece worn) => new()
    {
        ItemId = ItemId,
        Quality = Quality,
        Prefix = Prefix,
        Extras = Extras,
        Level = Math.Max(Level, worn.Level),
        Stars = Math.Max(Stars, worn.Stars),
        Stones = worn.Stones,
    };

    /// <summary>Resets level, stars and stones: they stay with the equipment slot.</summary>
    /// <returns>What stays there.</returns>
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
