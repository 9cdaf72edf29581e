using System.Diagnostics;

namespace ZorGame;

/// <summary>
/// The logger of the base libraries and the battle. It writes nowhere itself: one installed handler takes every line, and
/// until a level is set only <see cref="EditorFatal"/> speaks.
/// </summary>
public static class BLogger
{
    private static BIDLogHandler? s_handler;
    private static BLogLevel s_levels;

    public static void SetLogHandler(BIDLogHandler handler) =>
        s_handler = handler ?? throw new ArgumentNullException(nameof(handler), "log handler is null");

    /// <summary>Takes the sum of the wanted <see cref="BLogLevel"/> bits.</summary>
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

    /// <summary>A step of an ordinary run that is worth a line in every log.</summary>
    public static void Note(string message, params object?[] args) => Emit(BLogLevel.NONE, message, args);

    public static void Warning(string message, params object?[] args)
    {
        if (IsOn(BLogLevel.WARNING))
            Emit(BLogLevel.WARNING, message, args);
    }

    /// <summary>Logs and throws; does neither while the level is off.</summary>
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

    /// <summary>Logs as fatal whatever the level, and goes on.</summary>
    public static void EditorFatal(string message, params object?[] args) => Emit(BLogLevel.FATAL, message, args);

    /// <summary>Meant for a content editor; the game itself stays silent.</summary>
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
