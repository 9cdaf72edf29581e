namespace ZorGame;

/// <summary>One finished line.</summary>
public readonly record struct BLogEvent(BLogLevel Level, string Message, float Time = 0);

public interface BIDLogHandler
{
    void Log(BLogEvent dLogEvent);
}
