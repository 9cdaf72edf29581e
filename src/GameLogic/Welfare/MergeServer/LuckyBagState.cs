namespace Q9Game;

/// <summary>How far a day of the lucky bags is.</summary>
public enum LuckyBagState
{
    None,
    Claimable,

    /// <summary>The plain reward is taken, the lucky bag isn't.</summary>
    BagLeft,
    Taken,
}
