using net;

namespace Q9Game;

/// <summary>An exchange of collected items for rewards.</summary>
/// <param name="Key">Identifies the exchange to the server.</param>
/// <param name="Limit">How often the player can make it.</param>
public sealed record Trade(uint Key, Cost[] Needs, CSBootyAwardList Rewards, long Limit)
{
    public long Left { get; init; } = Limit;

    public int MaxExchanges =>
        (int)Math.Max(0, Needs.Where(static need => need.Need > 0).Aggregate(Left, static (most, need) => Math.Min(most, need.Have / need.Need)));

    public bool HasRedDot => MaxExchanges > 0 && Needs.Any(static need => need.Need > 0);
}
