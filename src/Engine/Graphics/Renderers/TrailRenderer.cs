using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws a trail behind a moving object.</summary>
[RunOrder(RunOrders.Trail)]
public sealed class TrailRenderer : RibbonRenderer
{
    [Transient] private readonly List<Vector3> m_points = [];
    [Transient] private readonly List<float> m_times = [];
    [Transient] private bool m_hasMoved;

    public TrailRenderer() => EndWidth = 0;

    /// <summary>Seconds of game time until a point is gone.</summary>
    public float Time { get; set; } = 0.5f;

    /// <summary>Distance between two points of the trail.</summary>
    public float MinDistance { get; set; } = 0.1f;

    /// <summary>Whether the object is destroyed when its trail has run out after a movement.</summary>
    public bool AutoDestroy { get; set; }

    protected internal override bool IsInWorldSpace => true;

    public void Clear()
    {
        m_points.Clear();
        m_times.Clear();
        m_hasMoved = false;
    }

    protected internal override void OnDisable() => Clear();

    /// <summary>
    /// Adds the object's place to the trail, and removes old points. The newest point always is the object itself, so that the trail never lags behind it.
    /// </summary>
    protected internal override void LateUpdate()
    {
        var place = Transform.Position;
        var now = Clock.Time;
        if (m_points.Count < 2 || Vector3.Distance(m_points[1], place) >= MinDistance)
        {
            m_hasMoved |= m_points.Count >= 2;
            m_points.Insert(0, place);
            m_times.Insert(0, now);
        }

        m_points[0] = place;
        m_times[0] = now;
        var kept = m_times.Count;
        while (kept > 1 && now - m_times[kept - 1] > Time)
            kept--;

        m_points.RemoveRange(kept, m_points.Count - kept);
        m_times.RemoveRange(kept, m_times.Count - kept);
        if (AutoDestroy && m_hasMoved && kept == 1)
            Destroy(SceneObject);
    }

    private protected override ReadOnlySpan<Vector3> Points => CollectionsMarshal.AsSpan(m_points);
}
