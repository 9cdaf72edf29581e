using Engine;
using Q9Game;

namespace Smoke;

/// <summary>From a cold start to a hero in the game. The player does what the screen before him asks for, in whatever order they come.</summary>
internal sealed class Road
{
    public const string HeroName = "Linghu";

    public static readonly string[] Goals = ["launcher", "login", "role", "battle"];

    /// <summary>Says that there is no server any more; a battle waits meanwhile.</summary>
    private const string c_loss = "Tip_NetDisconn";

    /// <summary>They open over each other in any order.</summary>
    private static readonly string[] s_loose = ["UserPrivacyUI", "LoginNotifyUI", "ServerSelectorUI"];

    /// <summary>A part of the title that comes by itself, when nobody could be logged in.</summary>
    private const string c_account = "m_itemSwitchActFrame";

    private readonly Traveller m_me;

    /// <summary>Those that open over others come first.</summary>
    private readonly Stop[] m_stops;

    private bool m_hasChosen, m_hasFought;

    public Road(Traveller me)
    {
        m_me = me;
        m_stops =
        [
            new("failure", "NotEnoughConfirmUI", () => me.Tap("NotEnoughConfirmUI/m_btnComfirm")),
            new("loss", c_loss, () => me.Tap("m_btnReconnect")),
            new("pause", "PauseUI", () => me.Tap("PauseUI/m_btnContinue"), "role"),
            new("reward", "BattleResultUI", CloseResult, "role"),
            new("battle", static () => BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusLoaded, FightFirstBattle, "role"),
            new(
                "home again", () => m_hasFought && InputSimulator.Find("GameMainUI") is not null && InputSimulator.Find("LoadingUI") is null, static () => { },
                "battle"),
            new("home", IsNewAtHome, () => me.Tap("TopLayer/m_btnEnter"), "role"),
            new("story", "PlotUI", WatchStory, "login"),
            new("hero", "InputRoleNameUI", MakeHero, "login"),
            new("notices", static () => IsOnTop("LoginNotifyUI"), () => TapUnlessCovered("LoginNotifyUI/m_btnClose"), "login"),
            new("terms", static () => IsOnTop("UserPrivacyUI"), () => TapUnlessCovered("UserPrivacyUI/m_btnAgree"), "login"),
            new("servers", "ServerSelectorUI", () => m_hasChosen = TapUnlessCovered("ServerSelectorUI/m_itemSvr"), "login"),
            new("account", c_account, LogIn, "login"),
            new("entry", () => m_hasChosen && InputSimulator.Find("MainLoginUI") is not null, Enter, "login"),
            new("title", "MainLoginUI", () => TapUnlessCovered("m_btnSelectSrv"), "login"),
            new("launcher", "Process", static () => { }, "launcher"),
        ];
    }

    /// <summary>Of the account and of its hero.</summary>
    public string Name { get; init; } = HeroName;

    /// <param name="outages">Stops the server once on each screen, before the player acts there, and starts it again afterwards.</param>
    public void Walk(string goal, Outages? outages)
    {
        // After a failure a player tries again what had no effect, though not for ever.
        var (again, most) = outages is null ? (double.MaxValue, 20) : (12, 40);
        Stop? stop = null;
        for (var count = 0; count < most; count++)
        {
            stop = m_me.GoOn(m_stops, stop, again);
            if (outages?.Strike(stop) == true)
            {
                m_me.Try(stop);
                outages.End();
                stop = null;
            }
            else if (Array.IndexOf(Goals, stop.Goal) >= Array.IndexOf(Goals, goal))
            {
                return;
            }
            else
            {
                stop.Play();
            }
        }

        throw new StuckException("the way leads in circles");
    }

    /// <summary>The hero strikes by himself; who plays chooses his skills, lets him get up, and tries again when the relay is lost.</summary>
    public void Fight() => FightUntil(static () => false);

    public void FightUntil(Func<bool> isEnough)
    {
        BattleSys.Instance.TwiceSpeed = BattleSys.Instance.IsSingle();
        m_me.Watch(
            () => BattleSys.Instance.m_levelMgr.Status != LevelStatus.StatusLoaded || isEnough(),
            "ReliveUI/m_btnFree", "ReliveUI/m_btnCost", "NewLevelUpRandomSkillUI/m_btnConfirm", "QuickNewLevelUpRandomSkillUI/m_imgNormal",
            "RandomChestSkillUI/m_btnClose", "ButtonTipTitleConfirmUI/btn2");
    }

    /// <summary>The hero asks for other offers once, and learns skills all the way.</summary>
    private void FightFirstBattle()
    {
        const int leastSkills = 3;
        const string offer = "NewLevelUpRandomSkillUI";
        BattleSys.Instance.TwiceSpeed = true;
        m_me.Watch(static () => InputSimulator.Find(offer) is not null || InputSimulator.Find(c_loss) is not null);
        if (InputSimulator.Find(c_loss) is not null) return;

        var (chosen, hasAsked) = (new HashSet<uint>(), false);
        GameEvent.AddListener<uint, int>(IBattleLogic_Event.OnSendRandomSkillCmd, (offerId, _) => chosen.Add(offerId));
        GameEvent.AddListener<uint>(IBattleLogic_Event.OnSendReRandomSkillCmd, _ => hasAsked = true);
        m_me.Tap(offer + "/m_reRandomBtn");
        m_me.Watch(() => hasAsked, "ButtonTipTitleConfirmUI/btn2");
        Fight();
        if (chosen.Count < leastSkills) throw new StuckException($"the battle offered {chosen.Count} skills");
    }

    private static bool IsOnTop(string window) => InputSimulator.Find(window) is not null && UISys.Mgr.GetSeenTopWindow()?.GetType().Name == window;

    private bool IsNewAtHome() => !m_hasFought && InputSimulator.Find("GameMainUI") is not null && GameClient.Instance.IsEntered;

    private void CloseResult()
    {
        m_me.Tap("BattleResultUI/m_btnClose");
        m_hasFought = true;
    }

    private void WatchStory()
    {
        if (!m_me.IsInHaste)
        {
            m_me.Rest(2);
            m_me.Shoot("wolves");
            m_me.Rest(4);
            m_me.Shoot("help");
        }

        // Only developers see this way home; a tour that begins there takes it, too.
        const string wayHome = "m_btnSkipAndSkipBattle";
        UISys.Mgr.GetWindow<PlotUI>()?.gameObject.GetAllInChildren<Button>(includeInactive: true).Find(static button => button.SceneObject.Name == wayHome)
            ?.SceneObject.SetActive(true);
        m_me.Tap(wayHome);
    }

    private void LogIn()
    {
        m_me.Write("m_inputUser", Name.ToLowerInvariant());
        m_me.Tap("m_btnLogin");
    }

    /// <summary>What loads slowly comes late, and covers the button.</summary>
    private bool TapUnlessCovered(string button)
    {
        bool IsCovered() => InputSimulator.Find(c_account) is not null
            || s_loose.Any(window => !button.StartsWith(window, StringComparison.Ordinal) && IsOnTop(window));
        var isTapped = false;
        m_me.Until(() => (isTapped = Sight.Find(button).Any(Sight.Reach)) || IsCovered(), $"{button} can't be tapped");
        m_me.Rest(0.05);
        return isTapped;
    }

    /// <summary>When the notices come before the terms, these don't open at all, and the player ticks the box himself.</summary>
    private void Enter()
    {
        const string box = "m_toggleUserPrivacy";
        var isUnticked = InputSimulator.Find(box)?.Get<Toggle>() is { IsOn: false };
        if (!isUnticked || TapUnlessCovered(box)) TapUnlessCovered("m_btnStart");
    }

    private void MakeHero()
    {
        m_me.Tap("m_toggleFemale");
        m_me.Write("m_inputName", Name);
        m_me.Tap("m_btnCommit");
    }
}
