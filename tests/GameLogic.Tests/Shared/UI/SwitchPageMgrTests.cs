/*
 * Tests how SwitchPageMgr binds pages to tabs, creates them and turns between them. The
 * constructor opens a window from templates in memory and binds one page to each of two tabs and a
 * common page to both. Pages and the switch action write to the same Calls list, so its order
 * shows who was told first. The tests then create the tabs, which selects the first one, and
 * switch by click or by call.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class SwitchPageMgrTests : WindowTest
{
    private static readonly MemorySource s_templates = new()
    {
        ["UI/Book.xml"] = """
            <Canvas>
              <Row name="m_tabs"/>
              <Node name="m_pages"/>
              <Node name="m_tab" size="100,50" active="false">
                <Text name="SelectNode/SelectText"/><Text name="NoSelectNode/NoSelectText"/>
              </Node>
            </Canvas>
            """u8.ToArray(),
        ["UI/FirstPage.xml"] = "<Node/>"u8.ToArray(),
        ["UI/SecondPage.xml"] = "<Node/>"u8.ToArray(),
        ["UI/CommonPage.xml"] = "<Node/>"u8.ToArray(),
    };

    private readonly SwitchPageMgr m_mgr;
    private readonly Book m_book;

    /// <summary>
    /// Static, so that the templates are added once and before the first instance opens its window.
    /// </summary>
    static SwitchPageMgrTests() => Assets.Library.AddSource(s_templates);

    public SwitchPageMgrTests()
    {
        m_book = Mgr.ShowWindow<Book>()!;
        m_mgr = new(m_book.m_tabs, m_book.m_pages, m_book);
        m_mgr.BindChildPage<FirstPage>(1, "one");
        m_mgr.BindChildPage<SecondPage>(2, "two");
        m_mgr.BindChildPage<CommonPage>(1, "one");
        m_mgr.BindChildPage<CommonPage>(2, "two");
        m_mgr.AddSwitchAction((from, to) => Calls.Add($"{from} to {to}"));
        // Index 0 is what the pages read as ShareData1; the value at index 3 must turn up in no
        // call.
        m_mgr.SetShareParam(0, "shared");
        m_mgr.SetShareParam(3, "nowhere");
        // The pages are created by the manager and can't be handed a list, so they share a static
        // one. It has to be set before the first tab is created, since that shows pages.
        Page.Calls = Calls;
    }

    [Fact]
    public void Pages_are_created_when_first_shown_and_can_belong_to_several_tabs()
    {
        m_mgr.CreatTabByPrefab<SwitchTabItem>(1, m_book.m_tab);
        // -100 stands for the previous tab as long as none has been selected. The switch action
        // runs after the pages of the tab.
        Assert.Equal(["FirstPage from -100, shared", "CommonPage from -100, shared", "-100 to 1"], Calls);
        Assert.False(m_mgr.GetChildPage<SecondPage>()!.IsCreated);
        var common = m_mgr.GetChildPage<CommonPage>();
        Calls.Clear();

        m_mgr.GetSwitchTabItem(2)!.gameObject.Get<Button>()!.Clicked.Raise();

        // SecondPage throws while it is shown, yet the common page and the switch action still get
        // their turn.
        Assert.Equal(["SecondPage from 1, shared", "CommonPage from 1, shared", "1 to 2"], Calls);
        Assert.Equal((false, true, true), (m_mgr.GetChildPage<FirstPage>()!.Visible, m_mgr.GetChildPage<SecondPage>()!.Visible, common!.Visible));
        Assert.Equal((false, true), (m_mgr.GetSwitchTabItem(1)!.IsSelect, m_mgr.GetSwitchTabItem(2)!.IsSelect));
        Assert.Same(common, m_mgr.GetChildPage<CommonPage>());
        Calls.Clear();

        m_mgr.SwichPage(2);
        m_mgr.SwichPage(7);

        // Selecting the current tab again only runs the switch action, and a tab without pages
        // does nothing.
        Assert.Equal(["2 to 2"], Calls);
        Assert.Contains("no data", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void All_pages_can_be_replaced()
    {
        m_mgr.CreatTabByPrefab<SwitchTabItem>(1, m_book.m_tab);
        m_mgr.DestroyAllSwichPage();
        Calls.Clear();

        m_mgr.BindChildPage<FirstPage>(1, "again");
        m_mgr.CreatTabByPrefab<SwitchTabItem>(1, m_book.m_tab);

        // The switch action went with the old pages, as no "-100 to 1" follows, but the shared
        // parameter is still there.
        Assert.Equal(["FirstPage from -100, shared"], Calls);
        Assert.Equal(1, m_mgr.TabCount);
    }

    private sealed class Book : UIWindow
    {
        public Transform m_tabs, m_pages;
        public SceneObject m_tab;
    }

    private abstract class Page : ChildPageBase
    {
        public static List<string> Calls { get; set; } = [];

        public override void OnPageShowed(int oldShowType, int newShowType) => Calls.Add($"{name} from {oldShowType}, {ShareData1}");
    }

    private sealed class FirstPage : Page;

    /// <summary>Fails to show its data, which must keep neither the other pages nor the tabs from turning.</summary>
    private sealed class SecondPage : Page
    {
        public override void OnPageShowed(int oldShowType, int newShowType)
        {
            // Records the call before it throws, so the test can see that the page was reached.
            base.OnPageShowed(oldShowType, newShowType);
            throw new InvalidOperationException("no data");
        }
    }

    private sealed class CommonPage : Page;
}
