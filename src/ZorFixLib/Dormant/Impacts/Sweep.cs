namespace BattleCore.Physics2D;

/// <summary>A body's movement during one step, from position C0 and angle A0 to position C and angle A.</summary>
public struct Sweep
{
    public FP A, A0;
    public TSVector2 C, C0;

    /// <summary>The centre of mass in local coordinates.</summary>
    public TSVector2 LocalCenter;

    public readonly Transform GetTransform(FP beta)
    {
        var rest = FP.One - beta;
        var rotation = default(Rot);
        rotation.Set(beta * A + rest * A0);
        return new Transform(beta * C + rest * C0 - MathUtils.Mul(rotation, LocalCenter), rotation);
    }

    /// <summary>Brings the first angle into one turn and shifts the second one by the same amount.</summary>
    public void Normalize()
    {
        var turns = FP.PiTimes2 * FP.Floor(A0 / FP.PiTimes2);
        A0 -= turns;
        A -= turns;
    }
}
