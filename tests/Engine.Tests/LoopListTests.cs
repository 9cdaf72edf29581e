/*
 * Checks a scrolling list that keeps row objects just for the part in view. The constructor builds
 * a view of 300 by 600 and an inactive template row, and the tests hand Provide to Init as the
 * source of rows. Provide takes heights from m_height, which tests replace midway to simulate
 * changed data, and counts its calls in m_asked. InView and TopOf then measure where the rows
 * really ended up, independently of the list's own bookkeeping.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public class LoopListTests : UiTest
{
    private readonly LoopListView m_list;
    private readonly SceneObject m_row;
    /// <summary>
    /// Gives the height of a row by index. Zero or less makes Provide return null, which stands for
    /// a missing row.
    /// </summary>
    private Func<int, float> m_height = _ => 50;
    /// <summary>
    /// Counts requests, including those answered with null, so that a test can prove that idle
    /// frames ask for nothing.
    /// </summary>
    private int m_asked;

    public LoopListTests()
    {
        var view = Make<EmptyGraphic>(Root, "list", new Rect(0, 0, 300, 600));
        Make<EmptyGraphic>(view.Transform, "content", new Rect(0, 0, 300, 0));
        m_list = view.SceneObject.Add<ScrollView>().SceneObject.Add<LoopListView>();
        m_list.ScrollView.Horizontal = false;
        m_row = Make<EmptyGraphic>(Root, "row", new Rect(0, 0, 300, 50)).SceneObject;
        // The row serves just as the template for NewItem, so it must not be visible itself.
        m_row.SetActive(false);
    }

    private LoopListItem FirstInView => m_list.GetShownByIndex(InView[0])!;

    /// <summary>
    /// Shown may hold rows beyond the edges, so they are filtered by place: the upper edge must lie
    /// above 0 and the lower edge below 600. The tolerance of 0.01 leaves out rows that merely
    /// touch an edge, such as one reaching from 600 to 650.
    /// </summary>
    private int[] InView => [.. m_list.Shown.Where(i => TopOf(i) > 0.01f && TopOf(i) - i.Rect.Height < 599.99f).Select(i => i.Index)];

    [Fact]
    public void A_list_works_without_a_content_node()
    {
        var bare = Make<ScrollView>(Root, "bare", new Rect(0, 0, 300, 600)).SceneObject.Add<LoopListView>();
        bare.Init(100, Provide);
        // Rows of 50 start at 0, 50 and so on up to 550, which makes twelve above 600. No Step is
        // needed, as Init fills the list itself.
        Assert.Equal(Enumerable.Range(0, 12), bare.Shown.Where(row => row.Top < 600).Select(row => row.Index));
        Assert.Equal(300, bare.ScrollView.Content!.Width);
    }

    [Fact]
    public void A_list_of_ten_thousand_rows_creates_only_visible_ones()
    {
        // Heights run from 40 to 100 and repeat after seven rows, which take 490 together. Row 9
        // starts at 580 and row 10 at 640, so ten rows are in view.
        m_height = i => 40 + (i % 7 * 10);
        m_list.Init(10_000, Provide);
        Assert.Equal(Enumerable.Range(0, 10), InView);
        // Warms up: the list may create and keep rows here, before memory and child count are
        // measured.
        Scroll(200);
        var rows = m_list.ScrollView.Content!.ChildCount;
        Assert.InRange(rows, 10, 30);

        // The runtime may still compile this code, which allocates a few bytes once.
        Assert.Equal(0, Enumerable.Range(0, 3).Min(_ => Scroll(100)));
        // An unchanged count after more scrolling shows that rows are reused and not added.
        Assert.Equal(rows, m_list.ScrollView.Content!.ChildCount);
        Assert.All(InView.Zip(InView.Skip(1)), pair => Assert.Equal(pair.First + 1, pair.Second));
        // Position 0 is the end of the list and 1 its start.
        m_list.ScrollView.VerticalPosition = 0;
        Step(2);
        Assert.Equal(9_999, InView[^1]);
        m_list.ScrollView.VerticalPosition = 1;
        Step(2);
        Assert.Equal(0, InView[0]);
        Assert.Equal(600, TopOf(FirstInView), 1);

        long Scroll(int steps)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < steps; i++)
            {
                // 37 is less than the lowest row of 40, so at most one row passes an edge per
                // frame. Moving the content up leads to later rows.
                m_list.ScrollView.Content!.AnchoredPosition += new Vector2(0, 37);
                Step();
            }

            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void A_list_is_filled_before_its_first_frame()
    {
        var hidden = Make<EmptyGraphic>(Root, "hidden", new Rect(0, 0, 300, 600));
        hidden.SceneObject.SetActive(false);
        var view = Make<EmptyGraphic>(hidden.Transform, "list", new Rect(0, 0, 300, 600));
        Make<EmptyGraphic>(view.Transform, "content", new Rect(0, 0, 300, 0));
        var list = view.SceneObject.Add<ScrollView>().SceneObject.Add<LoopListView>();

        // Init runs while the parent is inactive, and the rows must be there after a single frame
        // once it is shown.
        list.Init(3, Provide);
        hidden.SceneObject.SetActive(true);
        Step();

        Assert.Equal([0, 1, 2], list.Shown.Select(static row => row.Index));
    }

    [Fact]
    public void Missing_rows_take_no_space_and_many_in_a_row_end_the_list()
    {
        // Rows 3 to 399 and those after 405 are missing. The list must get across a gap of 397
        // rows, yet give up behind row 405 although int.MaxValue rows are announced and the nine
        // rows fill just 450 of 600 units.
        m_height = i => i is > 2 and < 400 || i > 405 ? 0 : 50;
        m_list.Init(int.MaxValue, Provide);
        Assert.Equal([0, 1, 2, 400, 401, 402, 403, 404, 405], m_list.Shown.Select(i => i.Index));
        Assert.Equal(450, m_list.ScrollView.Content!.Height, 1);
        var asked = m_asked;
        Step(5);
        // The unfilled space must not make the list search again in each frame.
        Assert.Equal(asked, m_asked);

        var copy = m_list.SceneObject.Copy(Root).Get<LoopListView>()!;
        copy.Init(2, Provide);
        // The copied list had rows when it was copied. Exactly two children mean that none of
        // those are left over.
        Assert.Equal(2, copy.ScrollView.Content!.ChildCount);

        m_list.SetCount(2, resetPosition: false);
        Assert.Equal([0, 1], m_list.Shown.Select(i => i.Index));
        m_list.SetCount(0);
        Assert.Empty(m_list.Shown);
        Assert.Equal(0, m_list.ScrollView.Content.Height);
    }

    [Fact]
    public void A_list_scrolls_to_a_row_and_keeps_its_position()
    {
        m_list.Padding = 10;
        m_list.Init(100, Provide);
        m_list.MoveTo(0);
        Assert.Equal(590, TopOf(m_list.GetShownByIndex(0)!), 1);

        m_list.Padding = 0;
        m_list.MoveTo(50, 20);
        // The second argument is the distance from the view's upper edge: 600 - 20 = 580.
        Assert.Equal(580, TopOf(m_list.GetShownByIndex(50)!), 1);
        var (item, id) = (m_list.GetShownByIndex(50)!, m_list.GetShownByIndex(50)!.GoId);
        m_height = i => i == 51 ? 80 : 50;
        m_list.RefreshShown();
        // Row 50 must keep both its object and its place when a row below it grows. The tuple is
        // compared exactly, hence the rounding. Row 52 moves to 580 - 50 - 80 = 450.
        Assert.Equal((50, id, 580f), (item.Index, item.GoId, MathF.Round(TopOf(item))));
        Assert.Equal(450, TopOf(m_list.GetShownByIndex(52)!), 1);

        m_list.SetCount(20, resetPosition: false);
        Assert.Equal(19, InView[^1]);
        // Row 50 no longer exists, so the list moves back until its last row rests on the lower
        // edge, with its top at 50.
        Assert.Equal(50, TopOf(m_list.GetShownByIndex(19)!), 1);
        m_list.SetCount(30);
        Assert.Equal(0, InView[0]);
        m_list.MoveTo(29);
        Assert.Equal(29, InView[^1]);

        // With a count of -1 the list also accepts negative indices, so it can show row -500.
        m_list.SetCount(-1);
        m_list.MoveTo(-500);
        Step(2);
        Assert.Equal(-500, InView[0]);
    }

    [Fact]
    public void A_snapping_list_stops_at_a_row_and_shows_new_first_rows_at_once()
    {
        m_height = i => i < 3 ? 0 : 50;
        m_list.Init(100, Provide);
        Assert.Equal(3, InView[0]);
        m_height = _ => 50;
        m_list.RefreshShown();
        // The rows that appear before row 3 must be shown from the very top, without a frame in
        // between.
        Assert.Equal((0, 600f), (InView[0], TopOf(FirstInView)));

        m_list.Snap = true;
        Drag(new Vector2(100, 300), new Vector2(100, 400));
        InputSimulator.Release(new Vector2(100, 400));
        Step(120);
        Assert.Equal(600, TopOf(FirstInView), 1);
        // Dragging 100 units upwards passes two rows of 50. The index shows that snapping settled
        // there or further on and did not return to the start.
        Assert.True(FirstInView.Index > 1);
    }

    private LoopListItem? Provide(LoopListView list, int index)
    {
        m_asked++;
        if (m_height(index) <= 0)
            return null;

        var item = list.NewItem(m_row);
        // The height must be set before the item is returned, as rows differ in height and share
        // one template.
        item.Rect.Height = m_height(index);
        return item;
    }

    /// <summary>Returns the item's upper edge relative to the bottom of the view.</summary>
    private float TopOf(LoopListItem item)
    {
        var corners = new Vector3[4];
        item.Rect.GetWorldCorners(corners);
        // Corner 1 lies on the upper edge. Root's lower edge serves as zero, so a row at the very
        // top of the view yields 600.
        return corners[1].Y - Root.LocalToWorld(new Vector3(Root.Rect.Min, 0)).Y;
    }
}
