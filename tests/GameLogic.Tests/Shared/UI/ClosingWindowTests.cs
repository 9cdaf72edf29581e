using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Closes every window in each possible way. Afterwards neither the clock, the pop-up queue nor the home screen may be blocked.</summary>
public class ClosingWindowTests : SampleTest
{
    private const int c_mostWindows = 6;

    /// <summary>Windows that stay open after Escape.</summary>
    private static readonly Type[] s_stayingOpen =
    [
        // They ask first, or open the pause window.
        typeof(MainLoginUI), typeof(InputRoleNameUI), typeof(PlotUI), typeof(BattleMainUI), typeof(BattleMainSpecialUI),
        typeof(QuickNewLevelUpRandomSkillUI), typeof(JieMiUI), typeof(TowerUI),

        // They wait for the server, or for the end of their animation.
        typeof(LoadingUI), typeof(LevelTransitionUI), typeof(AsyncWaitingUI), typeof(WaitOtherUI), typeof(BattleResultUI),
        typeof(BattleTurnTableUI), typeof(ZaiXianQiQianTipUI),

        // They need a choice.
        typeof(Tip_NetDisconn), typeof(ReliveUI), typeof(ReliveUIPvp), typeof(NewLevelUpRandomSkillUI), typeof(EndlessStartSkillUI),
        typeof(WorldBossLearnSkillUI), typeof(XDXDBuySkillShopUI), typeof(HellLevelLearnSkillUI),
    ];

    private static readonly string[] s_closeButtons = ["m_btnClose", "m_btnBack", "m_btnCloseScreen", "ModalSprite"];

    private readonly Step m_step = new();
    private readonly SampleGame m_game;
    private readonly List<string> m_faults = [];

    /// <summary>Names of the last window's buttons.</summary>
    private HashSet<string> m_buttons = [];

    public ClosingWindowTests()
    {
        m_game = StartGame();
        Queue.Steps.Clear();
        Queue.Steps.Add(m_step);

        // The home screen opens an offer by itself, the first time that it is shown after the offer's data has arrived.
        m_game.Settle();
        m_game.Session.Until(static () => Mgr.GetWindow<LoadingUI>() is null, "the home screen");
        SampleGame.CloseAllWindows();
        CheckNothingBlocked("the start");
    }

    private static UIWindow? WindowOverHome => Array.FindLast(Mgr.GetSortWindowList(), static window => window is not GameMainUI);

    private static UnlockUIController Queue => UnlockUIController.Instance;

    [Fact]
    public void Escape_backdrop_and_close_button_do_the_same_and_nothing_stays_blocked()
    {
        Mgr.ShowWindow<GameMainUI>();
        foreach (var type in Windows)
        {
            var byEscape = CloseBy(type, "Escape", PressEscape);
            if (byEscape?.Contains(type.Name) == true != s_stayingOpen.Contains(type))
                m_faults.Add($"{type.Name}: Escape leaves [{byEscape}]");

            foreach (var node in s_closeButtons.Where(m_buttons.Contains).ToArray())
            {
                var byTap = CloseBy(type, node, window => ClickButton(window, node));
                var isPause = byEscape?.Contains(nameof(PauseUI)) == true;

                // Only its buttons turn down attributes that are paid for, and wait for the server.
                var isChoice = type == typeof(EquipXiLianUI) && node == "m_btnClose";
                if (byTap is not null && byEscape is not null && byTap != byEscape && !isPause && !isChoice)
                    m_faults.Add($"{type.Name}: {node} leaves [{byTap}], Escape [{byEscape}]");
            }
        }

        Assert.True(m_faults.Count == 0, string.Join('\n', m_faults));
    }

    /// <summary>The sample data rarely leads to a question, so the other test can't tell a click from closing the window directly.</summary>
    [Fact]
    public void The_backdrop_clicks_the_close_button()
    {
        var window = Mgr.ShowWindow<JiangHuShopUI>()!;
        window.transform.FindActive("m_btnClose")!.Get<Button>()!.Clicked.Add(Call("pressed"));

        Assert.True(ClickButton(window, "ModalSprite"));

        Assert.Equal(["pressed"], Calls);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_click_beside_a_choice_closes_it_only_if_allowed(bool closesBeside)
    {
        PropSelectUI.Open(0, [], static _ => { }, closesBeside: closesBeside);
        m_game.WaitUntilTouchable();

        ClickButton(Mgr.GetWindow<PropSelectUI>()!, "ModalSprite");

        Assert.Equal(closesBeside, Mgr.GetWindow<PropSelectUI>() is null);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Starting_a_battle_and_logging_out_close_all_windows(bool isLogout)
    {
        foreach (var some in Windows.Chunk(c_mostWindows))
        {
            Mgr.ShowWindow<GameMainUI>();
            OpenByQueue(some[0]);
            foreach (var type in some[1..])
                WindowSamples.Open(type);

            m_game.WaitUntilTouchable();
            var way = $"closing {string.Join(' ', some.Select(static type => type.Name))}";

            Mgr.CloseAllWindow(isLogout);

            var left = Mgr.GetAllWindowList().Where(window => window is { IsBanner: false } and not WaitingUI && (isLogout || window.IsCanClear()));
            m_faults.AddRange(left.Select(window => $"{way} leaves {window}"));
            Mgr.ShowWindow<GameMainUI>();
            CheckNothingBlocked(way);
        }

        Assert.True(m_faults.Count == 0, string.Join('\n', m_faults));
    }

    private static bool IsSeenOverHome(UIWindow window) => window is { Visible: true, IsBanner: false } and not GameMainUI;

    /// <summary>Presses Escape while a tip is shown over the window, which must not react to the key.</summary>
    private static bool PressEscape(UIWindow window)
    {
        if (window.IsBanner || Mgr.GetSeenTopWindow() != window)
            return false;

        Mgr.ShowTipMsg("tip");
        LoginSys.Instance.BackBtnOnClick();
        return true;
    }

    private static List<Button> ButtonsOf(UIWindow window) => window.gameObject.GetAllInChildren<Button>();

    private static bool ClickButton(UIWindow window, string node)
    {
        if (ButtonsOf(window).Find(button => button.SceneObject.Name == node) is not { } found)
            return false;

        found.Clicked.Raise();
        return true;
    }

    private UIWindow? OpenByQueue(Type type)
    {
        m_step.Due = type;
        Queue.Check();
        m_game.WaitUntilTouchable();
        return Mgr.GetUIWindowByType(type.Name);
    }

    /// <summary>Opens the window and closes it in the given way. Returns the windows that are open then, or null if that way doesn't exist.</summary>
    private string? CloseBy(Type type, string way, Func<UIWindow, bool> take)
    {
        var window = OpenByQueue(type)!;
        m_buttons = ButtonsOf(window).Select(static button => button.SceneObject.Name).ToHashSet();
        var left = take(window) ? string.Join(' ', Mgr.GetSortWindowList().Where(IsSeenOverHome)) : null;
        CheckNothingBlocked($"{type.Name} by {way}");
        return left;
    }

    /// <summary>Closes all remaining and following windows, and checks that nothing is blocked.</summary>
    private void CheckNothingBlocked(string way)
    {
        GameMainUI home;
        var left = c_mostWindows * 2;
        do
        {
            for (; left > 0 && WindowOverHome is { } window; left--)
                window.Close();

            home = Mgr.ShowWindow<GameMainUI>()!;
            Frame();
            m_game.WaitUntilTouchable();
        }
        while (left > 0 && WindowOverHome is not null);

        if (BattleSys.Instance.IsPause)
            m_faults.Add($"{way}: the clock stands");

        if (Queue.IsInProgress)
            m_faults.Add($"{way}: the queue stands");

        var touched = HitTest.Find(new(Screen.Width / 2f, 20), out _);
        if (touched?.Transform.IsChildOf(home.transform) != true)
            m_faults.Add($"{way}: home takes no touch");

        m_faults.AddRange(Errors.Select(error => $"{way}: {error}"));
        Errors.Clear();
    }

    /// <summary>Step of the pop-up queue that opens a window.</summary>
    private sealed class Step : UnlockProgress
    {
        public Type? Due { get; set; }

        public override void StartProgress()
        {
            var type = Due;
            Due = null;
            if (type is not null)
                WindowSamples.Open(type);
        }
    }
}
