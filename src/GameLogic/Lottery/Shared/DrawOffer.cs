namespace Q9Game;

/// <summary>A number of draws at once, and their price.</summary>
/// <param name="FreeAt">Server time from which they are free; null for never.</param>
public readonly record struct DrawOffer(uint Count, Cost Cost, long? FreeAt = null)
{
    /// <summary>Draws paid from a counter of the activity.</summary>
    public static DrawOffer FromCounter(uint turns) => new(turns, new(0, default, turns));

    /// <summary>The count sent to the server.</summary>
    public uint RequestedCount { get; init; } = Count;

    public string Price { get; init; } = $"{Cost.Need}";

    /// <summary>Shown in place of the price while the draw is free.</summary>
    public string FreeText { get; init; } = G.R(TextDefine.ID_LABEL_COMM_FREE);

    public bool IsGrey { get; init; }

    public bool IsFree => FreeAt <= TimeUtil.GetServerSeconds();
}
