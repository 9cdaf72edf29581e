namespace Q9Game;

/// <summary>What the places bring.</summary>
public sealed class BZMJRankAwardUI : BZMJDialog
{
    public override bool NeedBlur() => true;
}
