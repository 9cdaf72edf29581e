/*
 * Builds rotations from Euler angles, viewing directions or matrices, and applies them to vectors
 * or turns one towards another. Euler converts degrees and passes them to CreateFromYawPitchRoll;
 * LookRotation goes through TSMatrix.LookAt and CreateFromMatrix. Rotating a vector and
 * RotateTowards expect unit quaternions and don't normalize them.
 */
namespace BattleCore;

/// <summary>A rotation in the battle, in fixed-point numbers.</summary>
public struct TSQuaternion
{
    /// <summary>
    /// Not the same as default, whose w is 0.
    /// </summary>
    public static readonly TSQuaternion identity = new(0, 0, 0, 1);

    public FP x;
    public FP y;
    public FP z;
    public FP w;

    public TSQuaternion(FP x, FP y, FP z, FP w)
    {
        this.x = x;
        this.y = y;
        this.z = z;
        this.w = w;
    }

    public static TSQuaternion Left90Rotate => QuarterTurns.Left;

    public static TSQuaternion Right90Rotate => QuarterTurns.Right;

    /// <summary>Creates a rotation from angles in degrees.</summary>
    public static TSQuaternion Euler(FP x, FP y, FP z)
    {
        CreateFromYawPitchRoll(y * FP.Deg2Rad, x * FP.Deg2Rad, z * FP.Deg2Rad, out var result);
        return result;
    }

    /// <summary>
    /// Takes radians and applies roll about z first, then pitch about x, then yaw about y. A yaw of
    /// 90° alone gives about (0, 0.707, 0, 0.707).
    /// </summary>
    public static void CreateFromYawPitchRoll(FP yaw, FP pitch, FP roll, out TSQuaternion result)
    {
        var (sr, cr) = SinCos(roll * FP.Half);
        var (sp, cp) = SinCos(pitch * FP.Half);
        var (sy, cy) = SinCos(yaw * FP.Half);
        result = new(
            cy * sp * cr + sy * cp * sr,
            sy * cp * cr - cy * sp * sr,
            cy * cp * sr - sy * sp * cr,
            cy * cp * cr + sy * sp * sr);
    }

    private static (FP Sin, FP Cos) SinCos(FP angle) => (FP.Sin(angle), FP.Cos(angle));

    /// <summary>
    /// A forward parallel to TSVector.up leaves LookAt without an x axis; pass other upwards for
    /// such directions.
    /// </summary>
    public static TSQuaternion LookRotation(in TSVector forward) => LookRotation(forward, TSVector.up);

    public static TSQuaternion LookRotation(in TSVector forward, in TSVector upwards) =>
        CreateFromMatrix(TSMatrix.LookAt(forward, upwards));

    /// <summary>
    /// Expects a pure rotation with the axes in rows, which decides the signs of the differences
    /// below. The identity has trace 3, so s is 2 and w is 1.
    /// </summary>
    public static TSQuaternion CreateFromMatrix(in TSMatrix m)
    {
        var trace = m.M11 + m.M22 + m.M33;
        if (trace > FP.Zero)
        {
            var s = FP.Sqrt(trace + FP.One);
            var half = FP.Half / s;
            return new((m.M23 - m.M32) * half, (m.M31 - m.M13) * half, (m.M12 - m.M21) * half, s * FP.Half);
        }

        // With a trace of zero or less, w may be near zero and unfit as a divisor. The largest
        // diagonal element selects the largest of x, y and z instead, which keeps s at about 1 or
        // more. A half turn about y has the diagonal -1, 1, -1 and gives y = 1.
        if (m.M11 >= m.M22 && m.M11 >= m.M33)
        {
            var s = FP.Sqrt(FP.One + m.M11 - m.M22 - m.M33);
            var half = FP.Half / s;
            return new(FP.Half * s, (m.M12 + m.M21) * half, (m.M13 + m.M31) * half, (m.M23 - m.M32) * half);
        }

        if (m.M22 > m.M33)
        {
            var s = FP.Sqrt(FP.One + m.M22 - m.M11 - m.M33);
            var half = FP.Half / s;
            return new((m.M21 + m.M12) * half, FP.Half * s, (m.M32 + m.M23) * half, (m.M31 - m.M13) * half);
        }
        else
        {
            var s = FP.Sqrt(FP.One + m.M33 - m.M11 - m.M22);
            var half = FP.Half / s;
            return new((m.M31 + m.M13) * half, (m.M32 + m.M23) * half, FP.Half * s, (m.M12 - m.M21) * half);
        }
    }

    /// <summary>Rotates towards another rotation along the shorter arc, at most by an angle.</summary>
    public static TSQuaternion RotateTowards(in TSQuaternion from, TSQuaternion to, FP maxDegreesDelta)
    {
        var dot = Dot(from, to);
        if (dot < FP.Zero)
        {
            // A quaternion and its negative are the same rotation; flipping the sign selects the
            // shorter arc.
            to = Multiply(to, -FP.One);
            dot = -dot;
        }

        // The dot product of unit quaternions is the cosine of half the angle between the
        // rotations.
        var halfTheta = FP.Acos(dot);
        var theta = halfTheta * 2;
        var delta = maxDegreesDelta * FP.Deg2Rad;
        // For a delta that isn't negative, this also catches equal rotations, where theta and the
        // sine below would be zero divisors.
        if (delta >= theta)
            return to;

        var t = delta / theta;
        // Spherical interpolation. For 30° of a 90° arc, t is 1/3 and the weights are sin 30° /
        // sin 45° = 0.707 and sin 15° / sin 45° = 0.366.
        var start = Multiply(from, FP.Sin((FP.One - t) * halfTheta));
        var end = Multiply(to, FP.Sin(t * halfTheta));
        return Multiply(start + end, FP.One / FP.Sin(halfTheta));
    }

    public static FP Dot(in TSQuaternion a, in TSQuaternion b) => a.w * b.w + a.x * b.x + a.y * b.y + a.z * b.z;

    public static TSQuaternion Add(in TSQuaternion a, in TSQuaternion b) => a + b;

    public static TSQuaternion Multiply(in TSQuaternion q, FP s) => new(q.x * s, q.y * s, q.z * s, q.w * s);

    /// <summary>
    /// Adds the components for interpolation; it doesn't combine two rotations, and the sum is
    /// generally not of unit length.
    /// </summary>
    public static TSQuaternion operator +(in TSQuaternion a, in TSQuaternion b) =>
        new(a.x + b.x, a.y + b.y, a.z + b.z, a.w + b.w);

    /// <summary>
    /// Expands the quaternion into its rotation matrix. A quarter turn about y, (0, 0.707, 0,
    /// 0.707), makes wy and yy 1 and leads +z to +x.
    /// </summary>
    public static TSVector operator *(in TSQuaternion q, in TSVector v)
    {
        var tx = q.x * 2;
        var ty = q.y * 2;
        var tz = q.z * 2;
        var xx = q.x * tx;
        var yy = q.y * ty;
        var zz = q.z * tz;
        var xy = q.x * ty;
        var xz = q.x * tz;
        var yz = q.y * tz;
        var wx = q.w * tx;
        var wy = q.w * ty;
        var wz = q.w * tz;
        return new(
            (FP.One - (yy + zz)) * v.x + (xy - wz) * v.y + (xz + wy) * v.z,
            (xy + wz) * v.x + (FP.One - (xx + zz)) * v.y + (yz - wx) * v.z,
            (xz - wy) * v.x + (yz + wx) * v.y + (FP.One - (xx + yy)) * v.z);
    }

    public override readonly string ToString() => $"({x.AsFloat():f1}, {y.AsFloat():f1}, {z.AsFloat():f1}, {w.AsFloat():f1})";

    /// <summary>Quarter turns about the y axis. Their own class computes them on first use, when the sine table is loaded.</summary>
    private static class QuarterTurns
    {
        public static readonly TSQuaternion Left = Euler(0, -90, 0);
        public static readonly TSQuaternion Right = Euler(0, 90, 0);

        /// <summary>
        /// The explicit static constructor, though empty, keeps the runtime from initializing the
        /// fields before their first access.
        /// </summary>
        static QuarterTurns()
        {
        }
    }
}
