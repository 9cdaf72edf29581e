using System.Numerics;

namespace Engine;

/// <summary>The axis along which a capsule extends.</summary>
public enum SpringAxis
{
    X,
    Y,
    Z,
}

/// <summary>A ball or capsule that springy chains don't enter, or don't leave.</summary>
public sealed class SpringCollider : Component
{
    public Vector3 Center { get; set; }

    public float Radius { get; set; } = 0.5f;

    /// <summary>Height of the whole capsule. Up to twice the radius it is a ball.</summary>
    public float Height { get; set; }

    public SpringAxis Direction { get; set; } = SpringAxis.Y;

    /// <summary>Whether chains stay inside the collider, instead of outside.</summary>
    public bool HoldsInside { get; set; }

    /// <summary>Returns the nearest allowed centre for a ball: outside the collider, or inside with HoldsInside.</summary>
    internal Vector3 FindAllowedPlace(Vector3 place, float radius)
    {
        var scale = MathF.Abs(Transform.WorldScale.X);
        var half = Math.Max(0, (Height / 2) - Radius) * Direction switch
        {
            SpringAxis.X => Vector3.UnitX,
            SpringAxis.Y => Vector3.UnitY,
            _ => Vector3.UnitZ,
        };
        var (low, high) = (Transform.LocalToWorld(Center - half), Transform.LocalToWorld(Center + half));
        var along = high - low;
        var part = along == Vector3.Zero ? 0 : Math.Clamp(Vector3.Dot(place - low, along) / along.LengthSquared(), 0, 1);
        var nearest = low + (along * part);
        var way = place - nearest;
        var distance = Vector3.Distance(place, nearest);
        var reach = (Radius * scale) + (HoldsInside ? -radius : radius);
        var isAllowed = HoldsInside ? distance <= reach : distance > reach;
        return isAllowed || distance <= 0 ? place : nearest + (way * (reach / distance));
    }
}
