using System.Numerics;

namespace Q9Game;

/// <summary>The tint that a buff gives an actor.</summary>
public sealed class BuffVisualHighLightData
{
    /// <summary>Of 255 each.</summary>
    public Vector3 m_color;
    public float m_bias;
}
