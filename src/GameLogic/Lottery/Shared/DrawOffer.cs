namespace Q9Game;

/// <summary>So many draws at once, and their price.</summary>
/// <param name="FreeAt">From this time of the server's on they cost nothing; null for never.</param>
public readonly record struct DrawOffer(uint Count, Cost Cost, long? FreeAt = null)
{
    /// <summary>Draws that the activity counts by itself: its window says so with <c>CountsHeld</c>.</summary>
    public static DrawOffer Counted(uint turns) => new(turns, new(0, default, turns));

    /// <summary>The count that the server is asked for.</summary>
    public uint Asked { get; init; } = Count;

    public string Price { get; init; } = $"{Cost.Need}";

    public bool IsGrey { get; init; }

    public bool IsFree => FreeAt <= TimeUtil.GetServerSeconds();
}
