using System.Diagnostics;

namespace ZorGame;

/// <summary>
/// Logger of the base libraries and the battle. Passes messages to a handler. Before <see cref="SetLevel"/> is called, only
/// <see cref="Note"/> and <see cref="EditorFatal"/> log anything.
/// </summary>
public static class BLogger
{
    private static BIDLogHandler? s_handler;
    private static BLogLevel s_levels;

    public static void SetLogHandler(BIDLogHandler handler) =>
        s_handler = handler ?? throw new ArgumentNullException(nameof(handler), "log handler is null");

    /// <summary>Sets the enabled levels: a combination of <see cref="BLogLevel"/> flags.</summary>
    public static void SetLevel(uint level)
    {
        Emit(BLogLevel.NONE, "set log level to {0}", level);
        s_levels = (BLogLevel)level;
    }

    public static void Info(string message, params object?[] args)
    {
        if (IsOn(BLogLevel.INFO))
            Emit(BLogLevel.INFO, message, args);
    }

    /// <summary>Logs a message whatever levels are enabled.</summary>
    public static void Note(string message, params object?[] args) => Emit(BLogLevel.NONE, message, args);

    public static void Warning(string message, params object?[] args)
    {
        if (IsOn(BLogLevel.WARNING))
            Emit(BLogLevel.WARNING, message, args);
    }

    /// <summary>Logs a message and throws an exception. Does nothing if the level is disabled.</summary>
    public static void Fatal(string message, params object?[] args)
    {
        if (!IsOn(BLogLevel.FATAL))
            return;

        Emit(BLogLevel.FATAL, message, args);
        throw new InvalidOperationException("fatal error:" + Format(message, args));
    }

    public static void Assert(bool expr)
    {
        if (!expr && IsOn(BLogLevel.FATAL))
            Fatal("{0}", "assert failed\n" + new StackTrace(1));
    }

    public static void Assert(bool expr, string errFromat, params object?[] args)
    {
        if (!expr && IsOn(BLogLevel.FATAL))
            Fatal("{0}", $"assert failed: {Format(errFromat, args)}\n{new StackTrace(1)}");
    }

    /// <summary>Logs a message as fatal whatever levels are enabled, without throwing an exception.</summary>
    public static void EditorFatal(string message, params object?[] args) => Emit(BLogLevel.FATAL, message, args);

    /// <summary>Does nothing: these warnings are only for a content editor.</summary>
    public static void EditorWarning(string message, params object?[] args)
    {
    }

    public static void EditorAssert(bool expr)
    {
        if (!expr && IsOn(BLogLevel.WARNING))
            Warning("{0}", "assert failed\n" + new StackTrace(1));
    }

    public static void EditorAssert(bool expr, string errFromat, params object?[] args)
    {
        if (!expr && IsOn(BLogLevel.WARNING))
            Warning("{0}", $"assert failed: {Format(errFromat, args)}\n{new StackTrace(1)}");
    }

    private static bool IsOn(BLogLevel level) => (s_levels & level) != 0;

    private static void Emit(BLogLevel level, string message, params object?[] args) =>
        s_handler?.Log(new BLogEvent(level, $"{level}|{DateTime.Now:yy-MM-dd HH:mm:ss}|{Format(message, args)}"));

    private static string Format(string message, object?[] args) => args.Length == 0 ? message : string.Format(message, args);
}
