using Engine;

namespace Q9Game;

/// <summary>One step of a player's way into the game.</summary>
/// <param name="Duration">Seconds; null for a step without length.</param>
public sealed record EventLog(string Name, float? Duration, string? Error, IReadOnlyDictionary<string, string>? ExtraParam);

/// <summary>Takes the steps of the start to whoever counts them. Builds without a service for that report nothing.</summary>
public sealed class EventLogReport
{
    public static readonly EventLogReport Instance = new();

    /// <summary>The service; null when this build has none.</summary>
    public Action<EventLog>? Send { get; set; }

    /// <param name="isFirstReport">Only the first time that it happens on this device.</param>
    public void ReportEvent(string eventName, string? error = null, IReadOnlyDictionary<string, string>? extraParam = null, bool isFirstReport = true) =>
        Report(new EventLog(eventName, null, error, extraParam), isFirstReport);

    /// <inheritdoc cref="ReportEvent(string,string,IReadOnlyDictionary{string,string},bool)"/>
    public void ReportEvent(string eventName, float duration, string? error = null, IReadOnlyDictionary<string, string>? extraParam = null, bool isFirstReport = true) =>
        Report(new EventLog(eventName, duration, error, extraParam), isFirstReport);

    private void Report(EventLog log, bool isFirstReport)
    {
        if (Send is null || (isFirstReport && !CheckFirstReport(log.Name))) return;
        Send(log);
    }

    private static bool CheckFirstReport(string eventName)
    {
        var key = eventName + "firstReport";
        if (Preferences.Get(key).Length > 0) return false;
        Preferences.Set(key, eventName);
        return true;
    }
}
