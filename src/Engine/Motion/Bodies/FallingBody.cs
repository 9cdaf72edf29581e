using System.Numerics;

namespace Engine;

/// <summary>
/// A round thing that falls in the <see cref="BodyFrame"/> above it, pushes others and comes to rest. Code may move the
/// object, or give it another parent in the same place: only what really moved falls again.
/// </summary>
public sealed class FallingBody : Component
{
    /// <summary>Smaller changes of the position are rounding errors and don't wake the body.</summary>
    private const float c_tolerance = 0.25f;

    [Transient] private BodyFrame? m_frame;
    [Transient] private int m_version = -1;

    /// <summary>Where the object was last shown, in the frame's space.</summary>
    [Transient] private Vector3 m_shown;

    /// <summary>Radius in units of the frame; 0 stands for half the width of the object's rectangle.</summary>
    public float Radius { get; set; }

    internal float Reach => Radius > 0 ? Radius : Transform is RectTransform rect ? rect.Width / 2 : 0.5f;

    private Vector3 Middle => Transform is RectTransform rect ? rect.LocalToWorld(rect.Rect.Center.AsVector3()) : Transform.Position;

    /// <summary>The centre of the body in the space of the frame.</summary>
    [field: Transient]
    internal Vector2 Place { get; set; }

    [field: Transient]
    internal Vector2 Velocity { get; set; }

    /// <summary>The place that movement is measured from, to tell when the body lies still.</summary>
    [field: Transient]
    internal Vector2 ReferencePlace { get; set; }

    /// <summary>Reads the object's position, which other code may have changed.</summary>
    /// <returns>True when it has changed.</returns>
    internal bool Refresh()
    {
        if (m_version == Transform.Version)
            return false;

        m_version = Transform.Version;
        var place = m_frame!.Transform.WorldToLocal(Middle);
        if (Vector3.Distance(place, m_shown) < c_tolerance)
            return false;

        m_shown = place;
        Place = place.AsVector2();
        Velocity = Vector2.Zero;
        return true;
    }

    /// <summary>Moves the object to the place of the body.</summary>
    internal void Show()
    {
        m_shown = new Vector3(Place, m_shown.Z);
        Transform.Position += m_frame!.Transform.LocalToWorld(m_shown) - Middle;
        m_version = Transform.Version;
    }

    protected internal override void OnEnable()
    {
        m_frame = SceneObject.GetInParents<BodyFrame>();
        m_shown = new Vector3(float.MaxValue);
        m_version = -1;
        m_frame?.Add(this);
    }

    protected internal override void OnDisable() => m_frame?.Remove(this);
}
