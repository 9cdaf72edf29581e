using ZorGame;

namespace Q9Game;

/// <summary>Writes the log messages of the base libraries to the engine's log.</summary>
public sealed class EngineLogHandler : BIDLogHandler
{
    public void Log(BLogEvent dLogEvent)
    {
        var line = LocalPracticeServer.HideSecretPath(dLogEvent.Message);
        switch (dLogEvent.Level)
        {
            case BLogLevel.ERROR:
                Engine.Log.Error(line);
                break;

            // Where a fatal message ends something, an exception follows, which is logged as an error.
            case BLogLevel.WARNING or BLogLevel.FATAL:
                Engine.Log.Warning(line);
                break;
            default:
                Engine.Log.Info(line);
                break;
        }
    }
}
