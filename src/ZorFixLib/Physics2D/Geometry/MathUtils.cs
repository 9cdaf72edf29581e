namespace BattleCore.Physics2D;

/// <summary>Products of vectors, rotations and transforms; MulT applies the inverse.</summary>
public static class MathUtils
{
    public static FP Cross(in TSVector2 a, in TSVector2 b) => a.x * b.y - a.y * b.x;

    public static TSVector2 Abs(in TSVector2 v) => new(FP.Abs(v.x), FP.Abs(v.y));

    public static TSVector2 Mul(in Transform T, in TSVector2 v) => Mul(T.q, v) + T.p;

    public static TSVector2 Mul(in Rot q, in TSVector2 v) => new(q.c * v.x - q.s * v.y, q.s * v.x + q.c * v.y);

    /// <summary>The sine is negated before it is multiplied, which rounds differently from subtracting the product.</summary>
    public static TSVector2 MulT(in Rot q, in TSVector2 v) => new(q.c * v.x + q.s * v.y, -q.s * v.x + q.c * v.y);

    public static TSVector2 MulT(in Transform T, in TSVector2 v) => MulT(T.q, v - T.p);

    public static Rot MulT(in Rot q, in Rot r) => new(q.c * r.s - q.s * r.c, q.c * r.c + q.s * r.s);

    public static Transform MulT(in Transform A, in Transform B) => new(MulT(A.q, B.p - A.p), MulT(A.q, B.q));

    public static FP Clamp(FP a, FP low, FP high) => TSMath.Max(low, TSMath.Min(a, high));
}
