using System.Globalization;

/// <summary>A machine's clock that stands still until a test sets it, in UTC wherever the test runs. Timers run in real time.</summary>
/// <param name="start">Null for <see cref="Start"/>.</param>
internal sealed class ManualClock(DateTimeOffset? start = null) : TimeProvider
{
    /// <summary>
    /// The time at which all tests and tours begin, so that they pass on any day: a Monday morning. The environment variable TEST_START replaces it, as in
    /// "2026-06-04 23:30".
    /// </summary>
    public static DateTimeOffset Start { get; } = DateTimeOffset.Parse(
        Environment.GetEnvironmentVariable("TEST_START") ?? "2026-06-01 09:00", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal);

    /// <summary>UTC seconds.</summary>
    public long Seconds { get; set; } = (start ?? Start).ToUnixTimeSeconds();

    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    public override TimeZoneInfo LocalTimeZone => Zone;

    public override long TimestampFrequency => 1;

    public override DateTimeOffset GetUtcNow() => DateTimeOffset.FromUnixTimeSeconds(Seconds);

    public override long GetTimestamp() => Seconds;
}
