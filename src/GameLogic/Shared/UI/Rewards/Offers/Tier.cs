using net;

namespace Q9Game;

/// <summary>States of a <see cref="Tier"/>, in the order in which a list is sorted.</summary>
public enum TierState
{
    Claimable,
    Open, // the player can work on it now
    Waiting,
    Taken,
}

/// <summary>A reward for something that must be reached: a task, a day, a sum.</summary>
public sealed record Tier(string Title, CSBootyAwardList? Rewards, TierState State, Action Claim)
{
    public (long Have, long Need)? Progress { get; init; }

    /// <summary>Both counts are divided by it before they are shown.</summary>
    public double Unit { get; init; } = 1;

    /// <summary>Whether counts above the needed one are shown as they are.</summary>
    public bool ShowsSurplus { get; init; }

    /// <summary>Whether a needed count of more than four digits is shortened.</summary>
    public bool ShortensNeed { get; init; }

    /// <summary>Text format for the count and the needed count.</summary>
    public TextDefine? ProgressText { get; init; }

    /// <summary>Icon of what is counted.</summary>
    public string? Icon { get; init; }

    /// <summary>Fills the row of rewards in place of <see cref="Rewards"/>.</summary>
    public Action<RewardRow>? ShowRewards { get; init; }

    /// <summary>Text of the button while the reward can be claimed.</summary>
    public TextDefine ClaimText { get; init; } = TextDefine.ID_LABEL_ACHIEVE_GET;

    /// <summary>The reward can't be earned any more. <see cref="WaitingText"/> stands in place of the button.</summary>
    public bool IsMissed { get; init; }

    /// <summary>The tier that the player is at.</summary>
    public bool IsCurrent { get; init; }

    /// <summary>Covers the row, because its day hasn't come yet.</summary>
    public bool IsCovered { get; init; }

    /// <summary>Text of the button while the reward can't be claimed yet.</summary>
    public TextDefine WaitingText { get; init; } = TextDefine.ID_LABEL_ACHIEVE_UNDONE;

    /// <summary>Action of the button while the reward can't be claimed yet. It may send the claim, too, so that the server explains the refusal.</summary>
    public Action? WaitingAction { get; init; }

    /// <summary>Whether the button stays once the reward has been claimed. It then runs <see cref="WaitingAction"/>.</summary>
    public bool KeepsButton { get; init; }

    /// <summary>This tier without its progress if the reward has been claimed.</summary>
    public Tier WithoutOldProgress => State == TierState.Taken ? this with { Progress = null } : this;

    /// <summary>Creates a tier that is reached by a count.</summary>
    public static Tier ForCount(string title, long have, long need, CSBootyAwardList? rewards, bool isTaken, Action claim) =>
        new(title, rewards, StateOf(isTaken, have >= need), claim) { Progress = (have, need) };

    public static TierState StateOf(bool isTaken, bool isReached, TierState otherwise = TierState.Waiting) =>
        isTaken ? TierState.Taken : isReached ? TierState.Claimable : otherwise;

    public static TierState StateOf(SignInStateType state) => StateOf(state == SignInStateType.SIGNIN_STATE_DONE, state == SignInStateType.SIGNIN_STATE_CAN);
}
