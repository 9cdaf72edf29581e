using Engine;
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.UI;

/// <summary>
/// The whole game except its launcher, with <see cref="SampleHero"/> on a server of its own. Tests and the gallery show its windows.
/// Its clock and its random numbers are fixed.
/// </summary>
public sealed class SampleGame : IDisposable
{
    private const string c_account = "sample";

    private readonly string m_language;
    private readonly Practice m_server = new(
        new SaveFile(Path.Combine(Path.GetTempPath(), $"sample {Guid.NewGuid()}", "save.json")) { IsTemporary = true },
        clock: new ManualClock());

    /// <param name="language">A language code such as "en"; empty for Chinese.</param>
    public SampleGame(string language, Action<float> step, IEnumerable<string> errors)
    {
        m_language = language;
        m_server.Game.Failed += static fault => Log.Error(fault);
        ServerRandom.Instance = new(1);
        GameRandom.Instance = new(1);
        SampleHero.Create(m_server.Game, c_account);
        Session = new(m_server.Game, step, errors);
        Start(c_account);
    }

    public GameSession Session { get; }

    public GameServer Server => m_server.Game;

    /// <summary>Restarts the client on the same server.</summary>
    public void Restart(string account)
    {
        GameApp.Instance.Destroy();
        Start(account);
    }

    /// <summary>Updates the game. Call it after each step of the engine.</summary>
    public static void Update()
    {
        GameTime.StartFrame();
        GameApp.Instance.Update();
        GameApp.Instance.LateUpdate();
    }

    /// <summary>Opens a window over the home screen, and waits for its data from the server.</summary>
    public void Show(Type window)
    {
        foreach (var open in UISys.Mgr.GetAllWindowList().Where(static open => open is not GameMainUI).ToArray())
            open.Close();

        if (SampleSeasons.FindFestival(window) is { } festival)
            Session.AdvanceToSeasonOf(festival);

        UISys.Mgr.ShowWindow<GameMainUI>();
        WindowSamples.Open(window);
        Settle();
    }

    public static void CloseAllWindows()
    {
        foreach (var window in UISys.Mgr.GetAllWindowList().ToArray())
            window.Close();
    }

    /// <summary>Runs the game until all requests are answered.</summary>
    public void Settle()
    {
        Session.Settle();
        WaitUntilTouchable();
    }

    /// <summary>Runs the game until the waiting window has closed.</summary>
    public void WaitUntilTouchable()
    {
        if (UISys.Mgr.GetWindow<WaitingUI>() is not null)
            Session.Until(static () => UISys.Mgr.GetWindow<WaitingUI>() is null, "an answer");
    }

    public void Dispose()
    {
        PauseMusic(false);
        GameApp.Instance.Destroy();
        PlatformConfigMgr.LocalServerConfig = null;
        SetLanguage("");
        m_server.Dispose();
    }

    private void Start(string account)
    {
        EngineLoop.Reset();
        GameTime.StartFrame();
        SetLanguage(m_language);
        PlatformConfigMgr.LocalServerConfig = m_server.PlatformInfo;
        GameEvent.Init();
        GameSession.RegisterServices();
        GameApp.Instance.RegistAllSystem();
        GameApp.Instance.Start();
        PauseMusic(true);
        Session.Enter(account);
    }

    /// <summary>Pauses the music. The simulated time runs fast, and decoding its music would take longer than the game itself.</summary>
    private static void PauseMusic(bool isPaused)
    {
        var mix = new AudioMixMgr();
        mix.GetGroup(GameAudioMixType.UIBgm)!.IsPaused = isPaused;
        mix.GetGroup(GameAudioMixType.LevelBgm)!.IsPaused = isPaused;
    }

    private static void SetLanguage(string language)
    {
        (LocalizationHelper.NeedTranslate, LocalizationHelper.CurrentLanguageSign) = (language.Length > 0, language);
        LocalizationHelper.ClientIsSupportMulti = language.Length > 0;
    }
}
