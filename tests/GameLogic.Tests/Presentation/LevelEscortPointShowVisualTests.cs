/*
 * Checks the texts that a LevelEscortPointShowVisual writes for an escort point: its display index
 * and its progress in percent. The test changes the entity's state and the context's time, runs
 * frames, and reads the result from two TextRenderer components that the view reaches only through
 * their root.
 */
using BattleCore;
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class LevelEscortPointShowVisualTests : FrameTest
{
    [Fact]
    public void An_escort_point_shows_its_number_and_progress()
    {
        BattleCoreMgr.RegDriver(new BattleCoreDriver());
        var context = BattleCoreMgr.CreateContext(30, 1, 0);
        context.time = 4;
        // Time 4 of 7 is 57.1 %, and the expected text is the next whole percent, 58%.
        var point = new EscortPointEntity(context) { m_configInfo = new EscortPointConfigInfo { m_diaplayIndex = 2 } };
        point.OnSetEscortPointRunTimeInfo(EscortPointState.OCCUPY_RUNNING, 0, 7);

        var root = new SceneObject("point").Transform;
        var name = new SceneObject("pointName", root).Add<TextRenderer>();
        var progress = new SceneObject("progressText", new SceneObject("back", root).Transform).Add<TextRenderer>();
        var view = new LevelEscortPointShowVisual(point, root);
        Frame();
        Frame();
        Assert.Equal(("2", "58%"), (name.Text, progress.Text));

        // The last update before the end hasn't reached 100 %.
        context.time = 8;
        // Time 8 is past the end at 7, where the plain quotient would be 114 %.
        point.OnSetEscortPointRunTimeInfo(EscortPointState.OCCUPY_SUCCESS, 0, 7);
        Frame();
        Frame();
        Assert.Equal("100%", progress.Text);
        view.Destroy();
    }
}
