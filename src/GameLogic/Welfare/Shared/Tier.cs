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

/// <summary>A reward for something that must be reached.</summary>
public sealed record Tier(string Title, CSBootyAwardList Rewards, TierState State, Action Claim)
{
    public (int Have, int Need)? Progress { get; init; }

    /// <summary>Marks them, where something else is left to claim.</summary>
    public bool AreRewardsTaken { get; init; }

    /// <summary>Stands on the button until it can be claimed.</summary>
    public TextDefine Until { get; init; } = TextDefine.ID_LABEL_ACHIEVE_UNDONE;

    /// <summary>What the button does until then.</summary>
    public Action? Meanwhile { get; init; }

    public static TierState StateOf(bool isTaken, bool isReached, TierState otherwise = TierState.Waiting) =>
        isTaken ? TierState.Taken : isReached ? TierState.Claimable : otherwise;

    public static TierState StateOf(SignInStateType state) => StateOf(state == SignInStateType.SIGNIN_STATE_DONE, state == SignInStateType.SIGNIN_STATE_CAN);
}
