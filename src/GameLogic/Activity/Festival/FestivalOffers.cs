using net;

namespace Q9Game;

/// <summary>A reward for getting somewhere: a task, or a tier of what was paid or spent.</summary>
public sealed record FestivalTask(string Title, long Progress, long Need, CSBootyAwardList? Rewards, bool IsTaken, Action Claim)
{
    public bool IsDone { get; init; } = Progress >= Need;

    /// <summary>Has it done for a price.</summary>
    public Action? Hurry { get; init; }

    /// <summary>Shows what stands instead of a list of rewards.</summary>
    public Action<FestivalSlots>? ShowRewards { get; init; }

    public bool CanClaim => IsDone && !IsTaken;
}

/// <summary>A pack of which a player may have so many.</summary>
public sealed record FestivalPack(string Title, CSBootyAwardList Rewards, long Left, long Limit, Cost Price, Action Buy)
{
    /// <summary>Its price, if it costs money.</summary>
    public string? Money { get; init; }

    public string Tag { get; init; } = "";

    public bool IsFreeToTake => Left > 0 && Money is null && Price.Need == 0;
}

/// <summary>A reward for a set of collected things.</summary>
/// <param name="Key">Names it to the server.</param>
public sealed record FestivalTrade(uint Key, Cost[] Needs, CSBootyAwardList Rewards, long Left, long Limit)
{
    public int MostExchanges => (int)Math.Max(0, Needs.Where(static need => need.Need > 0).Aggregate(Left, static (most, need) => Math.Min(most, need.Have / need.Need)));

    public bool HasNews => MostExchanges > 0 && Needs.Any(static need => need.Need > 0);
}
