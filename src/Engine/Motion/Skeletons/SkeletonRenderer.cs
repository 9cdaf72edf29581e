using System.Numerics;

namespace Engine;

/// <summary>Draws a skeleton, in the scene or over the window that holds it. Clips that are played here are blended over those of an animator.</summary>
[RunOrder(RunOrders.Skeleton)]
public sealed class SkeletonRenderer : Renderer, ITinted
{
    private const int c_root = 0;

    /// <summary>The clips that are played here.</summary>
    [Transient] private readonly List<ClipRun> m_tracks = [];

    [Transient] private readonly List<BoneFollower> m_leaders = [];
    [Transient] private readonly List<int> m_events = [];
    [Transient] private SkeletonPart?[] m_parts = [];

    /// <summary>The bones in the order in which they are drawn.</summary>
    [Transient] private int[] m_order = [];

    /// <summary>Versions of the pose and of the leading objects for which the bones were placed.</summary>
    [Transient] private (int Pose, long Leaders) m_placedFor;

    /// <summary>The frame in which it was drawn last.</summary>
    [Transient] private int m_seenIn;

    [Transient] private AnimationTime m_time;
    private Skeleton? m_skeleton;
    private string m_skin = "", m_clip = "";
    private Vector2 m_scale = Vector2.One;

    public Skeleton? Skeleton
    {
        get => m_skeleton;
        set
        {
            m_skeleton = value;
            Build();
        }
    }

    /// <summary>The name of one of the skeleton's skins; empty for the default one.</summary>
    public string Skin
    {
        get => m_skin;
        set
        {
            m_skin = value;
            ApplySkin();
        }
    }

    /// <summary>The clip that is playing. Setting it plays another one; setting the current one doesn't restart it.</summary>
    public string Clip
    {
        get => m_clip;
        set
        {
            if (m_clip != value)
                Play(value);
        }
    }

    public float TimeScale { get; set; } = 1;

    /// <summary>Scale of the skeleton in its object's space; -1 mirrors it.</summary>
    public Vector2 Scale
    {
        get => m_scale;
        set
        {
            m_scale = value;
            m_placedFor = default;
        }
    }

    public Color Color { get; set; } = Color.White;

    internal SkeletonRig? Rig { get; private set; }

    /// <summary>The animator that animates it, if any.</summary>
    [field: Transient]
    internal Animator? Animator { get; set; }

    /// <summary>Whether it was in or near the view in the last two frames; always true without a graphics device.</summary>
    internal bool IsSeen => Rendering.Device is null || Clock.FrameCount - m_seenIn <= 2;

    protected override Material DefaultMaterial => Materials.Figure;

    protected internal override Texture? MainTexture => m_skeleton?.AnySprite.Texture;

    protected internal override Rect? Bounds => m_skeleton?.Bounds;

    /// <summary>Plays a clip, by default as it was authored and over whatever the animator does.</summary>
    /// <param name="track">Higher tracks are blended over lower ones.</param>
    /// <param name="fade">Seconds of the cross-fade from the track's current clip.</param>
    /// <returns>False when the skeleton has no such clip.</returns>
    public bool Play(string clip, bool? loops = null, int track = 0, float fade = 0.1f)
    {
        m_clip = track == 0 ? clip : m_clip;
        var found = Rig?.Clips.Find(clip);
        while (m_tracks.Count <= track)
            m_tracks.Add(new ClipRun());

        m_tracks[track].Start(found, m_tracks[track].Clip is null ? 0 : fade, 0, loops);
        return found is not null;
    }

    /// <summary>Ends all clips that were played here, without a fade.</summary>
    public void StopAll()
    {
        m_clip = "";
        m_tracks.Clear();
    }

    /// <summary>A bone's joint in this object's space, in units; null for an unknown bone.</summary>
    public Vector2? FindBone(string name) => m_skeleton?.IndexOf(name) is >= 0 and var bone ? PlaceOf(bone).Translation : null;

    internal Matrix3x2 PlaceOf(int bone)
    {
        PlaceBones();
        return Rig!.Bones[bone].World;
    }

    internal void AddLeader(BoneFollower leader) => m_leaders.Add(leader);

    internal void RemoveLeader(BoneFollower leader)
    {
        m_leaders.Remove(leader);
        m_placedFor = default;
    }

    /// <summary>Whether any BoneFollower sets the place of a bone.</summary>
    internal bool HasLeaders => m_leaders.Count > 0;

    protected internal override void OnEnable()
    {
        m_seenIn = Clock.FrameCount;
        if (Rig is null)
            Build();
    }

    protected internal override void Animate()
    {
        var seconds = m_time.Next();
        if (Rig is null)
            return;

        Move(seconds * TimeScale);
        if (!Rig.IsMixing)
        {
            if (Animator is { IsLive: true, Controller: not null })
                return;

            Rig.Begin();
        }

        foreach (var track in m_tracks)
            Rig.Mix(track);

        Rig.Show();
    }

    protected internal override void BuildMesh(MeshBuilder mesh)
    {
        m_seenIn = Clock.FrameCount;
        if (Rig is null)
            return;

        PlaceBones();
        Vector4 color = Color;
        color *= Rig.Bones[c_root].Tint;
        foreach (var bone in m_order)
        {
            ref readonly var pose = ref Rig.Bones[bone];
            if (pose.IsShown && PartOf(bone, pose) is { } part)
            {
                var tint = part.Color * pose.Tint * color;
                var place = pose.World;
                var size = part.Area.Size;
                mesh.AddQuad(
                    new Vector4(Vector2.Transform(part.Area.Min, place), 0, 0),
                    new Vector4(place.M11, place.M12, 0, 0) * size.X,
                    new Vector4(place.M21, place.M22, 0, 0) * size.Y,
                    part.Uv, new Color(tint.X, tint.Y, tint.Z, tint.W));
            }
        }
    }

    /// <summary>Creates the bones and sprites of the skeleton, and starts the current clip.</summary>
    private void Build()
    {
        Rig = m_skeleton is null ? null : new SkeletonRig(m_skeleton);
        m_placedFor = default;
        m_tracks.Clear();
        m_order = [.. Enumerable.Range(0, m_skeleton?.Bones.Count ?? 0)];
        ApplySkin();
        if (m_clip.Length > 0)
            Play(m_clip);
    }

    /// <summary>Looks up the sprites of all bones in the skin.</summary>
    private void ApplySkin()
    {
        if (m_skeleton is null)
            return;

        if (m_skeleton.FindSkin(m_skin) is not { } skin)
        {
            Log.Warning($"{this}: there is no skin {m_skin}");
            skin = m_skeleton.Default;
        }

        m_parts = new SkeletonPart?[m_skeleton.Bones.Count];
        for (var i = 0; i < m_parts.Length; i++)
        {
            var bone = m_skeleton.Bones[i];
            m_parts[i] = m_skeleton.SpriteOf(i, skin) is { } sprite ? SkeletonPart.Make(m_skeleton, bone, sprite, m_skeleton.ColorOf(bone, skin)) : null;
        }
    }

    /// <summary>The skin's sprite, or the one that a clip shows instead.</summary>
    private SkeletonPart? PartOf(int bone, in BonePose pose) => pose.Sprite < 0 || Rig!.Clips.Sprites[pose.Sprite] is not { } sprite
        ? m_parts[bone]
        : SkeletonPart.Make(m_skeleton!, m_skeleton!.Bones[bone], sprite, m_parts[bone]?.Color ?? Vector4.One);

    /// <summary>Advances the clips that are played here, and reports their events.</summary>
    private void Move(float seconds)
    {
        foreach (var track in m_tracks)
            track.Advance(seconds, m_events);

        AnimEvents.Send(SceneObject, m_events);
    }

    /// <summary>Updates the bones' places, also when an object that leads one moved after the pose was taken.</summary>
    private void PlaceBones()
    {
        // Begins with 1, because 0 stands for places that are out of date.
        long moved = 1;
        foreach (var leader in m_leaders)
            moved += leader.Transform.Version;

        if (m_placedFor == (Rig!.Version, moved))
            return;

        m_placedFor = (Rig.Version, moved);
        var bones = Rig.Bones;
        bones[c_root].Place(Matrix3x2.CreateScale(m_scale));
        for (var i = 1; i < bones.Length; i++)
        {
            bones[i].Place(bones[m_skeleton!.Bones[i].Parent].World);
            foreach (var leader in m_leaders)
                leader.PlaceBone(i, ref bones[i].World);
        }

        Sort(bones);
    }

    /// <summary>Sorts the bones by their drawing order, by insertion: from frame to frame the order hardly changes.</summary>
    private void Sort(BonePose[] bones)
    {
        for (var i = 1; i < m_order.Length; i++)
        {
            var bone = m_order[i];
            var at = i;
            while (at > 0 && (bones[m_order[at - 1]].Order, m_order[at - 1]).CompareTo((bones[bone].Order, bone)) > 0)
            {
                m_order[at] = m_order[at - 1];
                at--;
            }

            m_order[at] = bone;
        }
    }
}
