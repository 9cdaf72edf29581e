/*
 * Tests which messages BLogger passes on and which it throws at two log levels. The test class is
 * itself the log handler: its constructor registers it, and m_events collects what arrives until
 * the test compares the list.
 */
using ZorGame;

namespace ProtoBase.Tests;

public sealed class BLoggerTests : BIDLogHandler, IDisposable
{
    private readonly List<BLogEvent> m_events = [];

    public BLoggerTests() => BLogger.SetLogHandler(this);

    /// <summary>
    /// The level is static state of BLogger and would outlast this test.
    /// </summary>
    public void Dispose() => BLogger.SetLevel(0);

    void BIDLogHandler.Log(BLogEvent dLogEvent) => m_events.Add(dLogEvent);

    [Fact]
    public void The_log_level_selects_what_is_logged_and_thrown()
    {
        BLogger.SetLevel(0);
        BLogger.Assert(false);
        BLogger.Fatal("silent");
        BLogger.EditorFatal("heard {0}", 1);
        BLogger.SetLevel(20);
        BLogger.Info("silent");
        BLogger.Warning("a {0}", 2);

        var error = Assert.ThrowsAny<Exception>(() => BLogger.Fatal("x {0}", 1));
        Assert.Equal("fatal error:x 1", error.Message);
        Assert.ThrowsAny<Exception>(() => BLogger.Assert(false));
        // Nine calls give six events. The warning is the fourth, which m_events[3] relies on.
        Assert.Equal(
            [BLogLevel.NONE, BLogLevel.FATAL, BLogLevel.NONE, BLogLevel.WARNING, BLogLevel.FATAL, BLogLevel.FATAL],
            m_events.Select(e => e.Level));
        Assert.Matches(@"^WARNING\|\d\d-\d\d-\d\d \d\d:\d\d:\d\d\|a 2$", m_events[3].Message);
    }
}
