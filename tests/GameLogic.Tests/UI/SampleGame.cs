using Engine;
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.UI;

/// <summary>
/// The whole game but for its launcher, as <see cref="SampleHero"/> plays it on a server of its own. Tests and pictures show its windows.
/// Fate is always the same.
/// </summary>
public sealed class SampleGame : IDisposable
{
    private const string c_account = "sample";

    private readonly string m_language;
    private readonly Practice m_server = new(
        new SaveFile(Path.Combine(Path.GetTempPath(), $"sample {Guid.NewGuid()}", "save.json")) { IsTemporary = true },
        clock: new ManualClock(GameSession.Morning) { Zone = TimeZoneInfo.Utc });

    /// <param name="language">"en" or another; empty is Chinese.</param>
    public SampleGame(string language, Action<float> step, IEnumerable<string> errors)
    {
        m_language = language;
        ServerRandom.Instance = new(1);
        GameRandom.Instance = new(1);
        SampleHero.Make(m_server.Game, c_account);
        Session = new(m_server.Game, step, errors);
        Start(c_account);
    }

    public GameSession Session { get; }

    public GameServer Server => m_server.Game;

    /// <summary>Starts the game anew, on the same server.</summary>
    public void Restart(string account)
    {
        GameApp.Instance.Destroy();
        Start(account);
    }

    /// <summary>Comes after each step of the engine.</summary>
    public static void Update()
    {
        GameTime.StartFrame();
        GameApp.Instance.Update();
        GameApp.Instance.LateUpdate();
    }

    /// <summary>Opens a window over the home screen, with all that it asks the server for.</summary>
    public void Show(Type window)
    {
        foreach (var open in UISys.Mgr.GetAllWindowList().Where(static open => open is not GameMainUI).ToArray()) open.Close();
        if (SampleSeasons.FestivalOf(window) is { } festival) Session.AwaitSeasonOf(festival);
        UISys.Mgr.ShowWindow<GameMainUI>();
        WindowSamples.Open(window);
        Settle();
    }

    public static void Clear()
    {
        foreach (var window in UISys.Mgr.GetAllWindowList().ToArray()) window.Close();
    }

    /// <summary>Runs until all that windows have asked is answered.</summary>
    public void Settle()
    {
        Session.Settle();
        AwaitTouch();
    }

    /// <summary>Runs until the game doesn't keep the player waiting any more.</summary>
    public void AwaitTouch()
    {
        if (UISys.Mgr.GetWindow<WaitingUI>() is not null) Session.Until(static () => UISys.Mgr.GetWindow<WaitingUI>() is null, "an answer");
    }

    public void Dispose()
    {
        Hush(false);
        GameApp.Instance.Destroy();
        PlatformConfigMgr.LocalServerConfig = null;
        ServerRandom.Instance = Random.Shared;
        GameRandom.Instance = Random.Shared;
        Speak("");
        m_server.Dispose();
    }

    private void Start(string account)
    {
        EngineLoop.Reset();
        GameTime.StartFrame();
        Speak(m_language);
        PlatformConfigMgr.LocalServerConfig = m_server.PlatformInfo;
        GameEvent.Init();
        GameSession.Prepare();
        GameApp.Instance.RegistAllSystem();
        GameApp.Instance.Start();
        Hush(true);
        Session.Enter(account);
    }

    /// <summary>Nobody listens. The game's time leaps, and playing the music of all that time would take longer than the game itself.</summary>
    private static void Hush(bool isSo)
    {
        var mix = new AudioMixMgr();
        mix.GetGroup(GameAudioMixType.UIBgm)!.IsPaused = mix.GetGroup(GameAudioMixType.LevelBgm)!.IsPaused = isSo;
    }

    private static void Speak(string language)
    {
        (LocalizationHelper.NeedTranslate, LocalizationHelper.CurrentLanguageSign) = (language.Length > 0, language);
        LocalizationHelper.ClientIsSupportMulti = language.Length > 0;
    }
}
