using System.Numerics;

namespace Engine;

internal struct Particle
{
    public Vector3 Position, Velocity;
    public float Age, Life, Width;

    /// <summary>Degrees, and degrees a second.</summary>
    public float Angle, Spin;
    public Vector4 Color;

    /// <summary>From 0 to 1.</summary>
    public readonly float Part => Age / Life;
}
