using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Runs the windows on the game's own content. Whatever is logged as an error counts as one here; warnings don't.</summary>
public abstract class WindowTest : FrameTest
{
    protected WindowTest()
    {
        SceneLayers.Define();
        (ZorPlatform.m_isPcOrEditor, ZorPlatform.m_isPc) = (true, true);
        Log.Written += Hear;
        GameEvent.Init();
        GameTime.StartFrame();
        Assert.True(UISys.Instance.OnInit());
    }

    protected List<string> Errors { get; } = [];

    protected static UIManager Mgr => UISys.Mgr;

    public override void Dispose()
    {
        Log.Written -= Hear;
        base.Dispose();
    }

    protected static new void Frame(float seconds = 0.1f)
    {
        FrameTest.Frame(seconds);
        UISys.Instance.OnUpdate();
    }

    private void Hear(LogLevel level, string line)
    {
        if (level == LogLevel.Error && !line.StartsWith(nameof(DLogLevel.WARNING), StringComparison.Ordinal)) Errors.Add(line);
    }
}
