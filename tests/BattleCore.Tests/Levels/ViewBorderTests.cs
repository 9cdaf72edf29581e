/*
 * Checks how ViewBorder reflects bullets and which points it contains, using a rectangle from -2
 * to 2 and from -3 to 3.
 */
namespace BattleCore.Tests.Levels;

public class ViewBorderTests
{
    private static readonly ViewBorder s_border = new(new TSVector2(-2, -3), new TSVector2(2, 3));

    [Theory]
    [InlineData(0, 0, -4, 0, 1, 0)]
    [InlineData(0, 0, 0, 5, 0, -1)]
    [InlineData(0, 0, 4, 0, -1, 0)]
    [InlineData(0, 0, 0, -5, 0, 1)]
    [InlineData(0, 0, 1, 1, 0, 0)]
    [InlineData(-1, 3, 1, 3, 0, 0)] // Along the border.
    [InlineData(0, 0, 4, 6, 0, -1)] // Through a corner: the first border counts.
    public void Bullets_are_reflected_at_the_border_they_cross(int fromX, int fromY, int toX, int toY, int normalX, int normalZ)
    {
        // A reflection is expected exactly when the row gives a normal. The second 2D coordinate
        // becomes z in the normal, whose y stays 0.
        var turns = s_border.Reflect(new TSVector2(fromX, fromY), new TSVector2(toX, toY), out var normal);
        Assert.Equal((normalX != 0 || normalZ != 0, new TSVector(normalX, 0, normalZ)), (turns, normal));
    }

    [Fact]
    public void The_border_belongs_to_the_visible_area()
    {
        Assert.True(s_border.Contains(new TSVector2(2, -3)));
        Assert.False(s_border.Contains(new TSVector2(2 + FP.EN2, -3)));
    }
}
