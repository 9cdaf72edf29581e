using ZorGame;

namespace Q9Game;

/// <summary>Writes the log messages of the base libraries to the engine's log.</summary>
public sealed class EngineLogHandler : BIDLogHandler
{
    public void Log(BLogEvent dLogEvent)
    {
        switch (dLogEvent.Level)
        {
            case BLogLevel.ERROR:
                Engine.Log.Error(dLogEvent.Message);
                break;

            // Where a fatal message ends something, an exception follows, which is logged as an error.
            case BLogLevel.WARNING or BLogLevel.FATAL:
                Engine.Log.Warning(dLogEvent.Message);
                break;
            default:
                Engine.Log.Info(dLogEvent.Message);
                break;
        }
    }
}
