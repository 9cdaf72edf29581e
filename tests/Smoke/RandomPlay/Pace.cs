using System.Diagnostics;
using Engine;
using PracticeServer.World;
using Q9Game;

namespace Smoke;

/// <summary>
/// Runs the game and the server's clock in equal frames, as fast as the machine can. Time stands while the server or a battle's worker
/// is busy, so a slow machine plays the same game as a fast one.
/// </summary>
internal sealed class Pace
{
    private const float c_frame = 1 / 30f;

    /// <summary>Seconds of the game, and of the machine, that must both pass before something counts as stuck.</summary>
    private const float c_patience = 40, c_realPatience = 15;

    /// <summary>Seconds of a busy machine in which the server has done anything.</summary>
    private const double c_longestWork = 60;

    private static readonly long s_morning = new DateTimeOffset(new DateTime(2030, 1, 7, 9, 0, 0, DateTimeKind.Local)).ToUnixTimeSeconds();

    private int m_frames;
    private bool m_hasGivenUp;

    /// <summary>Every run begins on the same morning.</summary>
    public Pace() => ServerClock.Source = () => s_morning + (long)Seconds;

    public float Seconds => m_frames * c_frame;

    /// <summary>Seconds of the machine after which an answer counts as lost.</summary>
    public double LongestAnswer { get; set; } = c_longestWork;

    private static bool IsAnswerDue => GameClient.Instance.Status == GameClientStatus.StatusLogin
        || (GameClient.Instance.IsEntered && (GameClient.Instance.IsAwaitingReply || BattleSys.Instance.m_levelMgr.Status == LevelStatus.StatusWaitFinLevel));

    /// <summary>Runs frames that take no time.</summary>
    public static void StandWhile(Func<bool> isBusy, double longest = c_longestWork)
    {
        for (var watch = Stopwatch.StartNew(); isBusy() && watch.Elapsed.TotalSeconds < longest;) Listen();
    }

    /// <summary>From now on the game's real time is this one's too.</summary>
    public void TakeOver()
    {
        var start = Math.Ceiling(Clock.RealTime);
        Clock.RealTimeSource = () => start + Seconds;
        OwnServer.Running!.Game.Pass(0);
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
        AwaitServer();
        SpinWait.SpinUntil(static () => !BattleCoreSys.Instance.IsFrameInWork);

        // A relay deals out its frames by the machine's clock.
        if (BattleSys.Instance.RelayMgr.IsInRelayBattle) Thread.Sleep(TimeSpan.FromSeconds(c_frame));
        m_frames++;
        EngineLoop.Step(c_frame);
    }

    private void AwaitServer()
    {
        StandWhile(static () => HttpConnection.Instance.OpenCount > 0 || GameClient.Instance.Status == GameClientStatus.StatusReconnect);
        m_hasGivenUp &= IsAnswerDue;
        if (m_hasGivenUp || !IsAnswerDue) return;
        StandWhile(static () => IsAnswerDue, LongestAnswer);
        m_hasGivenUp = IsAnswerDue;

        // The pushes that follow a reply are on their way once the server takes the next turn.
        OwnServer.Running!.Game.Do(static () => { });
        Listen();
    }

    private static void Listen()
    {
        Thread.Sleep(1);
        EngineLoop.Step(0);
    }
}
