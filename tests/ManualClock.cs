/// <summary>A machine's clock that stands still until a test sets it. Timers run in real time.</summary>
internal sealed class ManualClock(DateTimeOffset start) : TimeProvider
{
    /// <summary>UTC seconds.</summary>
    public long Seconds { get; set; } = start.ToUnixTimeSeconds();

    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Local;

    public override TimeZoneInfo LocalTimeZone => Zone;

    public override DateTimeOffset GetUtcNow() => DateTimeOffset.FromUnixTimeSeconds(Seconds);
}
