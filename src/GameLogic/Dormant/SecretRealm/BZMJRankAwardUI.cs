namespace Q9Game;

/// <summary>Window for the ranking rewards of the secret realm. It is still empty.</summary>
public sealed class BZMJRankAwardUI : BZMJDialog
{
    public override bool NeedBlur() => true;
}
