using System.Numerics;

namespace Engine;

/// <summary>Sends simulated pointer and key events, for tests and automated runs. They are handled in the next frame.</summary>
public static class InputSimulator
{
    private static readonly Vector2 s_away = new(-100);

    /// <summary>Clicks the middle of an object.</summary>
    /// <returns>False when the object isn't shown or takes no clicks yet, or something in front of it would get the click.</returns>
    public static bool Tap(SceneObject? target)
    {
        if (target.OrNull() is not { Transform: RectTransform rect } || PixelOf(rect) is not { } pixel || !IsReached(rect, pixel))
            return false;

        // The pointer comes from elsewhere, so that each tap counts.
        Move(s_away);
        Press(pixel);
        Release(pixel);
        return true;
    }

    /// <summary>Clicks the middle of the object that <see cref="Find"/> finds.</summary>
    /// <inheritdoc cref="Find" path="/param"/>
    public static bool Tap(string path) => Tap(Find(path));

    /// <summary>Finds an object by its name.</summary>
    /// <param name="path">The first active object of that name; or of a name somewhere below another, as in "ChatUI/m_btnClose".</param>
    public static SceneObject? Find(string path)
    {
        var names = path.Split('/');
        return names.Skip(1).Aggregate(Scene.Find(names[0]), static (found, name) => found?.Transform.FindActive(name));
    }

    public static void Press(Vector2 pixel) => InputEvents.Add(new InputEvent(InputKind.PointerDown, 0, pixel));

    public static void Move(Vector2 pixel) => InputEvents.Add(new InputEvent(InputKind.PointerMove, 0, pixel));

    public static void Release(Vector2 pixel) => InputEvents.Add(new InputEvent(InputKind.PointerUp, 0, pixel));

    public static void TypeText(string text) => InputEvents.Add(new InputEvent(InputKind.Text, Text: text));

    /// <summary>Presses and releases a key.</summary>
    /// <param name="held">A key that is held down meanwhile, such as Control for a shortcut.</param>
    public static void PressKey(Key key, Key held = Key.None)
    {
        if (held != Key.None)
            InputEvents.Add(new InputEvent(InputKind.KeyDown, Key: held));

        InputEvents.Add(new InputEvent(InputKind.KeyDown, Key: key));
        InputEvents.Add(new InputEvent(InputKind.KeyUp, Key: key));
        if (held != Key.None)
            InputEvents.Add(new InputEvent(InputKind.KeyUp, Key: held));
    }

    /// <summary>Returns the pixel in the middle of a rectangle; null while it isn't shown.</summary>
    public static Vector2? PixelOf(RectTransform rect)
    {
        if (!rect.SceneObject.ActiveInHierarchy || rect.SceneObject.GetInParents<Canvas>()?.Root is not { } canvas)
            return null;

        var middle = rect.LocalToWorld(new Vector3(rect.Rect.Center, 0));
        var pixel = canvas.Camera.OrNull()?.WorldToScreen(middle) ?? middle;
        return new Vector2(pixel.X, pixel.Y);
    }

    private static bool IsReached(RectTransform rect, Vector2 pixel)
    {
        if (HitTest.Find(pixel, out _) is not { } hit)
            return false;

        var clickable = PointerSender.FindHandler(hit, PointerKind.Click);
        var isWithin = hit.Transform.IsChildOf(rect) || clickable == rect.SceneObject;
        return isWithin && (clickable is null || HastyClicks.TakesClick(clickable, Pointer.EarliestPress));
    }
}
