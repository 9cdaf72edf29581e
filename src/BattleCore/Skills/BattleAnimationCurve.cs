namespace BattleCore;

/// <summary>Curves have no data in the battle: whatever turns by one doesn't turn.</summary>
public sealed class BattleAnimationCurve
{
    public FP Evaluate(FP time) => FP.Zero;
}
