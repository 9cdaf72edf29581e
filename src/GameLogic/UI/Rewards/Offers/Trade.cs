using net;

namespace Q9Game;

/// <summary>A reward for a set of collected things.</summary>
/// <param name="Key">Names it to the server.</param>
/// <param name="Limit">How often it can be made.</param>
public sealed record Trade(uint Key, Cost[] Needs, CSBootyAwardList Rewards, long Limit)
{
    public long Left { get; init; } = Limit;

    public int MostExchanges =>
        (int)Math.Max(0, Needs.Where(static need => need.Need > 0).Aggregate(Left, static (most, need) => Math.Min(most, need.Have / need.Need)));

    public bool HasNews => MostExchanges > 0 && Needs.Any(static need => need.Need > 0);
}
