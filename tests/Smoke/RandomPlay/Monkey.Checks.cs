using Engine;
using Q9Game;

namespace Smoke;

/// <summary>What must hold whatever it does.</summary>
internal sealed partial class Monkey
{
    /// <summary>Seconds of play.</summary>
    private const float c_longestStill = 120, c_longestAway = 1200;

    /// <summary>What the game rightly says of a bad line, and of one that a logout has cut.</summary>
    private static readonly string[] s_ofTheLine = ["heat beat timeout", "Connect server disconnect"];

    private float m_lastRunning, m_lastHome;
    private int m_world;
    private Exception? m_serverFault;

    private static bool IsAtHome => !IsFighting && GameClient.Instance.IsEntered && UISys.Mgr.GetWindow<GameMainUI>() is not null;

    private void WatchServer()
    {
        m_world = DataCenterSys.Instance.DirMgr.LoginWorldId;
        LocalPracticeServer.Running!.Game.Failed += fault => m_serverFault ??= fault;
        m_log.Allow(s_ofTheLine);
        m_pace.HasBadLine = m_plan.Mood.HasFlag(Mood.Trouble);
    }

    private void Check()
    {
        m_log.Check();
        if (m_serverFault is not null) throw new StuckException($"the server has failed: {m_serverFault}");
        m_windows.UnionWith(UISys.Mgr.GetAllWindowList().Select(static window => window.GetType()));
        if (Clock.TimeScale > 0) m_lastRunning = m_pace.Seconds;
        if (IsAtHome) m_lastHome = m_pace.Seconds;
        if (m_pace.Seconds > m_lastRunning + c_longestStill) throw new StuckException("the clock stands still");
        if (m_pace.Seconds > m_lastHome + c_longestAway) throw new StuckException("no way leads home");
    }

    /// <summary>With all windows closed nothing may hold the pop-ups or the clock any more.</summary>
    /// <returns>False when the hero isn't at home; a battle is left as a player would leave it.</returns>
    private bool GoHome()
    {
        Fate.Calm();
        if (DataCenterSys.Instance.m_curPlayerData is null) LogInAgain();
        if (!IsAtHome) return false;
        Did("home");
        m_pace.Until(static () => !IsAtHome || (CloseWindows() && !UnlockUIController.Instance.IsInProgress), "the pop-ups don't go on");
        m_pace.Until(static () => !IsAtHome || (CloseWindows() && Clock.TimeScale > 0), "the clock stands still at home");
        Check();
        return IsAtHome;
    }

    /// <returns>True when there was none.</returns>
    private static bool CloseWindows()
    {
        var top = UISys.Mgr.GetSortWindowList().LastOrDefault(static window => window.IsCreated && !window.IsFixedUI() && window is not MainLoginUI);
        top?.Close();
        return top is null;
    }

    private void LogInAgain()
    {
        Did("log in again");
        var center = DataCenterSys.Instance;
        m_pace.Pass(1);
        center.AuthMgr.RequestAuth(Road.HeroName.ToLowerInvariant(), "");
        m_pace.Until(() => center.AuthMgr.IsAuthSuccess && CloseWindows() && UISys.Mgr.GetWindow<WaitingUI>() is null, "the account doesn't log in again");
        center.DirMgr.SelectWorldId = m_world;
        center.StartLoginGame();
        m_pace.Until(static () => IsAtHome || IsFighting, "the hero doesn't come back");
    }
}
