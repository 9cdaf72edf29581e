using System.Collections.Concurrent;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Base class of tests with windows. A logged error fails the test, unless the test removes it from <see cref="Errors"/>.</summary>
public abstract class UITest : FrameTest
{
    protected UITest()
    {
        SceneLayers.Define();
        (ZorPlatform.m_isPcOrEditor, ZorPlatform.m_isPc) = (true, true);
        Log.Written += OnLog;
    }

    protected ConcurrentQueue<string> Errors { get; } = [];

    protected static UIManager Mgr => UISys.Mgr;

    public override void Dispose()
    {
        Log.Written -= OnLog;
        base.Dispose();
        Assert.True(Errors.IsEmpty, string.Join('\n', Errors));
    }

    private void OnLog(LogLevel level, string line)
    {
        if (level == LogLevel.Error && !line.StartsWith(nameof(DLogLevel.WARNING), StringComparison.Ordinal))
            Errors.Enqueue(line);
    }
}
