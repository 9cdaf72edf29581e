namespace Engine;

/// <summary>The severity of a log line.</summary>
public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>The engine's log: every line goes to the listeners, and to the console when nobody listens.</summary>
public static class Log
{
    /// <summary>Raised for each line, with its text. Called from any thread.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>Raised when a caught exception is logged, with the object that it belongs to. Called from any thread, before the line is written.</summary>
    public static event Action<Exception, object?>? Thrown;

    public static void Info(string line) => Write(LogLevel.Info, line);

    public static void Warning(string line) => Write(LogLevel.Warning, line);

    public static void Error(string line) => Write(LogLevel.Error, line);

    public static void Error(Exception e, object? owner = null)
    {
        Thrown?.Invoke(e, owner);
        Write(LogLevel.Error, owner is null ? e.ToString() : $"{owner}: {e}");
    }

    private static void Write(LogLevel level, string line)
    {
        if (Written is { } written)
            written(level, line);
        else
            Console.Error.WriteLine($"{level}: {line}");
    }
}
