using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Scales a background picture so that it covers screens of any aspect ratio.</summary>
public sealed class UIBackgroundImageStretch : Component
{
    /// <summary>Aspect ratio for which the picture is made.</summary>
    public float m_defaultAspect { get; set; } = 0.5625f;

    protected override void Start()
    {
        var aspect = (float)Screen.Width / Screen.Height;
        var scale = MathF.Max(m_defaultAspect / aspect, aspect / m_defaultAspect);
        Transform.LocalScale = new Vector3(scale, scale, 1);
    }
}
