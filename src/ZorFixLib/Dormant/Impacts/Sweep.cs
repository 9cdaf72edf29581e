namespace BattleCore.Physics2D;

/// <summary>The way of a body from (C0, A0) to (C, A), centre and angle, in one step.</summary>
public struct Sweep
{
    public FP A, A0;
    public TSVector2 C, C0;

    /// <summary>The centre of mass in the body's own space.</summary>
    public TSVector2 LocalCenter;

    public readonly Transform GetTransform(FP beta)
    {
        var rest = FP.One - beta;
        var rotation = default(Rot);
        rotation.Set(beta * A + rest * A0);
        return new Transform(beta * C + rest * C0 - MathUtils.Mul(rotation, LocalCenter), rotation);
    }

    /// <summary>Brings the first angle into one turn; the way stays the same.</summary>
    public void Normalize()
    {
        var turns = FP.PiTimes2 * FP.Floor(A0 / FP.PiTimes2);
        A0 -= turns;
        A -= turns;
    }
}
