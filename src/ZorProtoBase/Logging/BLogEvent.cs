namespace ZorGame;

/// <summary>A log message.</summary>
public readonly record struct BLogEvent(BLogLevel Level, string Message, float Time = 0);

public interface BIDLogHandler
{
    void Log(BLogEvent dLogEvent);
}
