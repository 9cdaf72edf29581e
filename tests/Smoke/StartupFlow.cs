using Engine;
using Q9Game;

namespace Smoke;

/// <summary>Plays from the launcher to the home screen with a new hero. Handles the startup's screens in any order.</summary>
internal sealed class StartupFlow
{
    public const string HeroName = "Linghu";

    public static readonly string[] Goals = ["launcher", "login", "role", "battle"];

    /// <summary>Dialog for a lost connection, which pauses a battle.</summary>
    private const string c_connectionLost = "Tip_NetDisconn";

    /// <summary>Windows that open over each other in any order.</summary>
    private static readonly string[] s_popups = ["UserPrivacyUI", "LoginNotifyUI", "ServerSelectorUI"];

    /// <summary>Login form of the title screen. Opens by itself if there is no saved account.</summary>
    private const string c_loginForm = "m_itemSwitchActFrame";

    private readonly InputDriver m_me;

    /// <summary>All screens; those that open over others come first.</summary>
    private readonly StartupScreen[] m_screens;

    private bool m_hasChosen, m_hasFought;

    public StartupFlow(InputDriver me)
    {
        m_me = me;
        m_screens =
        [
            new("failure", "NotEnoughConfirmUI", () => me.Tap("NotEnoughConfirmUI/m_btnComfirm")),
            new("loss", c_connectionLost, () => me.Tap("m_btnReconnect")),
            new("pause", "PauseUI", () => me.Tap("PauseUI/m_btnContinue"), "role"),
            new("reward", "BattleResultUI/m_btnClose", CloseResult, "role"),
            new("battle", static () => BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusLoaded, FightFirstBattle, "role"),
            new(
                "home again", () => m_hasFought && InputSimulator.Find("GameMainUI") is not null && InputSimulator.Find("LoadingUI") is null, static () => { },
                "battle"),
            new("home", IsNewAtHome, () => me.Tap("TopLayer/m_btnEnter"), "role"),
            new("story", "PlotUI", WatchStory, "login"),
            new("hero", "InputRoleNameUI", CreateHero, "login"),
            new("notices", static () => IsOnTop("LoginNotifyUI"), () => TapUnlessCovered("LoginNotifyUI/m_btnClose"), "login"),
            new("terms", static () => IsOnTop("UserPrivacyUI"), () => TapUnlessCovered("UserPrivacyUI/m_btnAgree"), "login"),
            new("servers", "ServerSelectorUI", () => m_hasChosen = TapUnlessCovered("ServerSelectorUI/m_itemSvr"), "login"),
            new("account", c_loginForm, LogIn, "login"),
            new("entry", () => m_hasChosen && InputSimulator.Find("MainLoginUI") is not null, Enter, "login"),
            new("title", "MainLoginUI", () => TapUnlessCovered("m_btnSelectSrv"), "login"),
            new("launcher", "Process", static () => { }, "launcher"),
        ];
    }

    /// <summary>Name of the account and its hero.</summary>
    public string Name { get; init; } = HeroName;

    public bool IsMan { get; init; }

    /// <param name="outages">Stops the server once on each screen, before the player acts there, and starts it again afterwards.</param>
    public void Run(string goal, Outages? outages)
    {
        // With outages, a step without effect is repeated.
        var (again, most) = outages is null ? (double.MaxValue, 20) : (12, 40);
        StartupScreen? screen = null;
        for (var count = 0; count < most; count++)
        {
            screen = m_me.WaitForNextScreen(m_screens, screen, again);
            if (outages?.TryStopServer(screen) == true)
            {
                m_me.PlayWithoutServer(screen);
                outages.RestartServer();
                screen = null;
            }
            else if (Array.IndexOf(Goals, screen.Goal) >= Array.IndexOf(Goals, goal))
            {
                return;
            }
            else
            {
                screen.Play();
            }
        }

        throw new StuckException("the way leads in circles");
    }

    /// <summary>Plays a battle to its end: chooses skills, revives the hero, and reconnects to the relay.</summary>
    public void Fight() => FightUntil(static () => false);

    /// <param name="walks">Whether the hero walks, too; otherwise she stands still.</param>
    public void FightUntil(Func<bool> isEnough, bool walks = true)
    {
        BattleSys.Instance.TwiceSpeed = BattleSys.Instance.IsSingle();
        Watch(
            () => BattleSys.Instance.m_levelMgr.Status != LevelStatus.StatusLoaded || isEnough(),
            walks,
            "ReliveUI/m_btnFree", "ReliveUI/m_btnCost", "NewLevelUpRandomSkillUI/m_btnConfirm", "QuickNewLevelUpRandomSkillUI/m_imgNormal",
            "RandomChestSkillUI/m_btnClose", "ButtonTipTitleConfirmUI/btn2");
    }

    private void Watch(Func<bool> isOver, bool walks, params string[] answers)
    {
        var footwork = new Footwork();
        m_me.Watch(isOver, walks ? footwork.Step : null, answers);
        footwork.Rest();
    }

    /// <summary>Plays the first battle, refreshes the offered skills once and checks that skills were offered often enough.</summary>
    private void FightFirstBattle()
    {
        const int leastSkills = 3;
        const string offer = "NewLevelUpRandomSkillUI";
        BattleSys.Instance.TwiceSpeed = true;
        Watch(static () => IsOffered() || InputSimulator.Find(c_connectionLost) is not null, walks: true);
        if (InputSimulator.Find(c_connectionLost) is not null)
            return;

        var (chosen, hasAsked) = (new HashSet<uint>(), false);
        GameEvent.AddListener<uint, int>(IBattleLogic_Event.OnSendRandomSkillCmd, (offerId, _) => chosen.Add(offerId));
        GameEvent.AddListener<uint>(IBattleLogic_Event.OnSendReRandomSkillCmd, _ => hasAsked = true);
        m_me.Tap(offer + "/m_reRandomBtn");
        Watch(() => hasAsked, walks: false, "ButtonTipTitleConfirmUI/btn2");
        Fight();
        if (chosen.Count < leastSkills)
            throw new StuckException($"the battle offered {chosen.Count} skills");

        // Other skills are paid for, which needs the server.
        static bool IsOffered() => InputSimulator.Find(offer) is not null && GameClient.Instance.IsEntered;
    }

    private static bool IsOnTop(string window) => InputSimulator.Find(window) is not null && UISys.Mgr.GetSeenTopWindow()?.GetType().Name == window;

    private bool IsNewAtHome() => !m_hasFought && UISys.Mgr.CheckWindowValid<GameMainUI>() && GameClient.Instance.IsEntered;

    private void CloseResult()
    {
        m_me.Tap("BattleResultUI/m_btnClose");
        m_hasFought = true;
    }

    private void WatchStory()
    {
        if (!m_me.IsFast)
        {
            m_me.Rest(2);
            m_me.Shoot("wolves");
            m_me.Rest(4);
            m_me.Shoot("help");
        }

        m_me.Tap("m_btnSkipAndSkipBattle");
    }

    private void LogIn()
    {
        m_me.Write("m_inputUser", Name.ToLowerInvariant());
        m_me.Tap("m_btnLogin");
    }

    /// <summary>Taps the button, unless a window that has loaded late covers it.</summary>
    private bool TapUnlessCovered(string button)
    {
        bool IsCovered() => InputSimulator.Find(c_loginForm) is not null
            || s_popups.Any(window => !button.StartsWith(window, StringComparison.Ordinal) && IsOnTop(window));
        var isTapped = false;
        m_me.Until(() => (isTapped = ScreenQuery.Find(button).Any(ScreenQuery.TryTap)) || IsCovered(), $"{button} can't be tapped");
        m_me.Rest(0.05);
        return isTapped;
    }

    /// <summary>Starts the game. Accepts the terms by their checkbox if their window hasn't opened, as happens when the notices come first.</summary>
    private void Enter()
    {
        const string box = "m_toggleUserPrivacy";
        var isUnticked = InputSimulator.Find(box)?.Get<Toggle>() is { IsOn: false };
        if (!isUnticked || TapUnlessCovered(box))
            TapUnlessCovered("m_btnStart");
    }

    private void CreateHero()
    {
        m_me.Tap(IsMan ? "m_toggleMale" : "m_toggleFemale");
        m_me.Write("m_inputName", Name);
        if (!m_me.IsFast)
            m_me.Shoot("named");

        m_me.Tap("m_btnCommit");
    }
}
