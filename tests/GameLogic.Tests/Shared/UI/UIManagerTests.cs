/*
 * Tests the life of windows and widgets in the UI manager: opening, order, visibility, loading,
 * failure and closing. The small window classes at the end each differ in one property, and their
 * templates come from memory, found by class name. Windows derived from Probe write their
 * callbacks to the Calls list of the running test, so its content shows both which were called and
 * in what order. Tests of slow loading register a SlowLoading, which holds a window back until
 * Finish is called.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class UIManagerTests : WindowTest
{
    /// <summary>
    /// The templates differ where a test needs it: a nested canvas with its own order, a root
    /// without a canvas, and none at all for Missing.
    /// </summary>
    private static readonly MemorySource s_templates = new()
    {
        ["UI/First.xml"] = "<Canvas><Node name=\"a/m_inner\"/></Canvas>"u8.ToArray(),
        ["UI/Second.xml"] = "<Canvas><Canvas name=\"nested\" overrideSorting=\"true\" sortingOrder=\"7\"/></Canvas>"u8.ToArray(),
        ["UI/Cover.xml"] = "<Canvas/>"u8.ToArray(),
        ["UI/TopMost.xml"] = "<Canvas/>"u8.ToArray(),
        ["UI/Lasting.xml"] = "<Canvas/>"u8.ToArray(),
        ["UI/NoCanvas.xml"] = "<Node/>"u8.ToArray(),
        ["UI/Failing.xml"] = "<Canvas/>"u8.ToArray(),
        ["UI/Part.xml"] = "<Node><Canvas name=\"own\" overrideSorting=\"true\" sortingOrder=\"120\"/></Node>"u8.ToArray(),
    };

    static UIManagerTests() => Assets.Library.AddSource(s_templates);

    /// <summary>
    /// Runs before each test, so that the static list of Probe is the one of the current test.
    /// </summary>
    public UIManagerTests() => Probe.Calls = Calls;

    [Fact]
    public void Window_callbacks_run_in_order()
    {
        Mgr.ShowWindowAsync<First>(_ => Calls.Add("callback"));
        Frame();
        Mgr.CloseWindow<First>();

        // The caller hears of the window after it has been created but before it first becomes
        // visible.
        Assert.Equal(
            ["controls", "members", "events", "create", "callback", "first visible", "order", "visible", "update", "destroy"], Calls);
    }

    [Fact]
    public void A_hidden_widget_gets_its_windows_new_order_when_shown()
    {
        var figure = Mgr.ShowWindow<First>()!.CreateWidget<Figure>("a/m_inner");
        figure.Show(false);
        // Opening Second and then First again changes the order of First from 2000 to 2050 while
        // its widget is hidden.
        Mgr.ShowWindow<Second>();
        var first = Mgr.ShowWindow<First>()!;

        figure.Show(true);

        // The widget has recorded the order it read from its window on being shown, so it must
        // have been told of the change late.
        Assert.Equal(first.SortingOrder, figure.HeardOrder);
    }

    [Fact]
    public void Windows_of_a_layer_get_ascending_orders_and_reopening_moves_to_the_top()
    {
        var (first, second, cover) = (Mgr.ShowWindow<First>()!, Mgr.ShowWindow<Second>()!, Mgr.ShowWindow<Lasting>()!);
        Assert.Equal([2000, 2050, 2100], Orders());
        Assert.Same(cover, Mgr.GetCurTopWindow());

        // Reopening returns the same instance and closes the gap: the other two move down by 50
        // and First takes 2100.
        Assert.Same(first, Mgr.ShowWindow<First>());

        Assert.Equal([2100, 2000, 2050], Orders());
        Assert.Same(first, Mgr.GetCurTopWindow());
        // The nested canvas keeps its own order of 7 relative to its window, which is now at 2000.
        Assert.Equal(2007, second.FindChildComponent<Canvas>("nested")!.SortingOrder);
        // Names the two uppermost windows, the top one first.
        Assert.Equal("[First][Lasting]", Mgr.GetLogReportWindowName());

        int[] Orders() => [first.SortingOrder, second.SortingOrder, cover.SortingOrder];
    }

    [Fact]
    public void A_full_screen_window_hides_those_below_it_until_it_closes()
    {
        var (first, tip) = (Mgr.ShowWindow<First>()!, Mgr.ShowWindow<TopMost>()!);
        var cover = Mgr.ShowWindow<Cover>()!;
        var above = Mgr.ShowWindow<Second>()!;
        // First lies below the full-screen window and is hidden. The tip was opened earlier too,
        // but belongs to a higher layer and stays visible.
        Assert.Equal([false, true, true, true], [first.Visible, tip.Visible, cover.Visible, above.Visible]);

        cover.Close();

        Assert.True(first.Visible);
    }

    [Fact]
    public void A_hidden_window_gets_one_order_change_when_shown()
    {
        var first = Mgr.ShowWindow<First>()!;
        first.Show(false);
        Calls.Clear();

        // Two changes while hidden must lead to a single callback, given on showing and before the
        // window counts as visible.
        first.SortingOrder = 2500;
        first.SortingOrder = 2550;
        first.Show(true);

        Assert.Equal(["order", "visible"], Calls);
    }

    [Fact]
    public void Logging_out_closes_all_windows_and_starting_a_level_keeps_persistent_ones()
    {
        Mgr.ShowWindow<First>();
        var lasting = Mgr.ShowWindow<Lasting>();

        // Lasting says that it can't be cleared, which holds when a level starts but not on
        // logging out.
        Mgr.CloseAllWindow(isLogout: false);
        Assert.Equal([lasting!], Mgr.GetAllWindowList());

        Mgr.CloseAllWindow(isLogout: true);
        Assert.Empty(Mgr.GetAllWindowList());
    }

    /// <summary>Its order and its name can be used again, and its callbacks aren't called.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_window_that_fails_to_open_is_removed_completely(bool isSlow)
    {
        // Null in the fast case, which the using statement and the call below both allow.
        using var loading = isSlow ? new SlowLoading() : null;
        // Three ways to fail: a template without a canvas, no template, and an exception in
        // OnCreate.
        Mgr.ShowWindowAsync<NoCanvas>(_ => Calls.Add("opened"));
        Mgr.ShowWindowAsync<Missing>(_ => Calls.Add("opened"));
        Mgr.ShowWindowAsync<Failing>(_ => Calls.Add("opened"));
        loading?.Finish();
        Frame();

        Assert.Empty(Mgr.GetAllWindowList());
        Assert.Null(Mgr.GetWindow<NoCanvas>());
        // The lowest order is free again, as if none of the three had been opened.
        Assert.Equal(2000, Mgr.ShowWindow<Cover>()!.SortingOrder);
        Assert.DoesNotContain("opened", Calls);
        // Only the exception is reported as an error. It is expected here and therefore removed
        // from the list.
        Assert.Contains("told to fail", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void All_callers_of_a_loading_window_are_called_once_it_opens()
    {
        using var loading = new SlowLoading();
        Mgr.ShowWindowAsync<First>(_ => Calls.Add("asked first"));
        Mgr.ShowWindowAsync<First>(_ => Calls.Add("asked next"));
        // The window can already be found while it loads, and being hidden then must outlast the
        // loading.
        Mgr.GetWindow<First>()!.Show(false);
        Frame();
        Assert.Empty(Calls);

        loading.Finish();
        Frame();

        Assert.Equal(["asked first", "asked next"], Calls.Where(c => c.StartsWith("asked", StringComparison.Ordinal)));
        Assert.False(Mgr.GetWindow<First>()!.Visible);
        // The second request joined the first instead of loading the window again.
        Assert.Equal(["UI/First"], loading.RequestedAssets);
    }

    [Fact]
    public void A_window_closed_while_loading_never_opens()
    {
        using var loading = new SlowLoading();
        Mgr.ShowWindowAsync<First>(_ => Calls.Add("opened"));
        Mgr.GetWindow<First>()!.Close();
        loading.Finish();
        Frame();

        // A window that was never created gets OnLoadingDestroy in place of OnDestroy, and
        // finishing the load later must not revive it.
        Assert.Equal(["destroy on the way"], Calls);
        Assert.Empty(Mgr.GetAllWindowList());
    }

    [Fact]
    public void A_widgets_canvas_keeps_only_the_part_of_its_order_that_fits_between_two_windows()
    {
        const int orderInTemplate = 120;
        var first = Mgr.ShowWindow<First>()!;
        var part = first.CreateWidgetByType<Part>("a", visible: false);
        // Windows are 50 apart, so of 120 only 120 % 50 = 20 is added, giving 2020. The full value
        // would put the canvas above the next windows.
        Assert.Equal(first.SortingOrder + (orderInTemplate % UIWindowStack.OrderStep), part.FindChildComponent<Canvas>("own")!.SortingOrder);
    }

    [Fact]
    public void Visible_widgets_update_and_are_destroyed_with_their_window()
    {
        var first = Mgr.ShowWindow<First>()!;
        var part = first.CreateWidgetByType<Part>("a", visible: false);
        Frame();
        // A hidden widget isn't updated; once shown, it is updated once per frame.
        Assert.Equal(0, part.Updates);

        part.Show(true);
        Frame();
        Frame();
        Assert.Equal(2, part.Updates);
        Assert.Same(first, part.OwnerWindow);

        first.Close();
        Assert.True(part.IsDestroyed);
    }

    [Fact]
    public void Updating_idle_windows_allocates_nothing()
    {
        var second = Mgr.ShowWindow<Second>()!;
        // Fills the window with twenty widgets, so that an allocation per widget would show up
        // too.
        second.AdjustIconNum<Part>([], 20, second.transform, second.CreateWidgetByType<Part>(second.transform).gameObject);
        // Lets work that is done only once happen before the measurement starts.
        Frame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Mgr.Update();

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_widget_list_adds_and_removes_widgets_at_its_end()
    {
        var first = Mgr.ShowWindow<First>()!;
        var parts = new List<Part>();
        first.AdjustIconNum(parts, 5, first.transform);
        // A copy of the first three, which the shorter list must still contain in the same order.
        var kept = parts[..3];

        first.AdjustIconNum(parts, 3, first.transform);

        Assert.Equal(kept, parts);
        Frame();
        // The nodes in the scene are counted after a frame and must match the list, so that no
        // removed widget is left behind.
        Assert.Equal(3, first.transform.Children.ToArray().Count(c => c.SceneObject.Name == nameof(Part)));
    }

    /// <summary>
    /// Records its callbacks by name. The list is static because the manager creates the windows
    /// and the test can't pass one in.
    /// </summary>
    private abstract class Probe : UIWindow
    {
        public static List<string> Calls { get; set; } = [];

        protected override void ScriptGenerator()
        {
            base.ScriptGenerator();
            Calls.Add("controls");
        }

        protected override void BindMemberProperty() => Calls.Add("members");

        protected override void RegisterEvent() => Calls.Add("events");

        protected override void OnCreate() => Calls.Add("create");

        protected override void OnFirstVisible() => Calls.Add("first visible");

        protected override void OnSortingOrderChg() => Calls.Add("order");

        protected override void OnVisible() => Calls.Add("visible");

        protected override void OnUpdate() => Calls.Add("update");

        protected override void OnDestroy() => Calls.Add("destroy");

        protected override void OnLoadingDestroy() => Calls.Add("destroy on the way");
    }

    private sealed class Figure : UIWindowWidget
    {
        public int HeardOrder { get; private set; }

        /// <summary>
        /// Reads the order at the moment of the callback, so a widget that isn't told keeps an
        /// outdated value.
        /// </summary>
        protected override void OnSortingOrderChg() => HeardOrder = OwnerWindow!.SortingOrder;
    }

    private sealed class First : Probe;

    private sealed class Second : UIWindow;

    private sealed class TopMost : UIWindow
    {
        public override UIWindowType GetWindowType() => UIWindowType.WindowTop;
    }

    private sealed class Cover : UIWindow
    {
        public override bool IsFullScreen => true;
    }

    private sealed class Lasting : UIWindow
    {
        public override bool IsCanClear() => false;
    }

    private sealed class NoCanvas : UIWindow;

    private sealed class Missing : UIWindow;

    private sealed class Failing : UIWindow
    {
        protected override void OnCreate() => throw new InvalidOperationException("told to fail");
    }

    private sealed class Part : UIWindowWidget
    {
        public int Updates { get; private set; }

        protected override void OnUpdate() => Updates++;
    }
}
