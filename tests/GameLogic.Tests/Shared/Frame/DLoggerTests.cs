/*
 * Checks which messages DLogger throws, logs or drops, depending on editor mode and level. The
 * test class is itself the log handler and collects the lines. Both settings are static, so
 * Dispose resets them.
 */
using Q9Game;

namespace GameLogic.Tests.Frame;

public sealed class DLoggerTests : IDLogHandler, IDisposable
{
    private readonly List<string> m_lines = [];

    public DLoggerTests() => DLogger.SetLogHandler(this);

    public void Dispose()
    {
        DLogger.SetEditorMode(false);
        DLogger.SetLevel(0);
    }

    void IDLogHandler.Log(DLogEvent dLogEvent) => m_lines.Add(dLogEvent.Message);

    [Fact]
    public void Only_fatal_messages_throw_in_editor_mode()
    {
        DLogger.SetLevel(20);
        DLogger.EditorFatal("{0} lost", "key");
        // Without arguments a message isn't formatted, so braces in it do no harm.
        DLogger.Log(DLogLevel.INFO, "a {b}");
        DLogger.SetEditorMode(true);

        Assert.Equal("key lost", Assert.ThrowsAny<Exception>(() => DLogger.EditorFatal("{0} lost", "key")).Message);
        Assert.StartsWith("no {0}\n", Assert.ThrowsAny<Exception>(() => DLogger.Assert(false, "no {0}")).Message);
        Assert.StartsWith("assert failed: no 1\n", Assert.ThrowsAny<Exception>(() => DLogger.Assert(false, "no {0}", 1)).Message);
        // The handler already got a line before the first message of this test, so the messages
        // begin at index 1.
        Assert.Matches(@"^WARNING\|[\d.E-]+\|\d\d-\d\d-\d\d \d\d:\d\d:\d\d\|key lost$", m_lines[1]);
        Assert.EndsWith("|a {b}", m_lines[2]);

        // Level 0 silences even fatal messages and failed assertions, although editor mode is
        // still on.
        DLogger.SetLevel(0);
        DLogger.Fatal("silent");
        DLogger.Assert(false);
    }
}
