using Engine;
using Q9Game;

namespace Smoke;

/// <summary>Conditions that are checked after each action.</summary>
internal sealed partial class Monkey
{
    /// <summary>Maximum seconds of play with a stopped clock, and without reaching the home screen.</summary>
    private const float c_maxClockStop = 120, c_maxTimeAway = 1200;

    /// <summary>Warnings that are expected after connection faults and logouts.</summary>
    private static readonly string[] s_connectionWarnings = ["heat beat timeout", "Connect server disconnect", "auto give up Unfinish Level"];

    private float m_lastRunning, m_lastHome;
    private int m_world;

    private static bool IsAtHome => !IsFighting && GameClient.Instance.IsEntered && UISys.Mgr.GetWindow<GameMainUI>() is not null;

    private void WatchServer()
    {
        m_world = DataCenterSys.Instance.DirMgr.LoginWorldId;
        m_log.Allow(s_connectionWarnings);
        m_clock.HasConnectionFaults = m_plan.Conditions.HasFlag(Conditions.Trouble);
    }

    private void Check()
    {
        m_log.Check();
        m_windows.UnionWith(UISys.Mgr.GetAllWindowList().Select(static window => window.GetType()));
        if (Clock.TimeScale > 0)
            m_lastRunning = m_clock.Seconds;

        if (IsAtHome)
            m_lastHome = m_clock.Seconds;

        if (m_clock.Seconds > m_lastRunning + c_maxClockStop)
            throw new StuckException("the clock stands still");

        if (m_clock.Seconds > m_lastHome + c_maxTimeAway)
            throw new StuckException("no way leads home");
    }

    /// <summary>Closes all windows, and checks that pop-ups and the clock then go on.</summary>
    /// <returns>False if the hero isn't on the home screen, such as during a battle.</returns>
    private bool GoHome()
    {
        ServerEvents.ClearFaults();
        if (DataCenterSys.Instance.m_curPlayerData is null)
            LogInAgain();

        if (!IsAtHome)
            return false;

        LogAction("home");
        m_me.Until(static () => !IsAtHome || (CloseWindows() && !UnlockUIController.Instance.IsInProgress), "the pop-ups don't go on");
        m_me.Until(static () => !IsAtHome || (CloseWindows() && Clock.TimeScale > 0), "the clock stands still at home");
        Check();
        return IsAtHome;
    }

    /// <returns>True if no window was open.</returns>
    private static bool CloseWindows()
    {
        var top = UISys.Mgr.GetSortWindowList().LastOrDefault(static window => window.IsCreated && !window.IsFixedUI() && window is not MainLoginUI);
        top?.Close();
        return top is null;
    }

    private void LogInAgain()
    {
        LogAction("log in again");
        var center = DataCenterSys.Instance;
        m_me.Rest(1);
        center.AuthMgr.RequestAuth(StartupFlow.HeroName.ToLowerInvariant(), "");
        m_me.Until(() => center.AuthMgr.IsAuthSuccess && CloseWindows() && UISys.Mgr.GetWindow<WaitingUI>() is null, "the account doesn't log in again");
        center.DirMgr.SelectWorldId = m_world;
        center.StartLoginGame();
        m_me.Until(static () => IsAtHome || IsFighting, "the hero doesn't come back");
    }
}
