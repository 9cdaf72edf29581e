using net;

namespace PracticeServer;

/// <summary>The server's time and time zone: those of the machine, unless a test changes them. Its day begins at midnight.</summary>
public static class ServerClock
{
    public const uint DaySeconds = 86400;

    private static long s_ahead;

    public static TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Local;

    /// <summary>The machine's clock in UTC seconds.</summary>
    public static readonly Func<long> Machine = static () => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    /// <summary>The clock in use, in UTC seconds. Setting it resets what <see cref="Advance"/> has added.</summary>
    public static Func<long> Source
    {
        get;
        set => (field, s_ahead) = (value, 0);
    } = Machine;

    /// <summary>Delays the server's own timed actions. Tests replace it with a simulated clock.</summary>
    public static Func<TimeSpan, Task> Delay { get; set; } = Task.Delay;

    public static uint Now => (uint)(Source() + s_ahead);

    public static void PushTime(this Player player) => player.Push<CSNotifySvrTime>(static push =>
        (push.SvrTime, push.tz_minuteswest) = (Now, (int)Zone.GetUtcOffset(DateTimeOffset.FromUnixTimeSeconds(Now)).TotalSeconds));

    /// <summary>Moves the clock forward at once. Each client is sent the new time, and a new day with its next request.</summary>
    public static void Advance(this GameServer server, long seconds) => server.RunLocked(() =>
    {
        s_ahead += seconds;
        foreach (var player in server.Players) player.PushTime();
    });
}
