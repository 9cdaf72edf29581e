using Engine;
using GameLogic.Tests.UI;
using Q9Game;

namespace Gallery;

/// <summary>Shows one page or window at a time. Pages are the templates in the folder Pages; windows open as in the game.</summary>
internal sealed class Showcase
{
    private const string c_navigation = "Navigation";

    /// <summary>Template of the background behind pages.</summary>
    private const string c_background = "Home";

    /// <summary>Endings of template names that are parts of pages.</summary>
    private static readonly string[] s_parts = [c_navigation, "Specimen"];

    /// <summary>Time for opening animations and effects to play.</summary>
    private const int c_framesBeforeShot = 20;

    private static readonly Type[] s_windows =
    [
        .. typeof(UIWindow).Assembly.GetTypes()
            .Concat(typeof(Showcase).Assembly.GetTypes())
            .Where(static t => t.IsSubclassOf(typeof(UIWindow)) && !t.IsAbstract),
    ];

    private readonly List<string> m_names;
    private readonly SampleGame m_game;
    private readonly List<SceneObject> m_shown = [];
    private int m_index;

    public Showcase(List<string> names, string language)
    {
        EngineLoop.AddSystem(Phase.Update, SampleGame.Update);
        m_game = new(language, EngineLoop.Step, []);
        var pages = new FolderSource(AppContext.BaseDirectory + "Pages");
        Assets.Library.AddSource(pages);
        Elements.Add(typeof(Showcase).Assembly);
        m_names = names.Count > 0 ? names :
        [
            .. pages.Files.Where(static f => !f.Contains('/')).Select(static f => Path.GetFileNameWithoutExtension(f))
                .Where(static n => !s_parts.Any(n.EndsWith)).Order(),
            .. s_windows.Select(static w => w.Name).Order(),
        ];
    }

    /// <summary>Shows the first page, with buttons to turn to the others.</summary>
    public void Open()
    {
        EngineLoop.AddSystem(Phase.Update, TurnByKeys);
        HotReload.Start(Refresh);
        TurnPage(0);
    }

    /// <summary>Saves a picture of each page and window.</summary>
    /// <returns>False when one is missing.</returns>
    public bool SaveAll(string folder)
    {
        Directory.CreateDirectory(folder);
        var isWhole = true;
        foreach (var name in m_names)
        {
            isWhole &= Show(name);
            for (var frame = 0; frame < c_framesBeforeShot; frame++)
                EngineLoop.Step(1 / 30f);

            ScreenCapture.Save(Path.Combine(folder, name + ".png"));
        }

        return isWhole;
    }

    private void Refresh()
    {
        SampleGame.CloseAllWindows(); // home would stay open below the others
        TurnPage(0);
    }

    private void TurnByKeys()
    {
        if (Input.KeyWentDown(Key.PageUp) || Input.KeyWentDown(Key.PageDown))
            TurnPage(Input.KeyWentDown(Key.PageUp) ? -1 : 1);
    }

    private void TurnPage(int by) => EngineLoop.Post(() =>
    {
        m_index = (m_index + by + m_names.Count) % m_names.Count;
        Show(m_names[m_index]);
        var bar = AddToScreen(Assets.Load<Template>(c_navigation)!).Transform;
        bar.Find("title")!.SceneObject.Get<Label>()!.Text = m_names[m_index];
        bar.Find("back")!.SceneObject.Get<Button>()!.Clicked.Add(() => TurnPage(-1));
        bar.Find("next")!.SceneObject.Get<Button>()!.Clicked.Add(() => TurnPage(1));
    });

    private SceneObject AddToScreen(Template template)
    {
        m_shown.Add(template.Make(UISys.Mgr.CanvasTrans));
        return m_shown[^1];
    }

    private bool Show(string name)
    {
        m_shown.ForEach(static shown => EngineObject.Destroy(shown));
        m_shown.Clear();
        if (Array.Find(s_windows, w => w.Name == name) is { } window)
        {
            m_game.Show(window);
            return true;
        }

        SampleGame.CloseAllWindows();
        if ((Assets.Load<Template>(name) ?? Assets.Load<Template>("UI/" + name)) is { } page)
        {
            AddToScreen(Assets.Load<Template>(c_background)!);
            AddToScreen(page).SetActive(true);
            return true;
        }

        Log.Error($"there is no page or window {name}");
        return false;
    }
}
