using Engine;

namespace Q9Game;

/// <summary>Changes gradient, outline, text and colour of objects that have the component for it.</summary>
public static class DUIUitl
{
    /// <param name="splitTextGradient">Whether the gradient starts anew with each letter.</param>
    public static void SetGradientColor(
        RectTransform? rect, bool splitTextGradient, Color colorTop, Color colorBottom, Color colorLeft, Color colorRight,
        float gradientOffsetVertical = 0, float gradientOffsetHorizontal = 0)
    {
        if (rect == null)
            return;

        var gradient = rect.SceneObject.GetOrAdd<Gradient>();
        gradient.Enabled = true;
        gradient.IsPerGlyph = splitTextGradient;
        gradient.Top = colorTop;
        gradient.Bottom = colorBottom;
        gradient.Left = colorLeft;
        gradient.Right = colorRight;
        gradient.Offset = new(gradientOffsetHorizontal, gradientOffsetVertical);
    }

    public static void DisableGradientColor(RectTransform? rect) => rect.OrNull()?.Get<Gradient>()?.Enabled = false;

    public static void SetOutLineColor(Transform? transform, Color color) => transform.OrNull()?.Get<Outline>()?.Color = color;

    public static void SetOutLineComEnable(Transform? transform, bool enable) => transform.OrNull()?.Get<Outline>()?.Enabled = enable;

    /// <summary>Sets the text of a <see cref="TextRenderer"/>.</summary>
    public static void SetTextMeshProContext(SceneObject? go, string text) => go.OrNull()?.Get<TextRenderer>()?.Text = text;

    /// <summary>Sets the colour of a <see cref="TextRenderer"/>.</summary>
    public static void SetTextMeshProColor(SceneObject? go, Color color) => go.OrNull()?.Get<TextRenderer>()?.Color = color;
}
