/*
 * Tests a looping list, which keeps widgets for the rows near its view, and a short list, which
 * hides spare widgets and uses them again. Both live in one window built from templates in memory,
 * which the static constructor registers before a test can open it. Rows of the looping list are
 * filled by the callback given to SetItems, and a frame runs before the tests read them.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class ListTests : WindowTest
{
    /// <summary>
    /// Node names must match the fields of Listing, which no code here assigns. The inactive m_tag
    /// serves as the pattern for the short list's widgets.
    /// </summary>
    private static readonly MemorySource s_templates = new()
    {
        ["UI/Listing.xml"] = """
            <Canvas>
              <List name="m_list" at="center" size="400,600"><Node name="Viewport/Content" at="top wide" size="0,0"/></List>
              <Node name="m_few"><Node name="m_tag" size="10,10" active="false"/></Node>
            </Canvas>
            """u8.ToArray(),
        ["UI/Line.xml"] = "<Image size=\"400,50\"/>"u8.ToArray(),
    };

    static ListTests() => Assets.Library.AddSource(s_templates);

    [Fact]
    public void A_long_list_creates_widgets_only_for_visible_rows()
    {
        var list = Mgr.ShowWindow<Listing>()!.m_list;
        list.SetItems(10_000, (line, index) => line.Text = $"entry {index}");
        Frame();
        list.LoopRectView.MoveTo(9_000);
        Frame();

        var lines = list.GetItemList();
        // Twelve rows of 50 fill the height of 600. The upper limit leaves room for some spare
        // rows but is far below 10,000.
        Assert.InRange(lines.Count, 12, 40);
        Assert.Equal("entry 9000", lines.Single(l => l.Index == 9_000).Text);
        Assert.Equal(lines.Count, lines.Select(l => l.LoopItem.GoId).Distinct().Count());

        list.SetItems(3, (line, index) => line.Text = $"other {index}", resetPos: true);
        Frame();

        // Goes through the shown rows and looks up the widget of each, as the item list may also
        // hold widgets that are not shown.
        Assert.Equal(["other 0", "other 1", "other 2"], list.LoopRectView.Shown.Select(i => list.GetItemList().Single(l => l.LoopItem == i).Text));
    }

    [Fact]
    public void Row_callbacks_get_the_touched_row()
    {
        var list = Mgr.ShowWindow<Listing>()!.m_list;
        list.SetItems(2, (line, index) =>
        {
            line.BindClickEventEx(_ => Calls.Add("earlier binding"));
            // Replaces the binding above, whose text must not turn up in Calls.
            line.BindClickEventEx(l => Calls.Add($"click {l.Index} {l.EventParam1}"), "mine");
            line.BindPressEventEx((l, isPressed) => Calls.Add($"{isPressed} {l.Index}"), "mine", durationThreshold: 0.5f);
        });
        Frame();
        var second = InputSimulator.PixelOf(list.LoopRectView.GetShownByIndex(1)!.Rect)!.Value;

        // Held for 0.1, below the threshold of 0.5: the press callback gets false and the click
        // follows.
        InputSimulator.Press(second);
        Frame(0.1f);
        InputSimulator.Release(second);
        Frame(0.1f);
        Assert.Equal(["False 1", "click 1 mine"], Calls);

        Calls.Clear();
        // Held for 0.7, past the threshold: the press callback gets true, then false on release,
        // and no click is raised.
        InputSimulator.Press(second);
        Frame(0.1f);
        Frame(0.6f);
        InputSimulator.Release(second);
        Frame(0.1f);
        Assert.Equal(["True 1", "False 1"], Calls);
    }

    [Fact]
    public void A_short_list_reuses_its_widgets()
    {
        var window = Mgr.ShowWindow<Listing>()!;
        var tags = new ZorUIPrefabList<Tag, string>(window, window.m_few, window.m_tag);

        tags.AdjustNum(5, ["a", "b", "c", "d", "e"]);
        var fourth = tags[3];
        tags.AdjustNum(3, ["a", "b", "c"]);
        Assert.Equal([true, true, true, false, false], tags.Select(t => t.Visible));

        // Shows the hidden fourth widget again instead of creating one. Reversed, the first widget
        // gets the last entry, while Count still includes the hidden fifth.
        tags.AdjustNum(4, ["a", "b", "c", "d"], reverse: true);
        Assert.Equal(5, tags.Count);
        Assert.Same(fourth, tags[3]);
        Assert.Equal(["d", "c", "b", "a"], tags[..4].Select(t => t.Text));
    }

    private sealed class Listing : UIWindow
    {
        [Child] public UILoopListViewWidget<Line> m_list;
        public Transform m_few;
        public SceneObject m_tag;
    }

    private sealed class Line : UILoopItemWidget
    {
        public string Text { get; set; } = "";
    }

    private sealed class Tag : UIWindowWidget, IZorUIPrefabItem<string>
    {
        public string Text { get; private set; } = "";

        public void Refresh(string data) => Text = data;
    }
}
