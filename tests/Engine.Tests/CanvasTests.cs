/*
 * Checks how a canvas derives its size from the screen: a match of 0 keeps the design's width of
 * 750, a match of 1 its height of 1334, and the other side follows from the screen's proportions.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

public class CanvasTests : UiTest
{
    [Theory]
    [InlineData(1500, 2668, 0, 750, 1334)]
    [InlineData(750, 1600, 0, 750, 1600)]
    [InlineData(1334, 1334, 1, 1334, 1334)]
    public void The_canvas_keeps_the_designs_width_or_height(int pixelsX, int pixelsY, float match, float width, float height)
    {
        Screen.Resize(pixelsX, pixelsY);
        Canvas.Get<CanvasScaler>()!.Match = match;
        Step();
        Assert.Equal((width, height), (Root.Width, Root.Height));
        Assert.Equal(1, Root.LocalScale.X, 4);
        var corner = Make<Image>(Root, "corner", new Rect(0, 0, 75, 75)).Rect;
        // The square's centre is 37.5 units from the corner. With 1500 pixels for 750 units, it
        // must be found 75 pixels from the screen's corner.
        Assert.True(Vector2.Distance(new Vector2(pixelsX / width, pixelsY / height) * 37.5f, InputSimulator.PixelOf(corner)!.Value) < 0.01f);
    }

    [Fact]
    public void A_template_can_be_the_root_canvas()
    {
        var root = Template.Parse("UI/UIRoot", """
            <Object>
              <Camera/>
              <CanvasScaler name="Canvas" Canvas.camera="/Camera"/>
            </Object>
            """);
        Assert.Empty(root.Problems);
        var canvas = (RectTransform)root.Make(null).Transform.Find("Canvas")!;
        Assert.Equal(new Vector2(750, 1334), canvas.Size);
    }
}
