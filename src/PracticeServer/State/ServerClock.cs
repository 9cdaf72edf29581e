namespace PracticeServer;

/// <summary>A game server's clock: the time of its source, usually the machine, plus what testers have added. Its day begins at midnight.</summary>
/// <param name="source">Null for <see cref="Machine"/>.</param>
public sealed class ServerClock(TimeProvider? source = null) : TimeProvider
{
    public const uint DaySeconds = 24 * HourSeconds, HourSeconds = 3600;

    private readonly TimeProvider m_source = source ?? Machine;

    /// <summary>The machine's clock. Tests replace it, so that they don't depend on the day.</summary>
    public static TimeProvider Machine { get; set; } = System;

    /// <summary>The clock of the server that runs on this thread; the machine's where none does.</summary>
    public static ServerClock Current => GameServer.Current?.Clock ?? new();

    /// <summary>Seconds by which this clock is ahead of its source.</summary>
    public long Ahead { get; set; }

    /// <summary>The time in UTC seconds.</summary>
    public uint Now => (uint)GetUtcNow().ToUnixTimeSeconds();

    public override TimeZoneInfo LocalTimeZone => m_source.LocalTimeZone;

    public override long TimestampFrequency => m_source.TimestampFrequency;

    public override DateTimeOffset GetUtcNow() => m_source.GetUtcNow().AddSeconds(Ahead);

    public override long GetTimestamp() => m_source.GetTimestamp();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        m_source.CreateTimer(callback, state, dueTime, period);
}
