using System.Numerics;

namespace Engine;

/// <summary>
/// Attaches an object to a bone, for a weapon, an effect or a saddle. The object follows the bone; with <see cref="Leads"/> the bone and those below
/// it follow the object.
/// </summary>
[RunOrder(RunOrders.BoneFollower)]
public sealed class BoneFollower : Component
{
    /// <summary>The figure that was found last.</summary>
    [Transient] private SkeletonRenderer? m_found;

    /// <summary>The skeleton that the figure had then.</summary>
    [Transient] private Skeleton? m_foundIn;

    /// <summary>The index of the bone; -1 if the skeleton has none of that name. 0 is the root, which has no name and isn't followed.</summary>
    [Transient] private int m_index;

    private SkeletonRenderer? m_figure;
    private string m_bone = "";
    private bool m_leads;

    /// <summary>The figure that has the bone; null is the nearest above.</summary>
    public SkeletonRenderer? Figure
    {
        get => m_figure;
        set
        {
            m_figure = value;
            Rebind();
        }
    }

    public string Bone
    {
        get => m_bone;
        set
        {
            m_bone = value;
            Rebind();
        }
    }

    /// <summary>Whether the bone follows this object, instead of the other way round.</summary>
    public bool Leads
    {
        get => m_leads;
        set
        {
            m_leads = value;
            Rebind();
        }
    }

    public bool SharesPosition { get; set; } = true;

    public bool SharesRotation { get; set; } = true;

    /// <summary>Whether scale and mirroring are shared, too.</summary>
    public bool SharesScale { get; set; } = true;

    /// <summary>Moves the object to a position in the space of the bone's parent, in units.</summary>
    public void PlaceInParent(Vector2 position)
    {
        if (Find() is { } figure)
        {
            var parent = figure.PlaceOf(figure.Skeleton!.Bones[m_index].Parent);
            Transform.Position = figure.Transform.LocalToWorld(new Vector3(Vector2.Transform(position, parent), 0));
        }
    }

    /// <summary>Places the bone where this object is.</summary>
    internal void PlaceBone(int bone, ref Matrix3x2 place)
    {
        if (bone != m_index)
            return;

        var origin = InFigure(Vector3.Zero);
        var own = AxesOf(InFigure(Vector3.UnitX) - origin, InFigure(Vector3.UnitY) - origin);
        var had = AxesOf(new Vector2(place.M11, place.M12), new Vector2(place.M21, place.M22));
        var position = SharesPosition ? origin : place.Translation;
        place = Matrix3x2.CreateScale(SharesScale ? own.Scale : had.Scale) * Matrix3x2.CreateRotation(SharesRotation ? own.Angle : had.Angle);
        place.Translation = position;
    }

    protected internal override void OnEnable() => Rebind();

    protected internal override void OnDisable() => m_found?.RemoveLeader(this);

    protected internal override void Animate() => Follow();

    /// <summary>Follows again, because another object may have moved a parent of the bone since.</summary>
    protected internal override void LateUpdate()
    {
        if (m_found is { HasLeaders: true })
            Follow();
    }

    /// <summary>Moves the object to its bone.</summary>
    private void Follow()
    {
        if (m_leads || Find() is not { } figure)
            return;

        var place = figure.PlaceOf(m_index);
        var (angle, scale) = AxesOf(new Vector2(place.M11, place.M12), new Vector2(place.M21, place.M22));
        var rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle);
        var isChild = ReferenceEquals(Transform.Parent, figure.Transform);
        if (SharesPosition && isChild)
            Transform.LocalPosition = new Vector3(place.Translation, Transform.LocalPosition.Z);
        else if (SharesPosition)
            Transform.Position = figure.Transform.LocalToWorld(new Vector3(place.Translation, 0));

        if (SharesRotation && isChild)
            Transform.LocalRotation = rotation;
        else if (SharesRotation)
            Transform.Rotation = figure.Transform.Rotation * rotation;

        if (SharesScale)
            Transform.LocalScale = new Vector3(scale, Transform.LocalScale.Z);
    }

    private void Rebind()
    {
        m_found?.RemoveLeader(this);
        m_found = null;
        if (IsLive)
            Find();
    }

    /// <summary>Returns the figure with the bone, which is looked up again when the figure has changed. Null when there is none.</summary>
    private SkeletonRenderer? Find()
    {
        var figure = m_figure.OrNull() ?? Transform.Parent?.SceneObject.GetInParents<SkeletonRenderer>();
        if (!ReferenceEquals(figure, m_found) || !ReferenceEquals(figure?.Skeleton, m_foundIn))
        {
            m_found?.RemoveLeader(this);
            m_found = figure;
            m_foundIn = figure?.Skeleton;
            m_index = m_foundIn?.IndexOf(m_bone) ?? -1;
            if (m_foundIn is not null && m_index <= 0)
                Log.Warning($"{this}: {m_foundIn.Name} has no bone \"{m_bone}\"");

            if (m_leads && IsLive && m_index > 0)
                figure!.AddLeader(this);
        }

        return m_index > 0 ? figure : null;
    }

    private Vector2 InFigure(Vector3 own) => m_found!.Transform.WorldToLocal(Transform.LocalToWorld(own)).AsVector2();

    /// <summary>Splits a bone's axes into angle and scale. A mirrored bone has a negative height.</summary>
    private static (float Angle, Vector2 Scale) AxesOf(Vector2 x, Vector2 y)
    {
        var width = x.Length();
        return (MathF.Atan2(x.Y, x.X), new Vector2(width, width > 0 ? ((x.X * y.Y) - (x.Y * y.X)) / width : 0));
    }
}
