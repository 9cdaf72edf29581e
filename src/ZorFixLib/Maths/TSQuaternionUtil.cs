namespace BattleCore;

/// <summary>Rotations about the y axis. A positive rotation leads from +z to +x, while the angle of a direction is measured from +x to +z.</summary>
public static class TSQuaternionUtil
{
    public static TSVector RotateYAxis(in TSVector dir, FP degree) => RotateYAxisRad(dir, degree * FP.Half * FP.Deg2Rad);

    /// <summary>Rotates by twice the given angle.</summary>
    public static TSVector RotateYAxisRad(in TSVector dir, FP halfRad)
    {
        var sin = FP.FastSin(halfRad);
        var twice = sin * 2;
        var oneMinusCos = sin * twice;
        var fullSin = FP.FastCos(halfRad) * twice;

        // A shortcut for the most frequent direction, with the same result.
        if (dir == TSVector.forward)
            return new(fullSin, FP.Zero, FP.One - oneMinusCos);

        return new(
            (FP.One - oneMinusCos) * dir.x + fullSin * dir.z,
            dir.y,
            -fullSin * dir.x + (FP.One - oneMinusCos) * dir.z);
    }

    /// <summary>Angle of a direction in the xz plane, in radians.</summary>
    public static FP DirToYAxisDag(in TSVector dir) => FP.Atan2(dir.z, dir.x);

    public static FP DirToYAxisDegree(in TSVector dir) => DirToYAxisDag(dir) * FP.Rad2Deg;
}
