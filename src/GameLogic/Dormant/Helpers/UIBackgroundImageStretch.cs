using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Scales a picture that is made for one shape of the screen so that it covers every other one.</summary>
public sealed class UIBackgroundImageStretch : Component
{
    /// <summary>Width to height that the picture is made for.</summary>
    public float m_defaultAspect { get; set; } = 0.5625f;

    protected override void Start()
    {
        var aspect = (float)Screen.Width / Screen.Height;
        var scale = MathF.Max(m_defaultAspect / aspect, aspect / m_defaultAspect);
        Transform.LocalScale = new Vector3(scale, scale, 1);
    }
}
