using System.Diagnostics;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// The client's logger. It hands every line of a level that is on to the installed handler; fatal lines also throw,
/// which ends what was being done but not the game.
/// </summary>
public static class DLogger
{
    /// <summary>What players' games write: warnings and fatal lines.</summary>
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

    /// <summary>Follows <see cref="IsCloseLog"/> on desktops, for both loggers.</summary>
    public static void UpdateLogLevel()
    {
        if (!ZorPlatform.m_isPcOrEditor) return;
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

    /// <summary>Writes a line whatever the level.</summary>
    public static void Log(DLogLevel level, string format, params object?[] args)
    {
        if (_idLogHandler == null) return;
        var line = $"{level}|{Clock.RealTime:G7}|{DateTime.Now:yy-MM-dd hh:mm:ss}|{Format(format, args)}";
        _idLogHandler.Log(new(level, line, Clock.RealTime));
    }

    /// <inheritdoc cref="BLogger.Note"/>
    public static void Note(string format, params object?[] args) => Log(DLogLevel.NONE, format, args);

    public static void Warning(string format, params object?[] args)
    {
        if (m_levelWarning) Log(DLogLevel.WARNING, format, args);
    }

    public static void EditorWarning(string format, params object?[] args)
    {
        if (m_editorMode) Warning(format, args);
    }

    public static void Fatal(string format, params object?[] args)
    {
        if (!m_levelFatal) return;
        Log(DLogLevel.FATAL, format, args);
        throw new InvalidOperationException(Format(format, args));
    }

    /// <summary>Fatal for who edits the game's content, a warning for who plays.</summary>
    public static void EditorFatal(string format, params object?[] args)
    {
        if (m_editorMode) Fatal(format, args);
        else Warning(format, args);
    }

    public static void Assert(bool expr)
    {
        if (!expr && m_levelFatal) Fatal("assert failed\n" + new StackTrace(1));
    }

    public static void Assert(bool expr, string format, params object?[] args)
    {
        if (!expr && m_levelFatal) Fatal($"{(args.Length == 0 ? format : "assert failed: " + Format(format, args))}\n{new StackTrace(1)}");
    }

    public static void EditorAssert(bool expr)
    {
        if (!expr) EditorFatal("assert failed\n" + new StackTrace(1));
    }

    public static void EditorAssert(bool expr, string format, params object?[] args)
    {
        if (!expr) EditorFatal($"assert failed: {Format(format, args)}\n{new StackTrace(1)}");
    }

    /// <summary>A text without arguments stays as it is, braces and all.</summary>
    private static string Format(string format, object?[] args) => args.Length == 0 ? format : string.Format(format, args);
}
