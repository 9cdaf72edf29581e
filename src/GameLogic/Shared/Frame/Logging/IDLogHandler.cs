namespace Q9Game;

/// <summary>A log line.</summary>
/// <param name="Message">The whole line with its prefix.</param>
/// <param name="Time">Seconds since the start.</param>
public readonly record struct DLogEvent(DLogLevel Level, string Message, float Time);

/// <summary>Receives the lines of the client's log.</summary>
public interface IDLogHandler
{
    void Log(DLogEvent dLogEvent);
}
