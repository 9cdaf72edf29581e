using System.Diagnostics;
using Engine;
using PracticeServer;
using Q9Game;

namespace Smoke;

/// <summary>
/// Runs the game and the server's clock in equal frames, as fast as the machine can. Time stands while the server or a battle's worker
/// is busy, and while anything is under way between them, so a slow machine plays the same game as a fast one.
/// </summary>
internal sealed class Pace : TimeProvider
{
    /// <summary>A little longer than a battle's frame, so that each runs one of those whatever is rounded.</summary>
    private const float c_frame = 0.034f;

    /// <summary>Game time at which play begins. The startup always takes less.</summary>
    private const float c_start = 1000;

    /// <summary>Seconds of the game, and of the machine, that must both pass before something counts as stuck.</summary>
    private const float c_patience = 40, c_realPatience = 15;

    /// <summary>Seconds of a busy machine in which the server has done anything.</summary>
    private const double c_longestWork = 60;

    /// <summary>Seconds of the machine after which an answer counts as lost on a bad line.</summary>
    private const double c_longestAnswer = 0.2;

    private static readonly DateTimeOffset s_morning = new DateTimeOffset(new DateTime(2030, 1, 7, 9, 0, 0, DateTimeKind.Local)).ToUniversalTime();

    private readonly PriorityQueue<Action, float> m_alarms = new();
    private int m_frames;
    private bool m_hasGivenUp;

    public float Seconds => m_frames * c_frame;

    /// <summary>Answers get lost, so none is waited for long.</summary>
    public bool HasBadLine { get; set; }

    private static bool IsAnswerDue => GameClient.Instance.Status == GameClientStatus.StatusLogin
        || (GameClient.Instance.IsEntered && (GameClient.Instance.IsAwaitingReply || BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusWaitFinLevel));

    /// <summary>From now on the game's real time is this one's too.</summary>
    public void TakeOver()
    {
        EngineLoop.Step(c_start - Clock.Time);
        Clock.RealTimeSource = () => c_start + Seconds;
        LocalPracticeServer.Running!.Game.Advance(0);
    }

    /// <summary>Every run begins on the same morning.</summary>
    public override DateTimeOffset GetUtcNow() => s_morning.AddSeconds(Seconds);

    /// <summary>Calls back once, between two frames. The timer can't be changed.</summary>
    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        lock (m_alarms) m_alarms.Enqueue(() => callback(state), Seconds + (float)dueTime.TotalSeconds);
        return base.CreateTimer(callback, state, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
    }

    public void Pass(float seconds)
    {
        var end = Seconds + seconds;
        do Frame();
        while (Seconds < end);
    }

    public void Until(Func<bool> isSo, string trouble)
    {
        var (end, watch) = (Seconds + c_patience, Stopwatch.StartNew());
        for (; !isSo(); Pass(0.2f))
        {
            if (Seconds < end) continue;
            if (watch.Elapsed.TotalSeconds > c_realPatience) throw new StuckException(trouble);
            Thread.Sleep(100);
        }
    }

    public void Frame()
    {
        SpinWait.SpinUntil(static () => !BackgroundWork.IsRunning && !BattleCoreSys.Instance.IsFrameInWork, TimeSpan.FromSeconds(c_longestWork));
        if (HasBadLine) AwaitAnswer();
        else EmptyLine();

        // A relay deals out its frames by the machine's clock.
        if (BattleSys.Instance.RelayMgr.IsInRelayBattle) Thread.Sleep(TimeSpan.FromSeconds(c_frame));
        m_frames++;
        RingAlarms();
        EngineLoop.Step(c_frame);
    }

    /// <summary>It may have got lost.</summary>
    private void AwaitAnswer()
    {
        StandWhile(static () => GameClient.Instance.Status == GameClientStatus.StatusReconnect, c_longestWork);
        m_hasGivenUp &= IsAnswerDue;
        if (m_hasGivenUp || !IsAnswerDue) return;
        StandWhile(static () => IsAnswerDue, c_longestAnswer);
        m_hasGivenUp = IsAnswerDue;
    }

    /// <summary>Runs frames that take no time.</summary>
    private static void StandWhile(Func<bool> isBusy, double longest)
    {
        for (var watch = Stopwatch.StartNew(); isBusy() && watch.Elapsed.TotalSeconds < longest; EngineLoop.Step(0)) Thread.Sleep(1);
    }

    /// <summary>Hands over all that either end has said.</summary>
    private static void EmptyLine()
    {
        for (var watch = Stopwatch.StartNew(); !IsLineEmpty() && watch.Elapsed.TotalSeconds < c_longestWork;) Thread.Yield();
    }

    private static bool IsLineEmpty()
    {
        if (GameClientFactoryImp.Instance.Clients is not [var line]) return true;
        line.LateUpdate();
        line.Update();
        if (line.ClientState != GameClientConnState.StatusConnected) return true;
        var isEmpty = false;
        var server = LocalPracticeServer.Running!.Game;
        server.RunLocked(() => isEmpty = server.Players is [{ Connection: var other }] && other.IsIdle(line.SentCount, line.ReceivedCount));
        return isEmpty;
    }

    private void RingAlarms()
    {
        while (NextAlarm() is { } alarm) alarm();
    }

    private Action? NextAlarm()
    {
        lock (m_alarms) return m_alarms.TryPeek(out _, out var due) && due <= Seconds ? m_alarms.Dequeue() : null;
    }
}
