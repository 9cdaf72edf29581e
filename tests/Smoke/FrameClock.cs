using System.Diagnostics;
using Engine;
using Q9Game;

namespace Smoke;

/// <summary>
/// Runs the game and the server's clock in equal frames, as fast as possible. Time stops while the server or a battle's worker thread
/// is busy, and while messages between them are pending, so that results don't depend on the machine's speed.
/// </summary>
internal sealed class FrameClock : TimeProvider
{
    /// <summary>Slightly longer than a frame of a battle, so that each frame runs one of those despite rounding.</summary>
    private const float c_frame = 0.034f;

    /// <summary>Timeout in real seconds for the server and for background work. A web request gives up earlier.</summary>
    private const double c_workTimeout = 90;

    /// <summary>Real seconds after which a reply counts as lost, if the connection has faults.</summary>
    private const double c_replyTimeout = 0.2;

    private readonly PriorityQueue<Action, float> m_timers = new();
    private int m_frames;
    private bool m_isReplyLost, m_isStuck;

    public float Seconds => m_frames * c_frame;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    /// <summary>Replies may get lost, so waits for them are short.</summary>
    public bool HasConnectionFaults { get; set; }

    /// <summary>The work that the next frame has to wait for; null if there is none.</summary>
    private static string? RunningWork =>
        LocalPracticeServer.ServerTask is { IsCompleted: false } ? "the server's start"
        : BackgroundWork.IsRunning ? "a web request, a file or other background work"
        : BattleCoreSys.Instance.IsFrameInWork ? "a battle's frame"
        : null;

    private static bool IsReplyDue => GameClient.Instance.Status == GameClientStatus.StatusLogin
        || (GameClient.Instance.IsEntered && (GameClient.Instance.IsAwaitingReply || BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusWaitFinLevel));

    /// <summary>Replaces the game's real time by this clock, as soon as the game is open.</summary>
    public void ReplaceGameTime() => Clock.RealTimeSource = () => Seconds;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    /// <summary>Each run starts at the same date and time.</summary>
    public override DateTimeOffset GetUtcNow() => ManualClock.Start.AddSeconds(Seconds);

    public override long GetTimestamp() => GetUtcNow().Ticks;

    /// <summary>Creates a timer that fires once, between two frames, and can't be changed.</summary>
    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        lock (m_timers)
            m_timers.Enqueue(() => callback(state), Seconds + (float)dueTime.TotalSeconds);

        return base.CreateTimer(callback, state, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
    }

    public void RunFrame()
    {
        // Throws only once, so that the last screenshot can still be taken.
        if (!m_isStuck && !SpinWait.SpinUntil(static () => RunningWork is null, TimeSpan.FromSeconds(c_workTimeout)) && RunningWork is { } work)
        {
            m_isStuck = true;
            throw new StuckException($"{work} doesn't end");
        }

        if (HasConnectionFaults)
            WaitForReply();
        else
            DeliverMessages();

        // The relay sends its frames in real time.
        if (BattleSys.Instance.RelayMgr.IsInRelayBattle)
            Thread.Sleep(TimeSpan.FromSeconds(c_frame));

        m_frames++;
        RunDueTimers();
        EngineLoop.Step(c_frame);
    }

    /// <summary>Waits for a pending reply for a short time, since it may be lost.</summary>
    private void WaitForReply()
    {
        RunZeroFramesWhile(static () => GameClient.Instance.Status == GameClientStatus.StatusReconnect, c_workTimeout);
        m_isReplyLost &= IsReplyDue;
        if (m_isReplyLost || !IsReplyDue)
            return;

        RunZeroFramesWhile(static () => IsReplyDue, c_replyTimeout);
        m_isReplyLost = IsReplyDue;
    }

    /// <summary>Runs frames of zero seconds while the condition holds.</summary>
    private static void RunZeroFramesWhile(Func<bool> isBusy, double longest)
    {
        for (var watch = Stopwatch.StartNew(); isBusy() && watch.Elapsed.TotalSeconds < longest; EngineLoop.Step(0))
            Thread.Sleep(1);
    }

    /// <summary>Waits until all messages in both directions are delivered.</summary>
    private static void DeliverMessages()
    {
        for (var watch = Stopwatch.StartNew(); !AreMessagesDelivered() && watch.Elapsed.TotalSeconds < c_workTimeout;)
            Thread.Yield();
    }

    private static bool AreMessagesDelivered()
    {
        if (!GameClientFactoryImp.HasInstance || GameClientFactoryImp.Instance.Clients is not [var client])
            return true;

        client.LateUpdate();
        client.Update();
        if (client.ClientState != GameClientConnState.StatusConnected)
            return true;

        var isEmpty = false;
        var server = LocalPracticeServer.Running!.Game;
        server.RunLocked(() => isEmpty = server.Players is [{ Connection: var other }] && other.IsIdle(client.SentCount, client.ReceivedCount));
        return isEmpty;
    }

    private void RunDueTimers()
    {
        while (DequeueDueTimer() is { } alarm)
            alarm();
    }

    private Action? DequeueDueTimer()
    {
        lock (m_timers)
            return m_timers.TryPeek(out _, out var due) && due <= Seconds ? m_timers.Dequeue() : null;
    }
}
