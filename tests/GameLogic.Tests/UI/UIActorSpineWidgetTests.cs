/*
 * Checks that of three figures asked for in a row just the last is made, with a single callback,
 * and that its sorting order follows that of its window.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class UIActorSpineWidgetTests : WindowTest
{
    [Fact]
    public void The_last_figure_that_was_asked_for_stands_over_its_window()
    {
        var window = Mgr.ShowWindow<LogUI>()!;
        var node = new SceneObject("figure", window.transform, true);
        _ = new SceneObject("UIModelRoot", node.Transform, true);
        var widget = window.CreateWidget<UIActorSpineWidget>(node);
        var created = 0;

        widget.UpdateDisPlayInfoAsync(1, () => created++);
        widget.UpdateDisPlayInfoAsync(2, () => created++);
        widget.UpdateDisPlayInfoAsync(999, () => created++);
        // The figure comes some frames later, so frames run until the first callback, for 30
        // seconds at most.
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                Frame();
                return created > 0;
            },
            30000));
        var figure = Assert.Single(widget.gameObject.GetAllInChildren<SkeletonRenderer>());
        Assert.Equal("lady", figure.Skeleton!.Name);
        Assert.Equal(1, created);

        // No frame runs after this, so the new order must reach the node at once.
        window.SortingOrder += 50;
        Assert.Equal(window.SortingOrder + 1, node.Get<SortingGroup>()!.SortingOrder);
    }
}
