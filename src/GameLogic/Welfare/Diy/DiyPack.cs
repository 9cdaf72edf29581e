namespace Q9Game;

/// <summary>A place in a pack. A fixed one holds the last of its pool; for the others the player chooses.</summary>
public sealed record DiyBox(uint BoxID, int ItemBoxType, PropSelectData[] Pool)
{
    public bool IsOptional => ItemBoxType == 1;
}

/// <summary>A pack whose contents the player puts together.</summary>
/// <param name="Price">0 is free.</param>
public sealed record DiyPack(uint GiftID, string GoodName, uint Price, int LimitBuyCnt, DiyBox[] Boxes);
