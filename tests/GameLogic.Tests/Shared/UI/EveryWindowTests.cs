using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>
/// Opens every window of the game with the sample data of <see cref="WindowSamples"/>, and checks its life cycle and its layout.
/// </summary>
public class EveryWindowTests : SampleTest
{
    /// <summary>Limit for windows that create new tabs with each one selected.</summary>
    private const int c_maxTabs = 24;

    /// <summary>More frames than any object takes to glide to its place.</summary>
    private const int c_glideFrames = 100;

    private readonly List<string> m_faults = [];
    private SampleGame? m_game;

    [Fact]
    public void Every_window_opens_and_closes_without_errors()
    {
        m_game = StartGame();
        foreach (var type in Windows)
        {
            CheckLifeCycle(type, static () => { });
            using var loading = new SlowLoading();
            CheckLifeCycle(type, () =>
            {
                if (!Mgr.GetUIWindowByType(type.Name)!.IsInLoading)
                    m_faults.Add($"{type.Name} doesn't wait for what it needs");

                Frame();
                loading.Finish();
                Frame();
            });
        }

        Assert.True(m_faults.Count == 0, string.Join('\n', m_faults));
    }

    /// <summary>Checks each tab of each window, by language and width of the screen.</summary>
    [Theory]
    [InlineData("", 540)]
    [InlineData("en", 540)]
    [InlineData("en", 432)]
    public void Every_window_is_readable_and_usable_in_each_language_and_shape(string language, int width)
    {
        Screen.Resize(width, 960);
        m_game = StartGame(language);
        var faults = new HashSet<string>();
        foreach (var page in Enum.GetValues<GameMainButton>())
        {
            GameMainUIController.GoToPage(page);
            faults.UnionWith(FindFaults(typeof(GameMainUI)));
        }

        foreach (var type in Windows.OrderBy(SampleSeasons.FindFestival))
            faults.UnionWith(FindFaults(type));

        Assert.True(faults.Count == 0, string.Join('\n', faults.Order()));
    }

    /// <summary>The sample's friends have short names. While the first bot keeps its own, the server doesn't rename the others.</summary>
    [Fact]
    public void The_widest_name_fits_in_a_friends_row()
    {
        m_game = StartGame("en");
        m_game.Server.RunLocked(() => Array.ForEach(m_game.Server.Bots[1..], static bot => bot.Base.RoleName = new('W', SampleHero.Name.Length)));
        m_game.Restart("sample");
        var faults = FindFaults(typeof(FriendUI)).ToList();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private IEnumerable<string> FindFaults(Type type)
    {
        if (type != typeof(GameMainUI))
            m_game!.Show(type);

        Settle();
        if (Mgr.GetUIWindowByType(type.Name) is not { IsCreated: true } window)
            return [];

        var (faults, turned) = (new HashSet<string>(), new HashSet<string>());
        do
        {
            while (Mgr.GetSortWindowList() is [.., var top] && top.SortingOrder > window.SortingOrder)
                top.Close();

            faults.UnionWith(FindLastingFaults(window));
        }
        while (turned.Count < c_maxTabs && SelectNextTab(window, turned) && Mgr.GetUIWindowByType(type.Name) == window);

        return faults;
    }

    /// <summary>
    /// Returns the faults that last: new objects get their position in the next frame, and dealt cards glide to theirs by a share of the way in each
    /// frame, however long that takes.
    /// </summary>
    private static HashSet<string> FindLastingFaults(UIWindow window)
    {
        HashSet<string> faults = [.. LayoutCheck.FindFaults(window)];
        foreach (var frames in (int[])[1, c_glideFrames])
        {
            if (faults.Count == 0)
                break;

            for (var i = 0; i < frames; i++)
                Frame(0.001f);

            faults.IntersectWith(LayoutCheck.FindFaults(window));
        }

        return faults;
    }

    private bool SelectNextTab(UIWindow window, HashSet<string> turned)
    {
        var tab = window.gameObject.GetAllInChildren<Selectable>().Find(control => IsTab(control) && turned.Add(NameOf(control.Transform)));
        if (tab is Toggle toggle)
            toggle.IsOn = true;
        else
            (tab as Button)?.Clicked.Raise();

        if (tab is null)
            return false;

        Settle();
        return true;
    }

    /// <summary>Runs the game until all replies have arrived and all animations have ended.</summary>
    private void Settle()
    {
        Frame();
        m_game!.Settle();
        Frame(1);
        Frame(1);
        Frame();
    }

    private void CheckLifeCycle(Type type, Action load)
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
        if (Mgr.GetUIWindowByType(type.Name) is not null)
            m_faults.Add($"{type.Name} stays");

        if (Mgr.CanvasTrans!.Children.ToArray().Any(child => child.SceneObject.Name == type.Name))
            m_faults.Add($"{type.Name} leaves its objects");

        m_faults.AddRange(Errors.Select(error => $"{type.Name}: {error}"));
        Errors.Clear();
    }
}
