/*
 * Prepares a screen, a camera and a scaled canvas for UI tests, and offers them ways to place
 * components and act as the pointer. A derived test makes its components below Root with Make,
 * then calls Tap, Drag or Step, which run the engine loop so that input and layout take effect.
 */
using System.Numerics;
using Engine;

namespace EngineTests;

/// <summary>Base class of tests with a canvas of the design's size, in which a unit is a pixel.</summary>
public abstract class UiTest : IDisposable
{
    protected UiTest()
    {
        EngineLoop.Reset();
        Screen.Resize(750, 1334);
        var camera = new SceneObject("Camera").Add<Camera>();
        Canvas = new SceneObject("Canvas", isRect: true).Add<Canvas>();
        Canvas.Camera = camera;
        Canvas.SceneObject.Add<CanvasScaler>();
    }

    protected Canvas Canvas { get; }

    protected RectTransform Root => (RectTransform)Canvas.Transform;

    public void Dispose()
    {
        EngineLoop.Reset();
        GC.SuppressFinalize(this);
    }

    /// <param name="area">Relative to the parent's lower left corner.</param>
    protected static T Make<T>(Transform parent, string name, Rect area) where T : Component
    {
        var made = new SceneObject(name, parent, true);
        var rect = (RectTransform)made.Transform;
        // With both anchors and the pivot in one corner, the position is the offset from that
        // corner and SizeDelta is the size itself.
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.Zero;
        rect.AnchoredPosition = area.Min;
        rect.SizeDelta = area.Size;
        return made.Add<T>();
    }

    protected static void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            EngineLoop.Step(1 / 30f);
    }

    protected static void Tap(float x, float y)
    {
        // Takes the pointer off the canvas first, so that a tap doesn't continue from where the
        // last one ended.
        InputSimulator.Move(new Vector2(-100));
        InputSimulator.Press(new Vector2(x, y));
        InputSimulator.Release(new Vector2(x, y));
        Step();
    }

    /// <summary>
    /// Doesn't release the pointer, so a test can look at the drag while it is held; the caller has
    /// to release it.
    /// </summary>
    protected static void Drag(Vector2 from, Vector2 to, int frames = 5)
    {
        InputSimulator.Press(from);
        for (var i = 1; i <= frames; i++)
        {
            // Counts from 1, so the last move lands exactly on the end: from 0 to 100 in five
            // frames gives 20, 40, 60, 80 and 100.
            InputSimulator.Move(Vector2.Lerp(from, to, (float)i / frames));
            Step();
        }
    }
}
