using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Moves its object in a circle, for effects that show only in movement, such as trails.</summary>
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
