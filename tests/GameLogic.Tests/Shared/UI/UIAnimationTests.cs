/*
 * Checks the sliding of rows into a window with CommonUIAnimationMgr, both in sequence and
 * together. Rows are registered first, which moves them to their start, and the animation is
 * started afterwards.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class UIAnimationTests : WindowTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Rows_slide_in_one_after_the_other_or_together(bool isSequence)
    {
        var window = Mgr.ShowWindow<LogUI>()!;
        var animation = new CommonUIAnimationMgr(window, Call("over"));
        animation.SetAnimationData(680, isSequence, 1, 3);
        var rows = Enumerable.Range(0, 4).Select(i => new SceneObject($"row {i}", window.transform, true)).ToArray();
        foreach (var row in rows)
            animation.SetAnimatioinItem(row, UIANIMATIONTYPE.ANIMAT_TORIGHT);

        // Only the first three of the four rows are moved 680 units to the left; the last stays in
        // place.
        Assert.Equal([-680, -680, -680, 0], rows.Select(X));

        animation.StartAnimation();
        Frame();
        // After one frame the first row has left its start in both modes, the others only when
        // they move together.
        Assert.Equal([true, !isSequence, !isSequence], rows.Take(3).Select(r => X(r) > -680));
        for (var i = 0; i < 100; i++)
            Frame();

        Assert.All(rows, r => Assert.Equal(0, X(r), 0.5f));
        Assert.Equal(["over"], Calls);
    }

    private static float X(SceneObject row) => row.Transform.LocalPosition.X;
}
