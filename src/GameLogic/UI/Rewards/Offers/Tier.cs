using net;

namespace Q9Game;

/// <summary>In the order in which they are listed.</summary>
public enum TierState
{
    Claimable,

    /// <summary>The player can do something about it now.</summary>
    Open,
    Waiting,
    Taken,
}

/// <summary>A reward for something that must be reached: a task, a day, a sum.</summary>
public sealed record Tier(string Title, CSBootyAwardList? Rewards, TierState State, Action Claim)
{
    public (long Have, long Need)? Progress { get; init; }

    /// <summary>The count goes on beyond what is needed.</summary>
    public bool ShowsSurplus { get; init; }

    /// <summary>Words the count and what is needed.</summary>
    public TextDefine? ProgressText { get; init; }

    /// <summary>Of what is counted.</summary>
    public string? Icon { get; init; }

    /// <summary>Shows what stands instead of the list of rewards.</summary>
    public Action<RewardRow>? ShowRewards { get; init; }

    /// <summary>Stands on the button while it can be claimed.</summary>
    public TextDefine ClaimText { get; init; } = TextDefine.ID_LABEL_ACHIEVE_GET;

    /// <summary>It can't be had any more.</summary>
    public bool IsMissed { get; init; }

    /// <summary>The player stands at it now.</summary>
    public bool IsCurrent { get; init; }

    /// <summary>Its day hasn't come.</summary>
    public bool IsCovered { get; init; }

    /// <summary>Stands on the button until it can be claimed.</summary>
    public TextDefine Until { get; init; } = TextDefine.ID_LABEL_ACHIEVE_UNDONE;

    /// <summary>What the button does until then. Where that is to claim as well, the server says why not.</summary>
    public Action? Meanwhile { get; init; }

    /// <summary>Once it is taken, nobody needs to know how far he is.</summary>
    public Tier WithoutOldProgress => State == TierState.Taken ? this with { Progress = null } : this;

    /// <summary>One that is reached by a count.</summary>
    public static Tier Toward(string title, long have, long need, CSBootyAwardList? rewards, bool isTaken, Action claim) =>
        new(title, rewards, StateOf(isTaken, have >= need), claim) { Progress = (have, need) };

    public static TierState StateOf(bool isTaken, bool isReached, TierState otherwise = TierState.Waiting) =>
        isTaken ? TierState.Taken : isReached ? TierState.Claimable : otherwise;

    public static TierState StateOf(SignInStateType state) => StateOf(state == SignInStateType.SIGNIN_STATE_DONE, state == SignInStateType.SIGNIN_STATE_CAN);
}
