namespace ZorGame;

/// <summary>A log message.</summary>
public readonly record struct BLogEvent(BLogLevel Level, string Message, float Time = 0);

/// <summary>Writes log messages somewhere.</summary>
public interface BIDLogHandler
{
    void Log(BLogEvent dLogEvent);
}
