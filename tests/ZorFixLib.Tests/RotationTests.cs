/*
 * Checks turns about the y axis and a few helpers for clamping, damping and normalizing.
 * Directions are compared as floats through AssertNear, which looks at x and z and ignores y.
 */
namespace ZorFixLib.Tests;

public class RotationTests
{
    private static void AssertNear(float x, float z, TSVector actual)
    {
        Assert.Equal(x, actual.x.AsFloat(), 0.001f);
        Assert.Equal(z, actual.z.AsFloat(), 0.001f);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    [InlineData(1, 0)]
    [InlineData(-3, 4)]
    [InlineData(5, -2)]
    public void A_look_rotation_points_forward_in_its_direction(int x, int z)
    {
        // The expected direction has length 1: (-3, 4) becomes (-0.6, 0.8).
        var length = MathF.Sqrt(x * x + z * z);
        AssertNear(x / length, z / length, TSQuaternion.LookRotation(new TSVector(x, 0, z)) * TSVector.forward);
    }

    /// <summary>A positive rotation goes from +z to +x. The angle of a direction is measured from +x to +z.</summary>
    [Fact]
    public void The_two_ways_of_measuring_angles()
    {
        AssertNear(1, 0, TSQuaternionUtil.RotateYAxis(TSVector.forward, 90));
        AssertNear(0, -1, TSQuaternionUtil.RotateYAxis(TSVector.right, 90));
        AssertNear(-1, 0, TSQuaternion.Left90Rotate * TSVector.forward);
        AssertNear(1, 0, TSQuaternion.Right90Rotate * TSVector.forward);
        Assert.Equal(90, TSQuaternionUtil.DirToYAxisDegree(TSVector.forward).AsFloat(), 0.01f);
    }

    [Fact]
    public void Rotating_towards_a_direction_takes_the_short_way_and_stops_there()
    {
        // 30 degrees from +z towards +x gives x = sin 30 = 0.5 and z = cos 30 = 0.866. The next
        // call asks for 100 degrees, but only 90 lie between the two, so it ends at the target.
        AssertNear(0.5f, 0.866f, TSVector.RotateTowards(TSVector.forward, TSVector.right, 30));
        AssertNear(1, 0, TSVector.RotateTowards(TSVector.forward, TSVector.right, 100));
        AssertNear(-0.5f, -0.866f, TSVector.RotateTowards(TSVector.back, TSVector.left, 30));
    }

    [Fact]
    public void Clamping_and_tiny_vectors()
    {
        // The bounds are crossed, 3 as minimum and 1 as maximum. A value below the minimum gets 3
        // and isn't then cut to 1.
        Assert.Equal(1, TSMath.Clamp(5, 3, 1));
        Assert.Equal(3, TSMath.Clamp(0, 3, 1));
        var velocity = FP.Zero;
        // Already at the target, so neither value nor velocity moves.
        Assert.Equal(7, TSMath.SmoothDamp(7, 7, ref velocity, 1, 9, FP.Half));
        Assert.Equal(FP.Zero, velocity);

        // A squared length of 43 raw units is enough for a vector, and not enough for a plane vector.
        var tiny = new FP(430000L);
        // 430000² / 2^32 is 43.05, rounded down.
        Assert.Equal(43, (tiny * tiny).RawValue);
        Assert.NotEqual(tiny, TSVecterNormalizeUtil.TSVectorNormalized(new TSVector(tiny, 0, 0)).x);
        var flat = new TSVector2(tiny, 0);
        TSVecterNormalizeUtil.TSVector2Normalize(ref flat);
        // The plane vector is too short to be normalized and stays as it was.
        Assert.Equal(tiny, flat.x);
    }
}
