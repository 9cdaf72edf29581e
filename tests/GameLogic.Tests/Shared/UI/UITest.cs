using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Base class of tests with windows. Collects the errors that are logged.</summary>
public abstract class UITest : FrameTest
{
    protected UITest()
    {
        SceneLayers.Define();
        (ZorPlatform.m_isPcOrEditor, ZorPlatform.m_isPc) = (true, true);
        Log.Written += OnLog;
    }

    protected List<string> Errors { get; } = [];

    protected static UIManager Mgr => UISys.Mgr;

    public override void Dispose()
    {
        Log.Written -= OnLog;
        base.Dispose();
    }

    private void OnLog(LogLevel level, string line)
    {
        if (level == LogLevel.Error && !line.StartsWith(nameof(DLogLevel.WARNING), StringComparison.Ordinal))
            Errors.Add(line);
    }
}
