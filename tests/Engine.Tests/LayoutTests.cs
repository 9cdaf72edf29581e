/*
 * Checks how layout components size and place rectangles: columns, rows, grids, shared font sizes,
 * and parents that fit their content. A test builds a small tree under Root with Make and MakeBox,
 * runs Step or Layout.RebuildNow so that the layout takes effect, and then compares sizes and the
 * corners that TopLeft returns. Y grows upwards, so places below a parent's upper edge are
 * negative.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public class LayoutTests : UiTest
{
    [Fact]
    public void A_column_is_resized_with_its_children_and_so_is_its_parent()
    {
        var panel = Make<ColumnLayout>(Root, "panel", new Rect(0, 0, 300, 0));
        // The expected places show the order of the sides: left 10, bottom 20, right 30, top 40.
        // The first child therefore starts at (10, -40).
        panel.Padding = new Sides(10, 20, 30, 40);
        // A negative spacing makes neighbours overlap: the second child starts at -40 - 50 + 5 =
        // -85, the third at -85 - 30 + 5 = -110.
        panel.Spacing = -5;
        panel.SceneObject.Add<FitContent>().Height = true;
        var (a, b, c) = (MakeBox(panel, 100, 50), MakeBox(panel, 60, 30), MakeBox(panel, 60, 20));
        Step();
        Assert.Equal(20 + 40 + 50 + 30 + 20 - 10, panel.Rect.Height);
        Assert.Equal([(10, -40), (10, -85), (10, -110)], new[] { a, b, c }.Select(TopLeft));

        // Hidden children take no space, even before the next frame when the layout is requested.
        b.SceneObject.SetActive(false);
        panel.Align = TextAlign.UpperRight;
        // No Step runs between hiding the child and the check, so this call alone must bring the
        // panel to 20 + 40 + 50 + 20 - 5 = 125. Aligned right, the first child starts at 300 - 30
        // - 100 = 170.
        Layout.RebuildNow(panel.Rect);
        Assert.Equal(125, panel.Rect.Height);
        Assert.Equal([(170, -40), (210, -85)], new[] { a, c }.Select(TopLeft));
    }

    [Fact]
    public void Labels_side_by_side_share_one_font_size()
    {
        var row = Make<EvenText>(Root, "row", new Rect(0, 0, 400, 100));
        var names = new[] { "Pill", "Page of an inner art" }.Select((text, i) =>
        {
            var label = Make<Label>(row.Transform, "name", new Rect(200 * i, 0, 190, 60));
            (label.Text, label.Style) = (text, new() { BestFit = true, MinSize = 10, MaxSize = 30, Wrap = false });
            return label;
        }).ToArray();
        // The long name has to shrink below the maximum of 30 to fit 190 units, and the short one,
        // which would fit at 30, must follow it.
        Assert.All(names, name => Assert.InRange(name.Placed.Size, 11, 29));
        Assert.Equal(names[0].Placed.Size, names[1].Placed.Size);
        names[1].Text = "Page";
        Step();
        // With both texts short, the size returns to the maximum. The labels are read in reverse
        // here, so the result may not depend on asking the first one first.
        Assert.All(names.Reverse(), name => Assert.Equal(30, name.Placed.Size));
    }

    [Fact]
    public void Preferred_sizes_come_from_the_content_and_free_space_is_shared()
    {
        var row = Make<RowLayout>(Root, "row", new Rect(0, 0, 400, 100));
        row.SetWidth = row.SetHeight = true;
        row.Spacing = 10;
        var inner = Make<ColumnLayout>(row.Transform, "inner", new Rect(0, 0, 0, 0));
        var box = MakeBox(inner, 120, 40);
        var rest = MakeBox(row, 1, 1);
        var element = rest.SceneObject.Add<LayoutElement>();
        (element.FlexibleWidth, element.FlexibleHeight) = (1, 1);
        Step();
        // The inner column takes the size of its box, and the flexible element gets what is left:
        // 400 - 120 - 10 = 270. It also fills the height of 100, while the column without flexible
        // height stays at 40.
        Assert.Equal((new Vector2(120, 40), new Vector2(270, 100)), (inner.Rect.Size, rest.Size));

        box.Width = 200;
        Step();
        Assert.Equal((200, 190), (inner.Rect.Width, rest.Width));
        element.MinWidth = 250;
        Step();
        // The minimum wins over the free space, which would be just 190.
        Assert.Equal(250, rest.Width);
    }

    [Theory]
    [InlineData(3, 320, 210, 110, -110)]
    [InlineData(0, 210, 320, 0, -220)]
    public void A_grid_wraps_its_rows(int columns, float width, float height, float lastX, float lastY)
    {
        // The numbers imply cells of 100 by 100, whatever size the boxes had. Zero columns means
        // as many as fit: two need 210 of the 215 units and three would need 320, so five boxes
        // make three rows and the last starts at (0, -220).
        var grid = Make<GridLayout>(Root, "grid", new Rect(0, 0, 215, 0));
        grid.Columns = columns;
        grid.Spacing = new Vector2(10);
        var fit = grid.SceneObject.Add<FitContent>();
        fit.Height = true;
        fit.Width = columns > 0;
        var boxes = Enumerable.Range(0, 5).Select(_ => MakeBox(grid, 1, 1)).ToArray();
        Step();
        // Where the width isn't fitted, the constant 210 replaces it, and this line checks the
        // height alone.
        Assert.Equal((width, height), (fit.Width ? grid.Rect.Width : 210, grid.Rect.Height));
        Assert.Equal((lastX, lastY), TopLeft(boxes[4]));
    }

    [Fact]
    public void A_texts_height_follows_from_its_wrapped_lines()
    {
        var column = Make<ColumnLayout>(Root, "column", new Rect(0, 0, 200, 0));
        column.SetWidth = column.SetHeight = true;
        column.SceneObject.Add<FitContent>().Height = true;
        var label = Make<Label>(column.Transform, "text", new Rect(0, 0, 0, 0));
        label.Text = "sword";
        Step();
        var line = label.Rect.Height;
        // The label gets its preferred width, not the column's full 200, because it has no
        // flexible width.
        Assert.InRange(label.Rect.Width, 20, 199);
        label.Text = string.Concat(Enumerable.Repeat("sword ", 20));
        Step();
        Assert.True(label.Rect.Height > line * 3);
        Assert.Equal(column.Rect.Height, label.Rect.Height);
    }

    [Fact]
    public void A_sheets_height_follows_its_list_within_limits()
    {
        var sheet = Make<EmptyGraphic>(Root, "sheet", new Rect(0, 0, 300, 600)).Rect;
        var view = Make<ScrollView>(sheet, "view", new Rect(0, 0, 300, 600));
        view.Rect.Stretch(0, 40, 0, 60);
        view.Content = Make<EmptyGraphic>(view.Transform, "content", new Rect(0, 0, 300, 0)).Rect;
        view.SceneObject.Add<FitParent>().Least = 200;
        // The view leaves 40 + 60 units of the sheet free, so the sheet wants the list's height
        // plus 100, held between 200 and 600. A list of 250 gives 350, while 0 would give 100 and
        // is raised to 200. Going from 0 to 900 also proves that a shrunken sheet can grow again.
        foreach (var (list, height) in new[] { (0, 200), (900, 600), (250, 350), (450, 550) })
        {
            view.Content.Height = list;
            Step();
            Assert.Equal(height, sheet.Height, 0.01f);
        }
    }

    /// <summary>
    /// The anchored position belongs to the pivot, so the pivot's share of the size is taken off. A
    /// box of 100 by 50 with a centred pivot at (60, -65) yields (10, -40).
    /// </summary>
    private static (float X, float Y) TopLeft(RectTransform rect) =>
        (rect.AnchoredPosition.X - (rect.Width * rect.Pivot.X), rect.AnchoredPosition.Y + (rect.Height * (1 - rect.Pivot.Y)));

    private static RectTransform MakeBox(Component parent, float width, float height) =>
        Make<EmptyGraphic>(parent.Transform, "box", new Rect(0, 0, width, height)).Rect;
}
