using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Shows windows in the <see cref="SampleGame"/>. Whatever is logged as an error counts as one here; warnings don't.</summary>
public abstract class SampleTest : FrameTest
{
    /// <summary>The game opens and closes them itself.</summary>
    private static readonly Type[] s_own = [typeof(GameMainUI), typeof(WaitingUI)];

    private SampleGame? m_game;

    protected SampleTest()
    {
        SceneLayers.Define();
        (ZorPlatform.m_isPcOrEditor, ZorPlatform.m_isPc) = (true, true);
        Log.Written += Hear;
    }

    protected List<string> Errors { get; } = [];

    protected static IEnumerable<Type> Windows =>
        typeof(UIWindow).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(UIWindow)) && !type.IsAbstract && !s_own.Contains(type));

    protected static UIManager Mgr => UISys.Mgr;

    public override void Dispose()
    {
        m_game?.Dispose();
        Log.Written -= Hear;
        base.Dispose();
    }

    /// <param name="language">"en" or another; empty is Chinese.</param>
    protected SampleGame Begin(string language = "") => m_game = new(language, Frame, Errors);

    protected static new void Frame(float seconds = 0.1f)
    {
        EngineLoop.Step(seconds);
        SampleGame.Update();
    }

    private void Hear(LogLevel level, string line)
    {
        if (level == LogLevel.Error && !line.StartsWith(nameof(DLogLevel.WARNING), StringComparison.Ordinal)) Errors.Add(line);
    }
}
