namespace Q9Game;

/// <param name="Message">The whole line with its prefix.</param>
/// <param name="Time">Seconds since the start.</param>
public readonly record struct DLogEvent(DLogLevel Level, string Message, float Time);

public interface IDLogHandler
{
    void Log(DLogEvent dLogEvent);
}
