using System.Diagnostics;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// The client's logger. Passes lines of the enabled levels to the installed handler. Fatal lines also throw an exception, which ends the
/// current operation but not the game.
/// </summary>
public static class DLogger
{
    /// <summary>The levels that are logged on players' machines: warnings and fatal lines.</summary>
    public const uint PlayerLevel = (uint)(DLogLevel.WARNING | DLogLevel.FATAL);

    private static IDLogHandler? _idLogHandler;
    private static uint level_ = (uint)DLogLevel.ALL;
    private static bool m_levelWarning, m_levelFatal, m_editorMode;

    /// <summary>Whether desktops log only PlayerLevel. A developer's setting, saved on the device.</summary>
    public static bool IsCloseLog
    {
        get => ClientSaveData.Instance.GetSaveData<CommFlagSaveData>().DLogger_IsCloseLog2 > 0;
        set
        {
            var flags = ClientSaveData.Instance.GetSaveData<CommFlagSaveData>();
            flags.DLogger_IsCloseLog2 = value ? 1 : 0;
            flags.Save();
        }
    }

    /// <summary>Sets the level of both loggers according to <see cref="IsCloseLog"/>. Only on desktops.</summary>
    public static void UpdateLogLevel()
    {
        if (!ZorPlatform.m_isPcOrEditor)
            return;

        var level = IsCloseLog ? PlayerLevel : (uint)DLogLevel.ALL;
        Log(DLogLevel.NONE, "UpdateLogLevel to {0}", level);
        SetLevel(level);
        BLogger.SetLevel(level);
    }

    public static void SetLevel(uint level)
    {
        level_ = level;
        Log(DLogLevel.NONE, "DLogger set log level to {0}", level);
        m_levelWarning = IsSetLevel((uint)DLogLevel.WARNING);
        m_levelFatal = IsSetLevel((uint)DLogLevel.FATAL);
    }

    public static bool IsSetLevel(uint level) => (level & level_) != 0;

    public static void SetEditorMode(bool editor) => m_editorMode = editor;

    public static void SetLogHandler(IDLogHandler handler) =>
        _idLogHandler = handler ?? throw new ArgumentNullException(nameof(handler), "log handler is null");

    /// <summary>Writes a line regardless of the enabled levels.</summary>
    public static void Log(DLogLevel level, string format, params object?[] args)
    {
        if (_idLogHandler is null)
            return;

        var line = $"{level}|{Clock.RealTime:G7}|{DateTime.Now:yy-MM-dd hh:mm:ss}|{Format(format, args)}";
        _idLogHandler.Log(new(level, line, Clock.RealTime));
    }

    /// <inheritdoc cref="BLogger.Note"/>
    public static void Note(string format, params object?[] args) => Log(DLogLevel.NONE, format, args);

    public static void Warning(string format, params object?[] args)
    {
        if (m_levelWarning)
            Log(DLogLevel.WARNING, format, args);
    }

    public static void EditorWarning(string format, params object?[] args)
    {
        if (m_editorMode)
            Warning(format, args);
    }

    public static void Fatal(string format, params object?[] args)
    {
        if (!m_levelFatal)
            return;

        Log(DLogLevel.FATAL, format, args);
        throw new InvalidOperationException(Format(format, args));
    }

    /// <summary>Logs a fatal line with the developer's tools, and a warning without them.</summary>
    public static void EditorFatal(string format, params object?[] args)
    {
        if (m_editorMode)
            Fatal(format, args);
        else
            Warning(format, args);
    }

    public static void Assert(bool expr)
    {
        if (!expr && m_levelFatal)
            Fatal("assert failed\n" + new StackTrace(1));
    }

    public static void Assert(bool expr, string format, params object?[] args)
    {
        if (!expr && m_levelFatal)
            Fatal($"{(args.Length == 0 ? format : "assert failed: " + Format(format, args))}\n{new StackTrace(1)}");
    }

    public static void EditorAssert(bool expr)
    {
        if (!expr)
            EditorFatal("assert failed\n" + new StackTrace(1));
    }

    public static void EditorAssert(bool expr, string format, params object?[] args)
    {
        if (!expr)
            EditorFatal($"assert failed: {Format(format, args)}\n{new StackTrace(1)}");
    }

    /// <summary>Inserts the arguments. Without any the text stays as it is, because its braces are no placeholders then.</summary>
    private static string Format(string format, object?[] args) => args.Length == 0 ? format : string.Format(format, args);
}
