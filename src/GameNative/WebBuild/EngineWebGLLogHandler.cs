using ZorGame;

namespace Q9Game;

/// <summary>Writes the log messages of the base libraries to the log of a web build. Fatal ones are logged as errors.</summary>
public sealed class EngineWebGLLogHandler : BIDLogHandler
{
    public void Log(BLogEvent dLogEvent)
    {
        if (dLogEvent.Level is BLogLevel.ERROR or BLogLevel.FATAL)
            Engine.Log.Error(dLogEvent.Message);
        else if (dLogEvent.Level == BLogLevel.WARNING)
            Engine.Log.Warning(dLogEvent.Message);
        else
            Engine.Log.Info(dLogEvent.Message);
    }
}
