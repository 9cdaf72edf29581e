/*
 * Checks which classes count as dependencies of a window, and how long the shared waiting window
 * stays open. The first test loads small tables from memory through LoadFrom and then queries
 * them. The second raises the events of ICommUI and moves the time on with Frame.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class UIWidgetDependMgrTests : WindowTest
{
    /// <summary>
    /// Item names BagUI again, which closes a circle that the search must survive. The text list
    /// has blanks, an empty line and mixed line ends, which must not become part of a name.
    /// </summary>
    private static readonly MemorySource s_tables = new()
    {
        ["Config/CacheConfig/webgl_ui_widget_depend.json"] = """
            [
              { "m_className": "BagUI", "m_parentName": "BaseUI", "m_dependClassNames": ["Item", "Tab"], "m_onlyUseDependClassNames": ["Helper"] },
              { "m_className": "BaseUI", "m_dependClassNames": ["Title"] },
              { "m_className": "Helper", "m_dependClassNames": ["Star"] },
              { "m_className": "Item", "m_dependClassNames": ["Icon", "BagUI"] }
            ]
            """u8.ToArray(),
        ["Config/CacheConfig/webgl_force_sync_load_ui.txt"] = " TipUI \r\n\r\nBagUI\n"u8.ToArray(),
    };

    [Fact]
    public void A_windows_dependencies_include_those_of_its_widgets_and_base_class_once()
    {
        // Without the table of dependencies, loading has to report failure.
        Assert.False(LoadFrom(new() { ["Config/CacheConfig/webgl_force_sync_load_ui.txt"] = [] }));
        Assert.True(LoadFrom(s_tables));
        var depends = new UIDependImp();

        // BagUI gives Item, which brings Icon, then Tab. Title comes from the base class, and Star
        // through Helper, which isn't listed itself because only its dependencies are used.
        Assert.Equal(["Item", "Icon", "Tab", "Title", "Star"], depends.GetUIDepend("BagUI"));
        Assert.Empty(depends.GetUIDepend("Tab"));
        Assert.Equal((true, false), (depends.IsForceSyncLoad("TipUI"), depends.IsForceSyncLoad("Item")));
    }

    /// <summary>
    /// Puts the tables before the game's own and clears the library, so that Load reads them anew.
    /// They are removed again before the result is returned.
    /// </summary>
    private static bool LoadFrom(MemorySource tables)
    {
        Assets.Library.AddSource(tables, isFirst: true);
        Assets.Library.Clear();
        var isLoaded = UIWidgetDependMgr.Instance.Load();
        Assets.Library.RemoveSource(tables);
        return isLoaded;
    }

    [Fact]
    public void The_waiting_window_closes_with_its_last_request_or_after_ten_seconds()
    {
        var events = GameEvent.Get<ICommUI>();
        events.RemoveAsyncWaitRecord("nothing");
        events.ShowAsyncWaitUI("a");
        // Requests are known by name: "a" is shown twice, but a single removal ends it, and then
        // only "b" keeps the window open.
        events.ShowAsyncWaitUI("a");
        events.ShowAsyncWaitUITip("b", "tip");
        events.RemoveAsyncWaitRecord("a");
        Assert.NotNull(Mgr.GetWindow<AsyncWaitingUI>());
        events.RemoveAsyncWaitRecord("b");
        Assert.Null(Mgr.GetWindow<AsyncWaitingUI>());

        events.ShowAsyncWaitUI("a");
        // After 9 seconds the window must still be there; 2 more make 11, which is past the limit
        // of ten.
        Frame(9);
        Assert.NotNull(Mgr.GetWindow<AsyncWaitingUI>());
        Frame(2);
        Assert.Null(Mgr.GetWindow<AsyncWaitingUI>());
    }
}
