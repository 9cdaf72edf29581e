/*
 * Checks that the labels and clicks of a debug panel follow the buttons that its OnGui currently
 * draws, and that the labels vanish with the panel. The layout pushes the buttons to the lower
 * right, which fixes where the test has to tap.
 */
using Engine;

namespace EngineTests;

public sealed class GuiTests : UiTest
{
    [Fact]
    public void A_debug_panel_shows_its_current_buttons_and_reports_each_click_once()
    {
        var panel = new SceneObject("Panel").Add<Panel>();
        Step(2);
        Assert.Equal(["7", "8"], Texts());

        // The lowest button is 150 by 50, so its centre is at 750 - 50 - 75 = 625 and 100 + 25 =
        // 125. That is 8 at first, and 7 once it is the only one.
        Tap(625, 125);
        Assert.Equal([8], panel.Clicks);

        panel.Buttons = [7];
        Step(2);
        Assert.Equal(["7"], Texts());
        Tap(625, 125);
        Assert.Equal([8, 7], panel.Clicks);

        EngineObject.DestroyNow(panel.SceneObject);
        Step();
        Assert.Empty(Texts());
    }

    private static string[] Texts() => [.. Scene.Find("Gui")!.GetAllInChildren<Label>().Select(l => l.Text)];

    /// <summary>Draws large buttons 50 units from the right and 100 from the bottom.</summary>
    private sealed class Panel : Component
    {
        public int[] Buttons { get; set; } = [7, 8];

        public List<int> Clicks { get; } = [];

        protected internal override void OnGui()
        {
            Gui.FlexibleSpace();
            using (Gui.Column())
            {
                Gui.FlexibleSpace();
                foreach (var button in Buttons)
                {
                    if (Gui.Button($"{button}", 150, 50))
                        Clicks.Add(button);
                }

                Gui.Space(100);
            }

            Gui.Space(50);
        }
    }
}
