using System.Numerics;

namespace Engine;

/// <summary>A living particle. Times are in seconds.</summary>
internal struct Particle
{
    public Vector3 Position, Velocity;
    public float Age, Life, Width;

    /// <summary>Rotation in degrees.</summary>
    public float Angle;

    /// <summary>Degrees per second.</summary>
    public float Spin;
    public Vector4 Color;

    /// <summary>Elapsed part of the particle's life, from 0 to 1.</summary>
    public readonly float Part => Age / Life;
}
