namespace PracticeServer;

/// <summary>A game server's clock: the time of its source, usually the machine, plus what testers have added. Its day begins at midnight.</summary>
public sealed class ServerClock(TimeProvider source) : TimeProvider
{
    public const uint DaySeconds = 86400;

    private static readonly ServerClock s_machine = new(System);

    /// <summary>The clock of the server that runs on this thread; the machine's where none does.</summary>
    public static ServerClock Current => GameServer.Current?.Clock ?? s_machine;

    /// <summary>Seconds by which this clock is ahead of its source.</summary>
    public long Ahead { get; set; }

    /// <summary>The time in UTC seconds.</summary>
    public uint Now => (uint)GetUtcNow().ToUnixTimeSeconds();

    public override TimeZoneInfo LocalTimeZone => source.LocalTimeZone;

    public override DateTimeOffset GetUtcNow() => source.GetUtcNow().AddSeconds(Ahead);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        source.CreateTimer(callback, state, dueTime, period);
}
