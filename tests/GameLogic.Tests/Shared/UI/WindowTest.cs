using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Base class of tests that run windows with the game's own content.</summary>
public abstract class WindowTest : UITest
{
    protected WindowTest()
    {
        GameEvent.Init();
        GameTime.StartFrame();
        Assert.True(UISys.Instance.OnInit());
    }

    protected static new void Frame(float seconds = 0.1f)
    {
        FrameTest.Frame(seconds);
        UISys.Instance.OnUpdate();
    }
}
