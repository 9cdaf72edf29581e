namespace Q9Game;

/// <summary>Writes the client's log lines to the engine's log.</summary>
public sealed class GameLogHandler : IDLogHandler
{
    public void Log(DLogEvent dLogEvent)
    {
        if (dLogEvent.Level == DLogLevel.FATAL && DPlatform.IsWebGLMode())
            DWebGLLogReport.ReportFatalLog("", dLogEvent.Message);

        switch (dLogEvent.Level)
        {
            case DLogLevel.WARNING:
                // Also logged as an error, so that warnings show when the log is filtered to errors.
                Engine.Log.Warning(dLogEvent.Message);
                Engine.Log.Error(dLogEvent.Message);
                break;
            case DLogLevel.ERROR or DLogLevel.FATAL:
                Engine.Log.Error(dLogEvent.Message);
                break;
            default:
                Engine.Log.Info(dLogEvent.Message);
                break;
        }
    }
}
