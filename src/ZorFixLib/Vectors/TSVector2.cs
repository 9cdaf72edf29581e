/*
 * Holds two FP components for the ground plane and supplies the arithmetic on them. Scaling to
 * length 1 runs through the static Normalize, which multiplies by the rounded inverse of
 * magnitude: the normalized property returns the result and leaves its vector alone, while the
 * instance method overwrites the variable it is called on. The static properties from zero to down
 * return copies of the matching fields.
 */
using System.Runtime.CompilerServices;

namespace BattleCore;

/// <summary>A point or direction on the ground; a battle position (x, y, z) is the ground point (x, z).</summary>
public struct TSVector2 : IEquatable<TSVector2>
{
    public static readonly TSVector2 zeroVector = default;
    public static readonly TSVector2 oneVector = new(1, 1);
    public static readonly TSVector2 rightVector = new(1, 0);
    public static readonly TSVector2 leftVector = new(-1, 0);
    /// <summary>
    /// The y of a ground point is the z of a battle position, so this is the ground form of
    /// TSVector.forward, not of TSVector.up.
    /// </summary>
    public static readonly TSVector2 upVector = new(0, 1);
    public static readonly TSVector2 downVector = new(0, -1);

    public FP x;
    public FP y;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public TSVector2(FP x, FP y)
    {
        this.x = x;
        this.y = y;
    }

    public static TSVector2 zero => zeroVector;
    public static TSVector2 one => oneVector;
    public static TSVector2 right => rightVector;
    public static TSVector2 left => leftVector;
    public static TSVector2 up => upVector;
    public static TSVector2 down => downVector;

    /// <summary>The squared length.</summary>
    public readonly FP sqrtMagnitude => x * x + y * y;

    public readonly FP magnitude => FP.Sqrt(sqrtMagnitude);

    public readonly TSVector2 normalized
    {
        get
        {
            Normalize(this, out var result);
            return result;
        }
    }

    public static TSVector2 FromFloat(float x, float y) => new(FP.FromFloat(x), FP.FromFloat(y));

    public static FP Dot(in TSVector2 a, in TSVector2 b) => a.x * b.x + a.y * b.y;

    public static FP DistanceSquared(in TSVector2 a, in TSVector2 b) => (a - b).LengthSquared();

    public static FP Distance(in TSVector2 a, in TSVector2 b) => FP.Sqrt(DistanceSquared(a, b));

    /// <summary>Scales a vector to length 1, however short it is. Zero stays zero.</summary>
    public static void Normalize(in TSVector2 v, out TSVector2 result) => result = v * (FP.One / v.magnitude);

    /// <summary>
    /// Works per component, so the result can be neither argument: (1, 5) and (3, 2) give (3, 5).
    /// With Min it yields opposite corners of the box around two points.
    /// </summary>
    public static TSVector2 Max(in TSVector2 a, in TSVector2 b) => new(TSMath.Max(a.x, b.x), TSMath.Max(a.y, b.y));

    public static TSVector2 Min(in TSVector2 a, in TSVector2 b) => new(TSMath.Min(a.x, b.x), TSMath.Min(a.y, b.y));

    public readonly FP LengthSquared() => sqrtMagnitude;

    public void Set(FP newX, FP newY) => this = new(newX, newY);

    /// <summary>
    /// Both arguments are the same variable, so the static method must finish reading v before it
    /// writes the result. Its single assignment does; setting x first would change the magnitude
    /// used for y.
    /// </summary>
    public void Normalize() => Normalize(this, out this);

    /// <summary>
    /// Keeps y as y, which is the height in a battle position: (3, 5) becomes (3, 5, 0).
    /// PhyUtil.PhyVed2ToVec3 is the conversion that maps a ground point to (3, 0, 5).
    /// </summary>
    public readonly TSVector ToTSVector() => new(x, y, FP.Zero);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static TSVector2 operator +(in TSVector2 a, in TSVector2 b) => new(a.x + b.x, a.y + b.y);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static TSVector2 operator -(in TSVector2 a, in TSVector2 b) => new(a.x - b.x, a.y - b.y);

    public static TSVector2 operator -(in TSVector2 v) => new(-v.x, -v.y);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static TSVector2 operator *(in TSVector2 v, FP s) => new(v.x * s, v.y * s);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static TSVector2 operator *(FP s, in TSVector2 v) => v * s;

    /// <summary>Multiplies by the rounded inverse, unlike <see cref="TSVector"/>, which divides each component.</summary>
    public static TSVector2 operator /(in TSVector2 v, FP s) => v * (FP.One / s);

    public static bool operator ==(in TSVector2 a, in TSVector2 b) => a.x == b.x && a.y == b.y;

    public static bool operator !=(in TSVector2 a, in TSVector2 b) => !(a == b);

    public readonly bool Equals(TSVector2 other) => this == other;

    public override readonly bool Equals(object? obj) => obj is TSVector2 other && this == other;

    /// <summary>
    /// Keeps only the whole part of the sum, so nearby points and swapped components collide: (1,
    /// 2), (2, 1) and (1.5, 1.5) all give 3.
    /// </summary>
    public override readonly int GetHashCode() => (int)(long)(x + y);

    public override readonly string ToString() => $"({x.AsFloat():f1}, {y.AsFloat():f1})";
}
