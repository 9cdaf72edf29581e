using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Leads its object round in a circle, for what shows only in movement.</summary>
public sealed class Circling : Component
{
    public float Radius { get; set; } = 1;

    public float Seconds { get; set; } = 1.2f;

    protected override void Update()
    {
        var (sin, cos) = MathF.SinCos(Clock.Time / Seconds * MathF.Tau);
        Transform.LocalPosition = new Vector3(cos, sin, 0) * Radius;
    }
}
