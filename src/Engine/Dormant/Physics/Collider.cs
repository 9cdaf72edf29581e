using System.Numerics;

namespace Engine;

/// <summary>A solid that casts hit, or a trigger that raises signals when others touch it. Its tag and layer are those of its object.</summary>
public abstract class Collider : Component
{
    static Collider() => EngineLoop.AddSystem(Phase.Fixed, Triggers.Run);

    /// <summary>All live colliders, in the order in which they were switched on.</summary>
    internal static List<Collider> Live { get; } = [];

    /// <summary>Centre of the collider in the object's own space.</summary>
    public Vector3 Center { get; set; }

    /// <summary>Whether it is a trigger: it blocks nothing, and raises the signals when another collider touches it.</summary>
    public bool IsTrigger { get; set; }

    [field: Transient]
    public Signal<Collider> Entered { get; } = new();

    /// <summary>Raised in each fixed step after the one in which it entered.</summary>
    [field: Transient]
    public Signal<Collider> Stayed { get; } = new();

    /// <summary>Raised when the other one has left, or was switched off or destroyed.</summary>
    [field: Transient]
    public Signal<Collider> Exited { get; } = new();

    /// <summary>Returns the point of the collider that is nearest to a point; the point itself when it is inside.</summary>
    public Vector3 Nearest(Vector3 point)
    {
        var rotation = Transform.Rotation;
        var center = Transform.LocalToWorld(Center);
        var own = Vector3.Transform(point - center, Quaternion.Conjugate(rotation));
        return center + Vector3.Transform(NearestTo(own, Vector3.Abs(Transform.WorldScale)), rotation);
    }

    /// <summary>Returns the point of the collider that is nearest to a point, both in its own space.</summary>
    /// <param name="point">From the centre, along the object's axes, in the world's units.</param>
    private protected abstract Vector3 NearestTo(Vector3 point, Vector3 scale);

    private protected override void OnLiveChanged()
    {
        if (IsLive)
        {
            Live.Add(this);
        }
        else
        {
            Live.Remove(this);
            Triggers.Remove(this);
        }
    }

    /// <summary>Moves a point to the surface of a ball, if it is outside.</summary>
    private protected static Vector3 ToBall(Vector3 point, Vector3 center, float radius)
    {
        var fromCenter = point - center;
        var distance = fromCenter.Length();
        return distance <= radius ? point : center + (fromCenter * (radius / distance));
    }
}

/// <summary>A box that turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set; } = Vector3.One;

    private protected override Vector3 NearestTo(Vector3 point, Vector3 scale) => Vector3.Clamp(point, Size * scale / -2, Size * scale / 2);
}

/// <summary>A ball.</summary>
public sealed class SphereCollider : Collider
{
    public float Radius { get; set; } = 0.5f;

    private protected override Vector3 NearestTo(Vector3 point, Vector3 scale) =>
        ToBall(point, Vector3.Zero, Radius * Math.Max(scale.X, Math.Max(scale.Y, scale.Z)));
}

/// <summary>An upright capsule.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius { get; set; } = 0.5f;

    /// <summary>Total height, with the round ends.</summary>
    public float Height { get; set; } = 2;

    private protected override Vector3 NearestTo(Vector3 point, Vector3 scale)
    {
        var radius = Radius * Math.Max(scale.X, scale.Z);
        var reach = Math.Max(0, (Height * scale.Y / 2) - radius);
        return ToBall(point, new Vector3(0, Math.Clamp(point.Y, -reach, reach), 0), radius);
    }
}
