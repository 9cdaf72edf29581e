/*
 * Checks convex hulls and the winding of outlines; the expected lists also fix the first corner.
 */
using BattleCore.Physics2D;

namespace ZorFixLib.Tests;

public class GeometryTests
{
    [Fact]
    public void The_convex_hull_omits_points_inside_or_on_an_edge()
    {
        Vertices square = [new(0, 0), new(1, 0), new(1, 1), new(0, 1), new(FP.Half, FP.Half), new(1, FP.Half)];
        Assert.Equal([new(1, 0), new(1, 1), new(0, 1), new(0, 0)], GiftWrap.GetConvexHull(square));
    }

    [Fact]
    public void Outlines_become_counter_clockwise()
    {
        // The arguments are half sizes: 2 * 4 = 8, positive for counter-clockwise corners.
        Assert.Equal(8, PolygonTools.CreateRectangle(1, 2).GetSignedArea());
        Vertices clockwise = [new(0, 0), new(0, 1), new(1, 0)];
        clockwise.ForceCounterClockWise();
        Assert.Equal([new(1, 0), new(0, 1), new(0, 0)], clockwise);
    }
}
