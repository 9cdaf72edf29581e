using net;

namespace Q9Game;

/// <summary>A reward box that is earned by reaching a count.</summary>
/// <param name="Rewards">Null if there is no preview.</param>
public sealed record CountBox(uint Need, string Icon, CSBootyAwardList? Rewards, bool IsReached, bool IsTaken, Action Claim)
{
    /// <summary>Text below the box.</summary>
    public string Label { get; init; } = $"{Need}";

    /// <summary>Text on the picture of the box.</summary>
    public string Count { get; init; } = "";

    /// <summary>Text above the preview of its rewards.</summary>
    public string Hint { get; init; } = G.R(TextDefine.ID_LABEL_CHEST_AT, Need);

    public bool IsGreyUntilReached { get; init; }

    public bool IsChosen { get; init; }

    /// <summary>Replaces the action of a touch, which claims the rewards or shows their preview.</summary>
    public Action? Touch { get; init; }

    public bool CanClaim => IsReached && !IsTaken;
}
