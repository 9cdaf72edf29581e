namespace Q9Game;

/// <summary>What was got while <see cref="QuickBuyUI"/> is open, which would cover the usual window.</summary>
public sealed class QuickBuyRewardUI : GetRewardUI
{
    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;
}
