/*
 * Checks how GameApp passes the phases of the game on to its systems, and that GameLogicMain sets
 * up the real ones. The first tests use a GameApp of their own with Recorder systems, which write
 * their name and the phase into Calls and can fail or run an action on the way. The last test
 * works with the shared instance.
 */
using Q9Game;

namespace GameLogic.Tests.Frame;

public class GameAppTests : FrameTest
{
    private readonly GameApp m_app = new();

    [Fact]
    public void Each_phase_calls_all_systems_in_order_even_if_one_fails()
    {
        var (first, broken, last) = (new Recorder("first", Calls), new Recorder("broken", Calls) { IsBroken = true }, new Recorder("last", Calls));
        Assert.All([first, broken, last], sys => Assert.True(m_app.AddLogicSys(sys)));
        // A system whose OnInit returns false isn't added, so "never" must not appear in any
        // phase.
        Assert.False(m_app.AddLogicSys(new Recorder("never", Calls) { IsReady = false }));
        Action[] phases =
            [m_app.Start, m_app.Update, m_app.LateUpdate, m_app.FixedUpdate, m_app.RoleLogout, () => m_app.OnApplicationPause(true), m_app.Destroy];

        foreach (var phase in phases)
            phase();

        string[] names = ["start", "update", "late", "fixed", "logout", "pause True", "destroy"];
        // Goes phase by phase, with the three systems in the order they were added. The broken one
        // throws in each phase and is still called in the next.
        Assert.Equal(names.SelectMany(name => new[] { "first " + name, "broken " + name, "last " + name }), Calls);
    }

    [Fact]
    public void A_system_added_during_an_update_is_called_from_the_next_update_on()
    {
        var late = new Recorder("late", Calls);
        var first = new Recorder("first", Calls);
        first.OnCall = () =>
        {
            // Clears itself first, so that the second update doesn't add the system again.
            first.OnCall = null;
            m_app.AddLogicSys(late);
        };
        m_app.AddLogicSys(first);

        m_app.Update();
        m_app.Update();

        // The first update doesn't reach the system added during it, although it stands behind the
        // one that is running.
        Assert.Equal(["first update", "first update", "late update"], Calls);
    }

    [Fact]
    public void The_game_logic_starts_once_with_all_its_systems()
    {
        var logins = 0;
        GameEvent.AddListener(ILoginUI_Event.ShowMainLogin, () => logins++);

        Assert.True(GameLogicMain.Init());
        // A repeated call succeeds too and asks for the login window again, hence two logins.
        Assert.True(GameLogicMain.Init());

        Assert.Equal(2, logins);
        // These two systems can't be added any more, which the test takes as the sign that Init
        // has already done so.
        Assert.ThrowsAny<Exception>(() => GameApp.Instance.AddLogicSys(CameraFirstLateUpdate.Instance));
        Assert.ThrowsAny<Exception>(() => GameApp.Instance.AddLogicSys(GameClubDataMgr.Instance));
        GameLogicMain.Start();
        GameLogicMain.Update();
    }

    private sealed class Recorder(string name, List<string> calls) : ILogicSys
    {
        public bool IsReady { get; init; } = true;

        public bool IsBroken { get; init; }

        public Action? OnCall { get; set; }

        public bool OnInit() => IsReady;

        public void OnDestroy() => Record("destroy");

        public void OnStart() => Record("start");

        public void OnUpdate() => Record("update");

        public void OnLateUpdate() => Record("late");

        public void OnFixedUpdate() => Record("fixed");

        public void OnRoleLogout() => Record("logout");

        public void OnApplicationPause(bool pause) => Record("pause " + pause);

        private void Record(string phase)
        {
            // Writes the entry before it runs the action or throws, so a failing call is visible
            // in the list too.
            calls.Add($"{name} {phase}");
            OnCall?.Invoke();
            if (IsBroken)
                throw new InvalidOperationException();
        }
    }
}
