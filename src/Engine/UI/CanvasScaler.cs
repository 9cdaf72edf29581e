using System.Numerics;

namespace Engine;

/// <summary>
/// Scales the root canvas with the window, so that its width or its height is that of the design. Before an orthographic
/// camera one unit of the canvas is one unit of the world.
/// </summary>
[Element(null, typeof(Canvas))]
public sealed class CanvasScaler : Component
{
    private Vector2 m_designSize = new(750, 1334);
    private float m_match;

    public Vector2 DesignSize
    {
        get => m_designSize;
        set
        {
            m_designSize = value;
            Apply();
        }
    }

    /// <summary>
    /// Whether the width or the height of the window determines the scale: 0 is the width, 1 the height, and values between are a mean of both.
    /// </summary>
    public float Match
    {
        get => m_match;
        set
        {
            m_match = Math.Clamp(value, 0, 1);
            Apply();
        }
    }

    protected internal override void OnEnable() => Apply();

    protected internal override void LateUpdate() => Apply();

    /// <summary>Sets the scale at which the design fits the screen, and what an orthographic camera shows.</summary>
    private void Apply()
    {
        if (!IsLive || Get<Canvas>() is not { } canvas)
            return;

        var camera = canvas.Camera.OrNull();
        var pixels = camera is null ? Screen.Size : new Vector2(camera.PixelWidth, camera.PixelHeight);
        var scale = pixels / m_designSize;
        var factor = MathF.Pow(scale.X, 1 - m_match) * MathF.Pow(scale.Y, m_match);
        if (camera is { IsOrthographic: true })
            camera.OrthographicSize = pixels.Y / factor / 2;

        canvas.ScaleFactor = factor;
    }
}
