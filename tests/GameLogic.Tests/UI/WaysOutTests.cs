/*
 * Opens windows through the pop-up queue, takes a way out of each and checks that nothing still
 * holds the game. Leave opens a window, notes its buttons, takes the way and lists what is then
 * seen over home; CheckLetGo closes the rest and looks at the battle clock, the queue, touches and
 * logged errors. Faults gather in m_faults and are asserted at the end, so that one run reports on
 * all windows.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Every window, opened by a step of the pop-up queue, goes by each way out. Then the clock runs, the queue goes on and home takes touches.</summary>
public class WaysOutTests : SampleTest
{
    /// <summary>
    /// How many windows are closed together in one go. Twice as many, 12, is what CheckLetGo closes
    /// before it gives up.
    /// </summary>
    private const int c_mostWindows = 6;

    /// <summary>They are still there after Escape.</summary>
    private static readonly Type[] s_staying =
    [
        // They ask first, or pause.
        typeof(MainLoginUI), typeof(InputRoleNameUI), typeof(PlotUI), typeof(BattleMainUI), typeof(BattleMainSpecialUI),
        typeof(QuickNewLevelUpRandomSkillUI), typeof(JieMiUI), typeof(TowerUI),

        // They wait: for the server, or for the end of their show.
        typeof(LoadingUI), typeof(LevelTransitionUI), typeof(AsyncWaitingUI), typeof(WaitOtherUI), typeof(EquipXiLianUI), typeof(BattleResultUI),
        typeof(BattleTurnTableUI),

        // They need a choice.
        typeof(Tip_NetDisconn), typeof(ReliveUIPvp), typeof(NewLevelUpRandomSkillUI), typeof(EndlessStartSkillUI), typeof(WorldBossLearnSkillUI),
        typeof(XDXDBuySkillShopUI), typeof(HellLevelLearnSkillUI),
    ];

    private static readonly string[] s_waysOut = ["m_btnClose", "m_btnBack", "m_btnCloseScreen", "ModalSprite"];

    private readonly Step m_step = new();
    private readonly SampleGame m_game;
    private readonly List<string> m_faults = [];

    /// <summary>Of the last window, by name.</summary>
    private HashSet<string> m_buttons = [];

    public WaysOutTests()
    {
        m_game = Begin();
        // Of the game's own steps only the delayed windows stay, so that no other pop-up comes
        // between; m_step goes ahead of them.
        Queue.Steps.RemoveAll(static step => step is not DelayedWindowsProgress);
        Queue.Steps.Insert(0, m_step);
    }

    private static UIWindow? WindowOverHome => Array.FindLast(Mgr.GetSortWindowList(), static window => window is not GameMainUI);

    private static UnlockUIController Queue => UnlockUIController.Instance;

    [Fact]
    public void Escape_and_the_backdrop_do_what_the_close_button_does_and_a_jump_lets_go_too()
    {
        Mgr.ShowWindow<GameMainUI>();
        foreach (var type in Windows)
        {
            var byEscape = Leave(type, "Escape", PressEscape);
            // A window still seen after Escape must be in s_staying, and one that is gone must
            // not. Null, where Escape couldn't be pressed, counts as gone.
            if (byEscape?.Contains(type.Name) == true != s_staying.Contains(type)) m_faults.Add($"{type.Name}: Escape leaves [{byEscape}]");
            // The names come from the run by Escape just above, which has filled m_buttons.
            foreach (var node in s_waysOut.Where(m_buttons.Contains).ToArray())
            {
                var byTap = Leave(type, node, window => Press(window, node));
                // Where Escape brings up the pause window, a button may lead elsewhere, so the two
                // aren't compared.
                var isPause = byEscape?.Contains(nameof(PauseUI)) == true;
                if (byTap is not null && byEscape is not null && byTap != byEscape && !isPause)
                    m_faults.Add($"{type.Name}: {node} leaves [{byTap}], Escape [{byEscape}]");
            }

            // What a jump leaves isn't compared with anything; only the checks within Leave count.
            Leave(type, "a jump", Jump);
        }

        Assert.True(m_faults.Count == 0, string.Join('\n', m_faults));
    }

    /// <summary>Most windows ask nothing with the samples' data, so that closing them outright would look the same.</summary>
    [Fact]
    public void The_backdrop_presses_the_close_button()
    {
        var window = Mgr.ShowWindow<JiangHuShopUI>()!;
        // The handler hangs on the close button itself, so a backdrop that closed the window
        // directly would leave Calls empty.
        window.transform.FindActive("m_btnClose")!.Get<Button>()!.Clicked.Add(Call("pressed"));

        Assert.True(Press(window, "ModalSprite"));

        Assert.Equal(["pressed"], Calls);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_touch_beside_a_choice_closes_it_where_its_opener_says_so(bool closesBeside)
    {
        PropSelectUI.Open(0, [], static _ => { }, closesBeside: closesBeside);
        m_game.AwaitTouch();

        Press(Mgr.GetWindow<PropSelectUI>()!, "ModalSprite");

        Assert.Equal(closesBeside, Mgr.GetWindow<PropSelectUI>() is null);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_start_of_a_battle_and_a_logout_leave_no_window_behind(bool isLogout)
    {
        foreach (var some in Windows.Chunk(c_mostWindows))
        {
            Mgr.ShowWindow<GameMainUI>();
            // Only the first window goes through the queue, so its step is under way when all are
            // closed. The others open directly.
            Open(some[0]);
            foreach (var type in some[1..]) WindowSamples.Open(type);
            m_game.AwaitTouch();
            var way = $"closing {string.Join(' ', some.Select(static type => type.Name))}";

            Mgr.CloseAllWindow(isLogout);

            // Banners and the waiting window may stay. At the start of a battle so may windows
            // whose IsCanClear is false, but a logout must close these too.
            var left = Mgr.GetAllWindowList().Where(window => window is { IsBanner: false } and not WaitingUI && (isLogout || window.IsCanClear()));
            m_faults.AddRange(left.Select(window => $"{way} leaves {window}"));
            Mgr.ShowWindow<GameMainUI>();
            CheckLetGo(way);
        }

        Assert.True(m_faults.Count == 0, string.Join('\n', m_faults));
    }

    [Fact]
    public void A_reward_whose_show_a_battle_cuts_short_is_shown_at_home()
    {
        Mgr.ShowWindow<GameMainUI>();
        var window = Mgr.ShowWindow<CommonRuleUI>()!;
        // The show is asked for while the windows are being closed for a battle, so it must be
        // held back until home is there and the queue is checked.
        window.RunOnClose(() => DelayedWindowsProgress.ShowOrDelay(Call("shown")));

        Mgr.CloseAllWindow(false);
        Assert.Empty(Calls);
        Mgr.ShowWindow<GameMainUI>();
        Queue.Check();
        Queue.Check();

        Assert.Equal(["shown"], Calls);
    }

    /// <summary>
    /// Decides what Leave lists; hidden windows and banners would blur the comparison of two ways.
    /// </summary>
    private static bool IsSeenOverHome(UIWindow window) => window is { Visible: true, IsBanner: false } and not GameMainUI;

    /// <summary>A tip lies over it, which must not take the key.</summary>
    private static bool PressEscape(UIWindow window)
    {
        // Escape goes to the top window, so a window that isn't on top can't be left this way.
        // Leave then returns null.
        if (window.IsBanner || Mgr.GetSeenTopWindow() != window) return false;
        Mgr.ShowTipMsg("tip");
        LoginSys.Instance.BackBtnOnClick();
        return true;
    }

    private static List<Button> ButtonsOf(UIWindow window) => window.gameObject.GetAllInChildren<Button>();

    /// <summary>
    /// Raises the click without a hit test, so even a covered button is pressed. False if the
    /// window has no button of that name.
    /// </summary>
    private static bool Press(UIWindow window, string node)
    {
        if (ButtonsOf(window).Find(button => button.SceneObject.Name == node) is not { } found) return false;
        found.Clicked.Raise();
        return true;
    }

    private static bool Jump(UIWindow window)
    {
        GameMainUIController.GoToPage(GameMainButton.BtnChallenge);
        return true;
    }

    /// <summary>
    /// Due must be set before Check, which lets the queue start m_step and so open the window. Null
    /// if no such window is up afterwards.
    /// </summary>
    private UIWindow? Open(Type type)
    {
        m_step.Due = type;
        Queue.Check();
        m_game.AwaitTouch();
        return Mgr.GetUIWindowByType(type.Name);
    }

    /// <returns>The windows that the player then has before him; null when the window has no such way.</returns>
    private string? Leave(Type type, string way, Func<UIWindow, bool> take)
    {
        var window = Open(type)!;
        // Read before the way is taken, since the window may be gone after it.
        m_buttons = ButtonsOf(window).Select(static button => button.SceneObject.Name).ToHashSet();
        var left = take(window) ? string.Join(' ', Mgr.GetSortWindowList().Where(IsSeenOverHome)) : null;
        CheckLetGo($"{type.Name} by {way}");
        return left;
    }

    /// <summary>What has stayed or has followed is closed first, and then what was owed.</summary>
    private void CheckLetGo(string way)
    {
        GameMainUI home;
        // Shared by all rounds, so that windows which keep opening one another can't hold the loop
        // for ever.
        var left = c_mostWindows * 2;
        do
        {
            for (; left > 0 && WindowOverHome is { } window; left--) window.Close();
            home = Mgr.ShowWindow<GameMainUI>()!;
            Frame();
            m_game.AwaitTouch();
        }
        while (left > 0 && WindowOverHome is not null);

        if (BattleSys.Instance.IsPause) m_faults.Add($"{way}: the clock stands");
        if (Queue.IsInProgress) m_faults.Add($"{way}: the queue stands");
        // Whatever still lies over home, even unseen, would catch this touch instead of a node of
        // home.
        var touched = HitTest.Find(new(Screen.Width / 2f, 20), out _);
        if (touched?.Transform.IsChildOf(home.transform) != true) m_faults.Add($"{way}: home takes no touch");
        m_faults.AddRange(Errors.Select(error => $"{way}: {error}"));
        // Cleared so that an error is charged only to the way on which it was logged.
        Errors.Clear();
    }

    /// <summary>Never ends by itself.</summary>
    private sealed class Step : UnlockProgress
    {
        public Type? Due { get; set; }

        /// <summary>
        /// Takes Due and empties it before opening, so that a later start without a new Due opens
        /// nothing.
        /// </summary>
        public override void StartProgress()
        {
            (var type, Due) = (Due, null);
            if (type is not null) WindowSamples.Open(type);
        }
    }
}
