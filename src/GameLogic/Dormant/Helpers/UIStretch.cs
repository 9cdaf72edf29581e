/*
 * Widens or heightens the canvas design size to the screen's aspect ratio, then scales
 * m_initialSize by one factor to cover it.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Enlarges a rectangle until it covers the screen, without changing its proportions.</summary>
public sealed class UIStretch : Component
{
    public Vector2 m_initialSize { get; set; } = Vector2.One;

    protected override void Start()
    {
        if (SceneObject.GetInParents<CanvasScaler>() is not { } scaler)
            return;

        var screen = scaler.DesignSize;
        var aspect = (float)Screen.Width / Screen.Height;
        // Only one side grows: a 1080 by 1920 design on a 3:4 screen becomes 1440 by 1920. The
        // outer Max(1, ...) keeps the result from falling below m_initialSize.
        if (screen.X / screen.Y < aspect)
            screen.X = MathF.Floor(aspect * screen.Y);
        else
            screen.Y = MathF.Floor(screen.X / aspect);

        ((RectTransform)Transform).Size = m_initialSize * MathF.Max(1, MathF.Max(screen.X / m_initialSize.X, screen.Y / m_initialSize.Y));
    }
}
