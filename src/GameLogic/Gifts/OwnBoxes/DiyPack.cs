namespace Q9Game;

/// <summary>A box in a custom pack. The player chooses its reward from the pool, unless it is fixed: then it is the last of the pool.</summary>
public sealed record DiyBox(uint BoxID, int ItemBoxType, PropSelectData[] Pool)
{
    /// <summary>Whether the player chooses the reward.</summary>
    public bool IsOptional => ItemBoxType == 1;
}

/// <summary>A custom pack: the player chooses its contents.</summary>
/// <param name="Price">0 is free.</param>
public sealed record DiyPack(uint GiftID, string GoodName, uint Price, int LimitBuyCnt, DiyBox[] Boxes);
