namespace Q9Game;

/// <summary>What the player has claimed for a day of the merge event.</summary>
public enum LuckyBagState
{
    None,
    Claimable,

    /// <summary>The normal reward is claimed, the lucky bag isn't.</summary>
    BagLeft,
    Taken,
}
