namespace Smoke;

/// <summary>Runs in real time from <see cref="ManualClock.Start"/>.</summary>
internal sealed class TourClock : TimeProvider
{
    private readonly long m_start = System.GetTimestamp();

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => ManualClock.Start + System.GetElapsedTime(m_start);
}
