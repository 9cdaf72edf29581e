namespace Q9Game;

/// <summary>Shows rewards above <see cref="QuickBuyUI"/>, which would cover the usual window.</summary>
public sealed class QuickBuyRewardUI : GetRewardUI
{
    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;
}
