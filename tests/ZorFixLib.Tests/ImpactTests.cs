/*
 * Checks the distance between two shapes and the moment when moving shapes meet. A circle of
 * radius 1 and a square of half size 1 serve all cases, placed by At or moved by Way.
 */
using BattleCore.Physics2D;

namespace ZorFixLib.Tests;

public class ImpactTests
{
    private static readonly DistanceProxy s_circle = new(new CircleShape(1));
    private static readonly DistanceProxy s_square = new(new PolygonShape(PolygonTools.CreateRectangle(1, 1)));

    private static Transform At(int x) => new(new TSVector2(x, 0), new Rot(TSVector2.right));

    private static Sweep Way(int from, int to) => new() { C0 = new TSVector2(from, 0), C = new TSVector2(to, 0) };

    [Fact]
    public void Distances_are_measured_between_the_shapes_surfaces()
    {
        // With radii counted, centres 3 apart leave 3 - 1 - 1 = 1.
        var apart = Distance.ComputeDistance(new DistanceInput(s_circle, At(0), s_circle, At(3), true));
        Assert.Equal("1 (1.0, 0.0) (2.0, 0.0)", $"{apart.Distance} {apart.PointA} {apart.PointB}");
        Assert.Equal(FP.Zero, Distance.ComputeDistance(new DistanceInput(s_circle, At(0), s_circle, At(2), true)).Distance);
        Assert.Equal(FP.Zero, Distance.ComputeDistance(new DistanceInput(s_square, At(0), s_square, At(1), false)).Distance);
        Assert.Equal(3, Distance.ComputeDistance(new DistanceInput(s_square, At(0), s_square, At(5), false)).Distance);
    }

    /// <summary>
    /// Times are fractions of the way. Squares touch when their centres are 2 apart, so from 12 to
    /// -8 that is after 10 of 20 units, at 0.5. Ending at 5 leaves a gap, and starting at 1
    /// overlaps at once.
    /// </summary>
    [Theory]
    [InlineData(10, 5, TOIOutputState.Seperated, 1)]
    [InlineData(1, 5, TOIOutputState.Overlapped, 0)]
    [InlineData(12, 2, TOIOutputState.Touching, 1)]
    [InlineData(12, -8, TOIOutputState.Touching, 0.5)]
    public void The_time_of_impact_of_a_moving_square(int from, int to, TOIOutputState state, float time)
    {
        var output = TimeOfImpact.CalculateTimeOfImpact(new TOIInput(s_square, Way(0, 0), s_square, Way(from, to), 1));
        Assert.Equal(state, output.State);
        Assert.Equal(time, output.T.AsFloat(), 2);
    }
}
