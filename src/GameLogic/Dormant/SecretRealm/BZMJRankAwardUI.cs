namespace Q9Game;

/// <summary>Rewards for the ranking.</summary>
public sealed class BZMJRankAwardUI : BZMJDialog
{
    public override bool NeedBlur() => true;
}
