using net;

namespace Q9Game;

/// <summary>What is earned by reaching a count.</summary>
/// <param name="Rewards">Null when there is nothing to look at.</param>
public sealed record CountBox(uint Need, string Icon, CSBootyAwardList? Rewards, bool IsReached, bool IsTaken, Action Claim)
{
    /// <summary>Stands below it.</summary>
    public string Label { get; init; } = $"{Need}";

    /// <summary>Stands on its picture.</summary>
    public string Count { get; init; } = "";

    /// <summary>Stands over its rewards.</summary>
    public string Hint { get; init; } = "";

    public bool IsGreyUntilReached { get; init; }

    public bool IsChosen { get; init; }

    /// <summary>What a touch does instead of claiming it or showing what is in it.</summary>
    public Action? Touch { get; init; }

    public bool CanClaim => IsReached && !IsTaken;
}
