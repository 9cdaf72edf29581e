/*
 * Runs the paging, covering, scaling, circle and sorting helpers on small node trees and compares
 * the resulting positions, sizes and scales with worked numbers. The constructor builds the paged
 * scroll view that the drag and scale tests share, while the other tests hang their own nodes
 * under the canvas. Page callbacks write to the inherited Calls list, which is cleared whenever
 * preparation may have added to it.
 */
using System.Numerics;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class LayoutHelperTests : WindowTest
{
    private readonly UICenterOnChild m_pages = new();
    private readonly ScrollView m_view;

    /// <summary>Creates a view of 200 by 100 with three pages of the same size side by side.</summary>
    public LayoutHelperTests()
    {
        m_view = MakeRect(Mgr.CanvasTrans!, "view", 200).SceneObject.Add<ScrollView>();
        MakeRect(m_view.Transform, "content", 600).SceneObject.Add<RowLayout>();
        m_view.Content = (RectTransform)m_view.Transform.Children[0];
        for (var i = 0; i < 3; i++)
            MakeRect(m_view.Content, $"page {i}", 200).SceneObject.Add<EmptyGraphic>();

        m_pages.Init(m_view, 50);
        m_pages.SetCallback(page => Calls.Add($"to {page}"));
        m_pages.CenterOnChild(0, isImmediately: true);
        Calls.Clear();
    }

    /// <summary>
    /// A drag to the right leads to the previous page and one to the left to the next. 90 lies
    /// above the 50 passed to Init and 40 below it, so the short drag springs back. The first and
    /// last pages have no neighbour on one side, so the page stays there.
    /// </summary>
    [Theory]
    [InlineData(90, 0, 0)]
    [InlineData(-90, 0, 1)]
    [InlineData(-40, 0, 0)]
    [InlineData(-90, 2, 2)]
    [InlineData(90, 2, 1)]
    public void A_long_enough_drag_turns_the_page(float drag, int from, int to)
    {
        m_pages.CenterOnChild(from, isImmediately: true);
        Calls.Clear();
        m_pages.SetOnEndMovingCallback(page => Calls.Add($"at {page}"));
        Layout.RebuildNow(m_view.Content!);
        var middle = InputSimulator.PixelOf(m_view.Rect)!.Value;

        InputSimulator.Press(middle);
        // Splits the drag into four moves with a frame after each, for 90 at 22.5, 45, 67.5 and
        // 90.
        for (var i = 1; i <= 4; i++)
        {
            InputSimulator.Move(middle + new Vector2(drag * i / 4, 0));
            Frame(0.02f);
        }

        InputSimulator.Release(middle + new Vector2(drag, 0));
        // Gives the page 60 frames of 0.02, or 1.2 in total, to come to rest. The pager is a plain
        // object here, so the loop has to update it.
        for (var i = 0; i < 60; i++)
        {
            Frame(0.02f);
            m_pages.Update();
        }

        // The first callback is expected when the page changes, the second whenever the movement
        // ends: 0 to 1 gives "to 1", "at 1", but 0 to 0 gives just "at 0".
        Assert.Equal(from == to ? [$"at {to}"] : [$"to {to}", $"at {to}"], Calls);
        Assert.Equal(0, m_view.FromMiddleOf(to), 0.5);
    }

    [Fact]
    public void Backgrounds_are_scaled_to_cover_the_screen()
    {
        var small = MakeRect(Mgr.CanvasTrans!, "small", 10);
        small.SceneObject.Add<UIStretch>().m_initialSize = new(100, 100);
        var tall = MakeRect(Mgr.CanvasTrans!, "tall", 10);
        tall.SceneObject.Add<UIBackgroundImageStretch>().m_defaultAspect = 0.28125f;
        Frame();
        var design = small.SceneObject.GetInParents<CanvasScaler>()!.DesignSize;
        Assert.True(small.Width >= design.X && small.Height >= design.Y && small.Width == small.Height);
        var aspect = (float)Screen.Width / Screen.Height;
        // The larger of the two ratios is never below 1, so the picture can only grow. An aspect
        // of 0.5625 would give 2 and 0.5, hence a scale of 2.
        Assert.Equal(Math.Max(aspect / 0.28125f, 0.28125f / aspect), tall.LocalScale.X, 0.001);
    }

    [Fact]
    public void Items_are_scaled_down_away_from_the_middle()
    {
        var scales = new List<float>();
        var scale = new UIScrollScale();
        // Must be set before Init, which already reports the scales.
        scale.SetCallback((_, s) => scales.Add(s));

        scale.Init(m_view, 1, 0.8f, 400);

        // The pages lie 0, 200 and 400 from the middle. The scale falls evenly from 1 to 0.8 over
        // 400, so the second page gets 0.9.
        Assert.Equal([1, 0.9f, 0.8f], scales.Select(s => MathF.Round(s, 3)));
    }

    [Fact]
    public void The_circle_layout_places_children_clockwise_from_the_top()
    {
        var circle = MakeRect(Mgr.CanvasTrans!, "circle", 100);
        for (var i = 0; i < 4; i++)
            MakeRect(circle, "child", 10);

        var group = circle.SceneObject.Add<CircleLayoutGroup>();
        group.m_radius = 100;

        group.Reposition();

        var places = circle.Children.ToArray().Select(c => ((int)MathF.Round(c.LocalPosition.X), (int)MathF.Round(c.LocalPosition.Y)));
        Assert.Equal([(0, 100), (100, 0), (0, -100), (-100, 0)], places);
    }

    [Fact]
    public void The_sorting_layout_orders_children_by_name()
    {
        var row = MakeRect(Mgr.CanvasTrans!, "row", 100);
        // Creates b before a, so that the order of creation can't pass for the order of names.
        var (b, a) = (MakeRect(row, "b", 30), MakeRect(row, "a", 20));
        var sorting = row.SceneObject.Add<UISimpleSorting>();
        sorting.m_Horizontal = true;
        sorting.ForceSorting();
        Assert.Equal((0, 20, 50), (a.AnchoredPosition.X, b.AnchoredPosition.X, row.Width));

        a.Width = 25;
        // The wider a moves b from 20 to 25 and widens the row from 50 to 55.
        sorting.UpdateSorting();
        Assert.Equal((25, 55), (b.AnchoredPosition.X, row.Width));
    }

    private static RectTransform MakeRect(Transform parent, string name, float width)
    {
        var rect = (RectTransform)new SceneObject(name, parent, true).Transform;
        rect.Size = new Vector2(width, 100);
        return rect;
    }
}

internal static class ScrollViewTestExtensions
{
    public static float FromMiddleOf(this ScrollView view, int page) => view.Rect.WorldToLocal(view.Content!.Children[page].Position).X;
}
