/*
 * Opens the debug panel, simulates frames of a fixed length and reads the frame rate and its
 * colour from the label.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.Frame;

public class DebugSysTests : FrameTest
{
    [Theory]
    [InlineData(1 / 60f, "60.0Q(", false)]
    [InlineData(1 / 16f, "16.0Q(", true)]
    public void The_debug_panel_shows_the_frame_rate_and_turns_red_when_it_is_low(float frame, string start, bool isRed)
    {
        DebugSys.Instance.OpenFpsPannel();
        // Takes about 72 frames at 60 a second and 20 at 16, so the label has time to show a
        // measured rate.
        for (var time = 0f; time < 1.2f; time += frame)
        {
            Frame(frame);
            DebugSys.Instance.OnUpdate();
        }

        var label = Scene.Find("Gui")!.GetInChildren<Label>()!;
        Assert.StartsWith(start, label.Text);
        Assert.Contains(",0)/", label.Text);
        Assert.Equal(isRed ? Color.Red : Color.Grey, label.Color);
    }
}
