using System.Numerics;

namespace Engine;

/// <summary>
/// A box that is open at the top, for round things to fall into: its walls and floor are the edges of its rectangle. It moves every
/// <see cref="FallingBody"/> among its descendants.
/// </summary>
public sealed class BodyFrame : Component
{
    /// <summary>Substeps of a fixed step. Many short steps make a heap firm where many corrections of a long one don't.</summary>
    private const int c_substeps = 8;

    /// <summary>Share of the speed that a hard impact throws back.</summary>
    private const float c_bounce = 0.25f;

    /// <summary>Speed in units per second from which on an impact is hard.</summary>
    private const float c_hardBlow = 150;

    /// <summary>Factor on the speed of a body in each substep in which it touches a wall or the floor.</summary>
    private const float c_wallFriction = 0.99f;

    /// <summary>Smallest horizontal distance between two touching bodies, so that none balances on another.</summary>
    private const float c_minOffset = 2;

    /// <summary>The bodies come to rest when none has moved farther than this in <see cref="c_stillSteps"/> steps.</summary>
    private const float c_stillReach = 1;
    private const int c_stillSteps = 30;

    [Transient] private readonly List<FallingBody> m_bodies = [];
    [Transient] private readonly List<Touch> m_touches = [];

    /// <summary>Number of fixed steps since a body last moved.</summary>
    [Transient] private int m_still;

    /// <summary>Acceleration downwards, in units per second squared.</summary>
    public float Gravity { get; set; } = 2000;

    /// <summary>Whether all bodies lie still.</summary>
    public bool IsResting => m_still >= c_stillSteps || m_bodies.Count == 0;

    internal void Add(FallingBody body)
    {
        m_bodies.Add(body);
        m_still = 0;
    }

    internal void Remove(FallingBody body)
    {
        m_bodies.Remove(body);
        m_still = 0;
    }

    protected internal override void FixedUpdate()
    {
        foreach (var body in m_bodies)
        {
            if (body.Refresh())
                m_still = 0;
        }

        if (IsResting)
            return;

        for (var i = 0; i < c_substeps; i++)
            Step(Clock.FixedStep / c_substeps);

        m_still++;
        foreach (var body in m_bodies)
        {
            if (Vector2.Distance(body.Place, body.ReferencePlace) > c_stillReach)
            {
                body.ReferencePlace = body.Place;
                m_still = 0;
            }

            body.Show();
        }
    }

    /// <summary>Moves all bodies, separates those that overlap, and stops those that collide.</summary>
    private void Step(float seconds)
    {
        foreach (var body in m_bodies)
        {
            body.Velocity -= new Vector2(0, Gravity * seconds);
            body.Place += body.Velocity * seconds;
        }

        m_touches.Clear();
        SeparateBodies();
        KeepInside();
        foreach (var touch in m_touches)
        {
            touch.A.Velocity *= touch.B is null ? c_wallFriction : 1;
            if (touch.Speed <= 0)
                continue;

            var change = touch.Normal * (touch.Speed > c_hardBlow ? touch.Speed * (1 + c_bounce) : touch.Speed);
            touch.A.Velocity -= touch.B is null ? change : change * ShareOf(touch.Normal);
            if (touch.B is not null)
                touch.B.Velocity += change * (1 - ShareOf(touch.Normal));
        }
    }

    /// <summary>Moves overlapping bodies apart, and notes which touch.</summary>
    private void SeparateBodies()
    {
        for (var i = 0; i < m_bodies.Count; i++)
        {
            var a = m_bodies[i];
            for (var j = i + 1; j < m_bodies.Count; j++)
            {
                var b = m_bodies[j];
                var offset = b.Place - a.Place;
                if (MathF.Abs(offset.X) < c_minOffset)
                {
                    // Bodies exactly above each other go to both sides by turns, so that a heap doesn't lean.
                    var isRight = offset.X == 0 ? j % 2 == 0 : offset.X > 0;
                    offset.X = isRight ? c_minOffset : -c_minOffset;
                }

                var reach = a.Reach + b.Reach;
                if (offset.LengthSquared() >= reach * reach)
                    continue;

                var distance = offset.Length();
                var normal = offset / distance;
                m_touches.Add(new Touch(a, b, normal));
                a.Place -= normal * ((reach - distance) * ShareOf(normal));
                b.Place += normal * ((reach - distance) * (1 - ShareOf(normal)));
            }
        }
    }

    /// <summary>Share of the overlap by which the first body moves. The lower of two moves less, because the heap below holds it.</summary>
    private static float ShareOf(Vector2 normal) => 0.5f - (0.4f * normal.Y);

    private void KeepInside()
    {
        var area = Transform is RectTransform rect ? rect.Rect : default;
        foreach (var body in m_bodies)
        {
            PushInside(body, -Vector2.UnitX, area.XMin + body.Reach - body.Place.X);
            PushInside(body, Vector2.UnitX, body.Place.X + body.Reach - area.XMax);
            PushInside(body, -Vector2.UnitY, area.YMin + body.Reach - body.Place.Y);
        }
    }

    private void PushInside(FallingBody body, Vector2 wall, float depth)
    {
        if (depth > 0)
        {
            m_touches.Add(new Touch(body, null, wall));
            body.Place -= wall * depth;
        }
    }

    /// <summary>Two bodies that touch, or one at a wall.</summary>
    private readonly struct Touch(FallingBody a, FallingBody? b, Vector2 normal)
    {
        public FallingBody A => a;

        public FallingBody? B => b;

        public Vector2 Normal => normal;

        /// <summary>Speed of the approach.</summary>
        public float Speed => Vector2.Dot(a.Velocity - (b is null ? Vector2.Zero : b.Velocity), normal);
    }
}
