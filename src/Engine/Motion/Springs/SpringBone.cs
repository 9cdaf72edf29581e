using System.Numerics;

namespace Engine;

/// <summary>
/// Simulates the objects below one as a chain of springs, for hair and cloth. It doesn't update itself: a manager learns of it through
/// <see cref="LiveChanged"/>, and in each frame calls ResetPose before the animation and Simulate after it.
/// </summary>
public sealed class SpringBone : Component
{
    /// <summary>Seconds of a step.</summary>
    public const float StepTime = 1 / 30f;

    [Transient] private readonly List<Link> m_links = [];

    /// <summary>Position of the root after the last simulation.</summary>
    [Transient] private Vector3 m_place;

    /// <summary>Raised when a chain is switched on (true) or off (false).</summary>
    public static event Action<SpringBone, bool>? LiveChanged;

    /// <summary>The first of the chain; null is this object.</summary>
    public Transform? Root { get; set; }

    /// <summary>Fraction of the speed that is lost in a step.</summary>
    public float Damping { get; set; } = 0.1f;

    /// <summary>How strongly the chain returns to its shape, from 0 to 1.</summary>
    public float Elasticity { get; set; } = 0.1f;

    /// <summary>How much of its shape the chain always keeps, from 0 to 1.</summary>
    public float Stiffness { get; set; } = 0.1f;

    /// <summary>Share of the figure's movement that the chain follows at once.</summary>
    public float Inert { get; set; }

    /// <summary>Distance that the chain keeps from colliders, in units.</summary>
    public float Radius { get; set; }

    /// <summary>Factor on <see cref="Damping"/> along the chain, from 0 at its root to 1 at its end. The other curves work in the same way.</summary>
    public Curve? DampingCurve { get; set; }

    public Curve? ElasticityCurve { get; set; }

    public Curve? StiffnessCurve { get; set; }

    public Curve? InertCurve { get; set; }

    public Curve? RadiusCurve { get; set; }

    /// <summary>Acceleration of all links, in units per second squared.</summary>
    public Vector3 Gravity { get; set; }

    /// <summary>Added to <see cref="Gravity"/>; for wind.</summary>
    public Vector3 Force { get; set; }

    public List<SpringCollider> Colliders { get; set; } = [];

    /// <summary>Objects that don't swing, with everything below them.</summary>
    public List<Transform> Exclusions { get; set; } = [];

    /// <summary>Restores the authored pose.</summary>
    public void ResetPose()
    {
        foreach (var link in m_links)
        {
            link.Bone.LocalPosition = link.RestPosition;
            link.Bone.LocalRotation = link.RestRotation;
        }
    }

    /// <summary>Simulates a number of steps; with 0 the chain only follows its root.</summary>
    public void Simulate(int steps)
    {
        if (m_links.Count == 0)
            return;

        var moved = m_links[0].Bone.Position - m_place;
        m_place += moved;
        foreach (var link in m_links)
            link.Target = link.Bone.Position;

        for (var i = 0; i < Math.Max(1, steps); i++)
            Step(i == 0 ? moved : Vector3.Zero, steps > 0);

        foreach (var link in m_links)
            link.Show();
    }

    /// <summary>Recalculates each link from the settings; call it when they have changed.</summary>
    public void Recompute()
    {
        var longest = m_links.Select(l => l.Distance).DefaultIfEmpty().Max();
        foreach (var link in m_links)
        {
            var part = longest > 0 ? link.Distance / longest : 0;
            link.Damping = ScaleByCurve(Damping, DampingCurve, part);
            link.Elasticity = ScaleByCurve(Elasticity, ElasticityCurve, part);
            link.Stiffness = ScaleByCurve(Stiffness, StiffnessCurve, part);
            link.Inert = ScaleByCurve(Inert, InertCurve, part);
            link.Radius = Math.Max(0, Radius * (RadiusCurve?.At(part) ?? 1));
        }
    }

    protected internal override void OnEnable()
    {
        m_links.Clear();
        var root = Root.OrNull() ?? Transform;
        Add(root, parent: null, distance: 0);
        m_place = root.Position;
        Recompute();
        LiveChanged?.Invoke(this, true);
    }

    protected internal override void OnDisable()
    {
        ResetPose();
        LiveChanged?.Invoke(this, false);
    }

    private static float ScaleByCurve(float value, Curve? curve, float part) => Math.Clamp(value * (curve?.At(part) ?? 1), 0, 1);

    /// <summary>Adds an object and all below it to the chain.</summary>
    private void Add(Transform bone, Link? parent, float distance)
    {
        if (Exclusions.Contains(bone))
            return;

        var link = new Link(bone, parent, distance);
        m_links.Add(link);
        foreach (var child in bone.Children)
            Add(child, link, distance + Vector3.Distance(bone.Position, child.Position));
    }

    private void Step(Vector3 moved, bool swings)
    {
        foreach (var link in m_links)
        {
            if (link.Parent is null)
            {
                link.LastPosition = link.Position;
                link.Position = link.Target;
                continue;
            }

            if (swings)
            {
                link.Swing(moved, (Gravity + Force) * (StepTime * StepTime));
                foreach (var collider in Colliders)
                    link.Position = collider.OrNull()?.FindAllowedPlace(link.Position, link.Radius) ?? link.Position;
            }
            else
            {
                link.Position += moved;
                link.LastPosition += moved;
            }

            link.KeepLength();
        }
    }

    /// <summary>An object of the chain, and where it swings.</summary>
    private sealed class Link
    {
        private int m_children;

        public Link(Transform bone, Link? parent, float distance)
        {
            Bone = bone;
            Parent = parent;
            Distance = distance;
            RestPosition = bone.LocalPosition;
            RestRotation = bone.LocalRotation;
            Position = LastPosition = bone.Position;
            if (parent is not null)
                parent.m_children++;
        }

        public Transform Bone { get; }

        public Link? Parent { get; }

        /// <summary>Length of the chain from its root to this link.</summary>
        public float Distance { get; }

        public Vector3 RestPosition { get; }

        public Quaternion RestRotation { get; }

        public Vector3 Position { get; set; }

        /// <summary>The position before the last step. The way from there is the speed.</summary>
        public Vector3 LastPosition { get; set; }

        /// <summary>The position without any swinging.</summary>
        public Vector3 Target { get; set; }

        public float Damping { get; set; }

        public float Elasticity { get; set; }

        public float Stiffness { get; set; }

        public float Inert { get; set; }

        public float Radius { get; set; }

        /// <summary>The way from the parent to this link, without any swinging.</summary>
        private Vector3 RestOffset => Target - Parent!.Target;

        /// <summary>Moves the link by its speed and the forces, and then back towards the shape of the chain.</summary>
        public void Swing(Vector3 moved, Vector3 pull)
        {
            var along = moved * Inert;
            var speed = Position - LastPosition;
            LastPosition = Position + along;
            Position += (speed * (1 - Damping)) + pull + along;

            var shape = Parent!.Position + RestOffset;
            Position = Vector3.Lerp(Position, shape, Elasticity);
            var away = Vector3.Distance(Position, shape);

            // A chain without stiffness may even fold back, which is twice its length away.
            var room = RestOffset.Length() * (1 - Stiffness) * 2;
            Position = away > room ? Vector3.Lerp(shape, Position, room / away) : Position;
        }

        /// <summary>Restores the distance to the parent.</summary>
        public void KeepLength()
        {
            var fromParent = Position - Parent!.Position;
            var length = fromParent.Length();
            Position = length > 0 ? Parent.Position + (fromParent * (RestOffset.Length() / length)) : Parent.Position + RestOffset;
        }

        /// <summary>Applies the position: rotates the parent towards this object, or moves the object itself if the parent has further children.</summary>
        public void Show()
        {
            if (Parent is null)
                return;

            var bone = Parent.Bone;
            if (Parent.m_children > 1)
            {
                Bone.LocalPosition = bone.WorldToLocal(Position);
                return;
            }

            // In the space around the parent, so that mirrored figures swing the right way.
            var wanted = (bone.Parent is null ? Position : bone.Parent.WorldToLocal(Position)) - bone.LocalPosition;
            var now = Vector3.Transform(Bone.LocalPosition * bone.LocalScale, bone.LocalRotation);
            bone.LocalRotation = Angles.Between(now, wanted) * bone.LocalRotation;
        }
    }
}
