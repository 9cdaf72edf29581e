/*
 * Holds three FP components and supplies the arithmetic on them: operators build new vectors, and
 * Add, Subtract, Multiply and Divide only forward to them. Lengths and distances pass through
 * sqrMagnitude, and turning is left to TSQuaternion. Set, Negate and Normalize instead overwrite
 * the variable they are called on, so on a property result or a readonly field such as up they
 * change only a temporary copy.
 */
using System.Runtime.CompilerServices;

namespace BattleCore;

/// <summary>
/// A position, direction or scale in the battle; y points up. Products round, so the grouping of every formula is part of
/// the result.
/// </summary>
public struct TSVector : IEquatable<TSVector>
{
    /// <summary>
    /// Limit for a squared length, used by IsNearlyZero; the matching limit on the length itself is
    /// the square root of TSMath.Epsilon.
    /// </summary>
    public static readonly FP ZeroEpsilonSq = TSMath.Epsilon;
    public static readonly TSVector InternalZero = default;
    public static readonly TSVector Arbitrary = new(1, 1, 1);
    public static readonly TSVector zero = default;
    public static readonly TSVector left = new(-1, 0, 0);
    public static readonly TSVector right = new(1, 0, 0);
    public static readonly TSVector up = new(0, 1, 0);
    public static readonly TSVector down = new(0, -1, 0);
    public static readonly TSVector back = new(0, 0, -1);
    public static readonly TSVector forward = new(0, 0, 1);
    public static readonly TSVector one = new(1, 1, 1);
    public static readonly TSVector MinValue = new(FP.MinValue);
    public static readonly TSVector MaxValue = new(FP.MaxValue);

    /// <summary>The cosine of about 16 degrees.</summary>
    private static readonly FP s_sameDirDot = 96 * FP.EN2;

    public FP x;
    public FP y;
    public FP z;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public TSVector(FP x, FP y, FP z)
    {
        this.x = x;
        this.y = y;
        this.z = z;
    }

    public TSVector(int x, int y, int z)
        : this((FP)x, (FP)y, (FP)z)
    {
    }

    public TSVector(FP xyz)
        : this(xyz, xyz, xyz)
    {
    }

    /// <summary>
    /// Adds squares, which exceed the range of FP long before the components do; magnitude and the
    /// distances inherit that limit.
    /// </summary>
    public readonly FP sqrMagnitude => x * x + y * y + z * z;

    public readonly FP magnitude => FP.Sqrt(sqrMagnitude);

    public static TSVector FromFloat(float x, float y, float z) => new(FP.FromFloat(x), FP.FromFloat(y), FP.FromFloat(z));

    /// <summary>
    /// For two unit directions this is the cosine of the angle between them, the value IsSameDir
    /// expects.
    /// </summary>
    public static FP Dot(in TSVector a, in TSVector b) => a.x * b.x + a.y * b.y + a.z * b.z;

    /// <summary>
    /// The order of the arguments sets the sign: right and up give forward, because 1 * 1 - 0 * 0
    /// lands in z, while up and right give back.
    /// </summary>
    public static TSVector Cross(in TSVector a, in TSVector b) =>
        new(a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x);

    public static TSVector Add(in TSVector a, in TSVector b) => a + b;

    public static TSVector Subtract(in TSVector a, in TSVector b) => a - b;

    public static TSVector Multiply(in TSVector v, FP s) => v * s;

    public static TSVector Divide(in TSVector v, FP s) => v / s;

    public static FP Distance(in TSVector a, in TSVector b) => FP.Sqrt(DistanceSquare(a, b));

    /// <summary>
    /// Takes no root, so it must be compared with a squared range: an offset of (3, 0, 4) gives 25.
    /// </summary>
    public static FP DistanceSquare(in TSVector a, in TSVector b) => (a - b).sqrMagnitude;

    /// <summary>Interpolates linearly. Doesn't clamp: a value beyond 1 extrapolates.</summary>
    public static TSVector Lerp(in TSVector from, in TSVector to, FP percent) => from + (to - from) * percent;

    /// <summary>Returns a unit direction; the lengths of the arguments don't matter.</summary>
    public static TSVector RotateTowards(in TSVector from, in TSVector to, FP maxDegree) =>
        TSQuaternion.RotateTowards(TSQuaternion.LookRotation(from), TSQuaternion.LookRotation(to), maxDegree) * forward;

    /// <summary>
    /// Needs a normal of length 1, since the normal enters twice. For (1, -1, 0) and up, the dot
    /// product is -1, so 2 * up is added and the result is (1, 1, 0).
    /// </summary>
    public static TSVector Reflect(in TSVector inDirection, in TSVector inNormal) =>
        -2 * Dot(inNormal, inDirection) * inNormal + inDirection;

    /// <summary>Whether two unit directions with this dot product differ by less than about 16 degrees.</summary>
    public static bool IsSameDir(FP dotVal) => dotVal >= s_sameDirDot;

    public void Set(FP newX, FP newY, FP newZ) => this = new(newX, newY, newZ);

    public void Negate() => this = new(-x, -y, -z);

    /// <summary>Scales the vector to length 1, however short it is. Zero stays zero.</summary>
    public void Normalize() => this *= FP.One / magnitude;

    public readonly bool IsNearlyZero() => sqrMagnitude < ZeroEpsilonSq;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static TSVector operator +(in TSVector a, in TSVector b) => new(a.x + b.x, a.y + b.y, a.z + b.z);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static TSVector operator -(in TSVector a, in TSVector b) => new(a.x - b.x, a.y - b.y, a.z - b.z);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static TSVector operator *(in TSVector v, FP s) => new(v.x * s, v.y * s, v.z * s);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static TSVector operator *(FP s, in TSVector v) => v * s;

    public static TSVector operator /(in TSVector v, FP s) => new(v.x / s, v.y / s, v.z / s);

    /// <summary>
    /// Compares exactly, without a tolerance: two formulas that agree on paper but round
    /// differently give unequal vectors.
    /// </summary>
    public static bool operator ==(in TSVector a, in TSVector b) => a.x == b.x && a.y == b.y && a.z == b.z;

    public static bool operator !=(in TSVector a, in TSVector b) => !(a == b);

    public readonly bool Equals(TSVector other) => this == other;

    public override readonly bool Equals(object? obj) => obj is TSVector other && this == other;

    /// <summary>
    /// Exclusive or ignores the order of the components, and equal ones cancel: (1, 0, 0) and (0,
    /// 0, 1) share a hash.
    /// </summary>
    public override readonly int GetHashCode() => x.GetHashCode() ^ y.GetHashCode() ^ z.GetHashCode();

    public override readonly string ToString() => $"({x.AsFloat():f1}, {y.AsFloat():f1}, {z.AsFloat():f1})";
}
