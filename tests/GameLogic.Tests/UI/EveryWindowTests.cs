using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>
/// Every window there is opens on its template, shows, updates, lies higher, hides and closes without an error. What one
/// needs to be told when it opens stands in <see cref="WindowSamples"/>.
/// </summary>
public class EveryWindowTests : SampleTest
{
    /// <summary>Of a window that makes new ones with each turn.</summary>
    private const int c_mostPages = 24;

    private readonly List<string> m_faults = [];
    private SampleGame? m_game;

    [Fact]
    public void Opens_and_closes()
    {
        m_game = Begin();
        foreach (var type in Windows)
        {
            Live(type, static () => { });
            using var loading = new SlowLoading();
            Live(type, () =>
            {
                if (!Mgr.GetUIWindowByType(type.Name)!.IsInLoading) m_faults.Add($"{type.Name} doesn't wait for what it needs");
                Frame();
                loading.Finish();
                Frame();
            });
        }

        Assert.True(m_faults.Count == 0, string.Join('\n', m_faults));
    }

    /// <summary>On each of its pages, and in windows of other shapes.</summary>
    [Theory]
    [InlineData("", 540)]
    [InlineData("en", 540)]
    [InlineData("en", 432)]
    public void Fits_and_can_be_read_and_touched(string language, int width)
    {
        Screen.Resize(width, 960);
        m_game = Begin(language);
        var faults = new HashSet<string>();
        foreach (var page in Enum.GetValues<GameMainButton>())
        {
            GameMainUIController.GoToPage(page);
            faults.UnionWith(FaultsOf(typeof(GameMainUI)));
        }

        foreach (var type in Windows.OrderBy(SampleSeasons.FestivalOf)) faults.UnionWith(FaultsOf(type));
        Assert.True(faults.Count == 0, string.Join('\n', faults.Order()));
    }

    private IEnumerable<string> FaultsOf(Type type)
    {
        if (type != typeof(GameMainUI)) m_game!.Show(type);
        Rest();
        if (Mgr.GetUIWindowByType(type.Name) is not { IsCreated: true } window) return [];
        var (faults, turned) = (new HashSet<string>(), new HashSet<string>());
        do
        {
            while (Mgr.GetSortWindowList() is [.., var top] && top.SortingOrder > window.SortingOrder) top.Close();
            faults.UnionWith(LastingFaultsOf(window));
        }
        while (turned.Count < c_mostPages && TurnPage(window, turned) && Mgr.GetUIWindowByType(type.Name) == window);

        return faults;
    }

    /// <summary>What has just come, as a line in the chat, has its place only in the next frame.</summary>
    private static IEnumerable<string> LastingFaultsOf(UIWindow window)
    {
        var faults = LayoutCheck.FaultsOf(window);
        if (faults.Count == 0) return faults;
        Frame();
        return faults.Intersect(LayoutCheck.FaultsOf(window));
    }

    private bool TurnPage(UIWindow window, HashSet<string> turned)
    {
        var tab = window.gameObject.GetAllInChildren<Selectable>().Find(control => IsTab(control) && turned.Add(NameOf(control.Transform)));
        if (tab is Toggle toggle) toggle.IsOn = true;
        else (tab as Button)?.Clicked.Raise();
        if (tab is null) return false;
        Rest();
        return true;
    }

    /// <summary>Until all that comes has come, and has stopped moving.</summary>
    private void Rest()
    {
        Frame();
        m_game!.Settle();
        Frame(1);
        Frame(1);
        Frame();
    }

    private void Live(Type type, Action load)
    {
        Guard.Run(type, WindowSamples.Open);
        load();
        m_game!.Settle();
        if (Mgr.GetUIWindowByType(type.Name) is not { IsCreated: true } window)
        {
            m_faults.Add($"{type.Name} doesn't open");
            return;
        }

        Frame();
        window.SortingOrder += UIWindowStack.OrderStep;
        window.Show(false);
        Frame();
        window.Show(true);
        Frame(0.5f);
        window.Close();
        Frame();
        if (Mgr.GetUIWindowByType(type.Name) is not null) m_faults.Add($"{type.Name} stays");
        if (Mgr.CanvasTrans!.Children.ToArray().Any(child => child.SceneObject.Name == type.Name)) m_faults.Add($"{type.Name} leaves its objects");
        m_faults.AddRange(Errors.Select(error => $"{type.Name}: {error}"));
        Errors.Clear();
    }
}
