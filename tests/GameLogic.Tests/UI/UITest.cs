using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Looks at windows. Whatever is logged as an error counts as one here; warnings don't.</summary>
public abstract class UITest : FrameTest
{
    protected UITest()
    {
        SceneLayers.Define();
        (ZorPlatform.m_isPcOrEditor, ZorPlatform.m_isPc) = (true, true);
        Log.Written += Hear;
    }

    protected List<string> Errors { get; } = [];

    protected static UIManager Mgr => UISys.Mgr;

    public override void Dispose()
    {
        Log.Written -= Hear;
        base.Dispose();
    }

    private void Hear(LogLevel level, string line)
    {
        if (level == LogLevel.Error && !line.StartsWith(nameof(DLogLevel.WARNING), StringComparison.Ordinal)) Errors.Add(line);
    }
}
