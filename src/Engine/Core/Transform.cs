using System.Numerics;

namespace Engine;

/// <summary>
/// Place, rotation and scale of a scene object below its parent. The world is left-handed: x right, y up, z forward.
/// Angles are degrees; Euler angles turn about z first, then x, then y.
/// </summary>
public class Transform : Component
{
    private static readonly List<Transform> s_noChildren = [];

    [Transient] private List<Transform> m_children = s_noChildren;
    [Transient] private Transform? m_parent;
    private Vector3 m_localPosition;
    private Quaternion m_localRotation = Quaternion.Identity;
    private Vector3 m_localScale = Vector3.One;
    [Transient] private Matrix4x4 m_toWorld = Matrix4x4.Identity;
    [Transient] private bool m_isStale = true;

    public Transform? Parent => m_parent;

    public ReadOnlyItems<Transform> Children => new(m_children);

    public int ChildCount => m_children.Count;

    public Transform Root => m_parent is null ? this : m_parent.Root;

    /// <summary>Place among the parent's children: their drawing and layout order.</summary>
    public int SiblingIndex
    {
        get => m_parent is null ? 0 : m_parent.m_children.IndexOf(this);
        set
        {
            if (m_parent is not null && SiblingIndex != value)
            {
                m_parent.m_children.Remove(this);
                m_parent.m_children.Insert(Math.Clamp(value, 0, m_parent.m_children.Count), this);
                MarkSubtreeChanged();
                m_parent.OnChildrenChanged();
            }
        }
    }

    /// <summary>Grows whenever the world placement, the active state or the layer of this object may have changed.</summary>
    [field: Transient]
    public int Version { get; private set; }

    /// <summary>Grows whenever objects below are added, removed, reordered or switched on or off, or their drawn components are.</summary>
    [field: Transient]
    internal int TreeVersion { get; private set; }

    /// <summary>Grows whenever this object or one above it got another parent.</summary>
    [field: Transient]
    internal int ParentsVersion { get; private set; }

    /// <summary>Number of times that any object has got another parent.</summary>
    internal static int ParentChanges { get; private set; }

    /// <summary>The layer of the scene object, kept where drawing looks at it.</summary>
    [field: Transient]
    internal int Layer { get; set; }

    public virtual Vector3 LocalPosition
    {
        get => m_localPosition;
        set
        {
            if (m_localPosition != value)
            {
                m_localPosition = value;
                MarkChanged();
            }
        }
    }

    public Quaternion LocalRotation
    {
        get => m_localRotation;
        set
        {
            if (m_localRotation != value)
            {
                m_localRotation = Quaternion.Normalize(value);
                MarkChanged();
            }
        }
    }

    public Vector3 LocalScale
    {
        get => m_localScale;
        set
        {
            if (m_localScale != value)
            {
                m_localScale = value;
                MarkChanged();
            }
        }
    }

    /// <summary>Angles in degrees, each from 0 to below 360.</summary>
    public Vector3 LocalEuler
    {
        get => Angles.ToEuler(m_localRotation);
        set => LocalRotation = Angles.FromEuler(value);
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = m_parent is null ? value : m_parent.WorldToLocal(value);
    }

    public Quaternion Rotation
    {
        get => m_parent is null ? m_localRotation : m_parent.Rotation * m_localRotation;
        set => LocalRotation = m_parent is null ? value : Quaternion.Inverse(m_parent.Rotation) * value;
    }

    /// <summary>Angles in degrees, each from 0 to below 360.</summary>
    public Vector3 Euler
    {
        get => Angles.ToEuler(Rotation);
        set => Rotation = Angles.FromEuler(value);
    }

    /// <summary>The product of all scales up to the root; exact only where no parent is turned.</summary>
    public Vector3 WorldScale => m_parent is null ? m_localScale : m_parent.WorldScale * m_localScale;

    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Angles.LookRotation(value);
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public ref readonly Matrix4x4 ToWorld
    {
        get
        {
            if (m_isStale)
            {
                Refresh();
                m_isStale = false;
                PlaceInWorld();
            }

            return ref m_toWorld;
        }
    }

    public Vector3 LocalToWorld(Vector3 point) => Vector3.Transform(point, ToWorld);

    /// <summary>Converts a point to the object's own space. On an axis that is scaled to 0, the result is 0.</summary>
    public Vector3 WorldToLocal(Vector3 point)
    {
        var above = m_parent is null ? point : m_parent.WorldToLocal(point);
        var turned = Vector3.Transform(above - LocalPosition, Quaternion.Inverse(m_localRotation));
        return new Vector3(Divide(turned.X, m_localScale.X), Divide(turned.Y, m_localScale.Y), Divide(turned.Z, m_localScale.Z));
    }

    /// <summary>Rotates and scales a vector from the object's space to the world's, without the position.</summary>
    public Vector3 LocalToWorldVector(Vector3 vector) => Vector3.TransformNormal(vector, ToWorld);

    public Vector3 WorldToLocalDirection(Vector3 direction) => Vector3.Transform(direction, Quaternion.Inverse(Rotation));

    /// <summary>Rotates the object about one of its own axes.</summary>
    public void Rotate(Vector3 axis, float degrees) =>
        LocalRotation = m_localRotation * Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), Angles.ToRadians(degrees));

    public void LookAt(Vector3 point) => Forward = point - Position;

    /// <summary>Moves the object below another one; null makes it a root of the scene.</summary>
    /// <param name="keepWorld">Keep the place in the world; otherwise the local values stay as they are.</param>
    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        if (ReferenceEquals(parent, m_parent))
            return;

        if (parent is not null && parent.IsChildOf(this))
        {
            Log.Warning($"{this} can't stand below its own child {parent}");
            return;
        }

        var (position, rotation, scale) = keepWorld ? (Position, Rotation, WorldScale) : default;
        m_parent?.RemoveChild(this);
        if (m_parent is null)
            Scene.RemoveRoot(SceneObject);

        m_parent = parent;
        if (parent is null)
        {
            Scene.AddRoot(SceneObject);
        }
        else
        {
            if (ReferenceEquals(parent.m_children, s_noChildren))
                parent.m_children = [];

            parent.m_children.Add(this);
        }

        MarkChanged();
        MarkSubtreeChanged();
        MarkParentChanged();
        OnParentChanged();
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            var above = parent is null ? Vector3.One : parent.WorldScale;
            LocalScale = new Vector3(Divide(scale.X, above.X), Divide(scale.Y, above.Y), Divide(scale.Z, above.Z));
        }

        SceneObject.RefreshActive();
        parent?.OnChildrenChanged();
    }

    public bool IsChildOf(Transform other) => ReferenceEquals(this, other) || (m_parent is not null && m_parent.IsChildOf(other));

    public void SetFirst() => SiblingIndex = 0;

    public void SetLast() => SiblingIndex = int.MaxValue;

    /// <summary>A child by its path of names with slashes, switched-off ones included; an empty path is this object itself.</summary>
    public Transform? Find(string path)
    {
        if (path.Length == 0)
            return this;

        // A name may itself hold a slash, so a direct child of the whole name comes first.
        foreach (var child in m_children)
        {
            if (child.SceneObject.Name == path)
                return child;
        }

        var slash = path.IndexOf('/');
        if (slash < 0)
            return null;

        var first = path.AsSpan(0, slash);
        foreach (var child in m_children)
        {
            if (first.SequenceEqual(child.SceneObject.Name) && child.Find(path[(slash + 1)..]) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Finds an object below this one by its name, depth first: what is below an earlier child comes before a later child.</summary>
    public Transform? FindDeep(string name)
    {
        foreach (var child in m_children)
        {
            if (child.SceneObject.Name == name)
                return child;

            if (child.FindDeep(name) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Like <see cref="FindDeep"/>, but ignores inactive objects with everything below them.</summary>
    public SceneObject? FindActive(string name)
    {
        foreach (var child in m_children)
        {
            if (!child.SceneObject.ActiveSelf)
                continue;

            if (child.SceneObject.Name == name)
                return child.SceneObject;

            if (child.FindActive(name) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Marks the world placement of this object and of all below it as outdated.</summary>
    internal void MarkChanged()
    {
        Version++;
        m_isStale = true;
        for (var i = 0; i < m_children.Count; i++)
            m_children[i].MarkChanged();
    }

    /// <summary>Increments <see cref="TreeVersion"/> of this object and of all its parents.</summary>
    internal void MarkSubtreeChanged()
    {
        for (var at = this; at is not null; at = at.m_parent)
            at.TreeVersion++;
    }

    /// <summary>Increments <see cref="ParentsVersion"/> of this object and of all below it.</summary>
    internal void MarkParentChanged()
    {
        ParentChanges++;
        ParentsVersion++;
        for (var i = 0; i < m_children.Count; i++)
            m_children[i].MarkParentChanged();
    }

    /// <summary>Removes a destroyed object from its parent.</summary>
    internal void Detach()
    {
        m_parent?.RemoveChild(this);
        m_parent = null;
    }

    /// <summary>Recomputes the position where it depends on the parent's size.</summary>
    protected virtual void Refresh()
    {
    }

    /// <summary>Sets the position that the layout computed, without changing the anchored position.</summary>
    protected void PlaceAt(Vector3 position)
    {
        if (m_localPosition != position)
        {
            m_localPosition = position;
            MarkChanged();
        }
    }

    private protected virtual void OnParentChanged()
    {
    }

    private protected virtual void OnChildrenChanged()
    {
    }

    /// <summary>Calculates the matrix to world space.</summary>
    private void PlaceInWorld()
    {
        if (m_localRotation.IsIdentity)
        {
            m_toWorld.X = new Vector4(m_localScale.X, 0, 0, 0);
            m_toWorld.Y = new Vector4(0, m_localScale.Y, 0, 0);
            m_toWorld.Z = new Vector4(0, 0, m_localScale.Z, 0);
        }
        else
        {
            var turned = Matrix4x4.CreateFromQuaternion(m_localRotation);
            m_toWorld.X = turned.X * m_localScale.X;
            m_toWorld.Y = turned.Y * m_localScale.Y;
            m_toWorld.Z = turned.Z * m_localScale.Z;
        }

        m_toWorld.W = new Vector4(m_localPosition, 1);
        if (m_parent is not null)
            m_toWorld *= m_parent.ToWorld;
    }

    private static float Divide(float value, float by) => by == 0 ? 0 : value / by;

    private void RemoveChild(Transform child)
    {
        m_children.Remove(child);
        MarkSubtreeChanged();
        OnChildrenChanged();
    }
}
