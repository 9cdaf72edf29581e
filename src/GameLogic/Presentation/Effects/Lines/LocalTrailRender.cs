/*
 * Records where objToFollow has been as a list of points, oldest first, and copies them to the
 * LineRenderer of the same object. Each LateUpdate moves this object to the anchor, adds a point
 * if the followed object has gone far enough, shortens the oldest segment and redraws. With an
 * anchor, the points are in this object's local space, otherwise in world space, so a change of
 * anchor has to discard them.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Trail behind an object, in the world or relative to a moving anchor. It shrinks from its end.</summary>
public sealed class LocalTrailRender : Component
{
    private readonly List<Vector3> m_points = [];
    private Transform? m_anchorTrans;
    private Quaternion m_anchorRotate;
    /// <summary>
    /// Where the last point was added, or the start after a reset; in the same space as the points.
    /// </summary>
    private Vector3 m_lastPosition;
    private float m_fadeSpeed;

    public Transform? objToFollow { get; set; }

    /// <summary>Seconds until the whole trail is gone.</summary>
    public float m_time { get; set; } = 0.3f;

    /// <summary>Distance between two points of the trail.</summary>
    public float distIncrement { get; set; } = 0.1f;

    public bool limitTrailLength { get; set; } = true;

    public int maxPositions { get; set; } = 10;

    /// <summary>Sets the anchor. The trail moves with it, but doesn't rotate.</summary>
    public void SetAnchorTransform(Transform? trans)
    {
        m_anchorTrans = trans;
        m_anchorRotate = trans.OrNull()?.Rotation ?? Quaternion.Identity;
        Reset();
    }

    protected override void Start() => Reset();

    protected override void OnDisable() => Reset();

    protected override void LateUpdate()
    {
        // Must come before GetFollowedPos, which converts with this object's transform.
        SyncAnchorPostion();
        if (objToFollow == null)
            return;

        var place = GetFollowedPos();
        if (Vector3.Distance(place, m_lastPosition) > distIncrement)
            AddPoint(place);

        if (m_points.Count >= 2)
            ShrinkTail(m_fadeSpeed * Clock.DeltaTime);

        UpdateLine();
    }

    private void Reset()
    {
        m_points.Clear();
        SyncAnchorPostion();
        // No point is added here, so the trail begins only after the object has moved more than
        // distIncrement.
        if (objToFollow != null)
            m_lastPosition = GetFollowedPos();

        UpdateLine();
    }

    private void SyncAnchorPostion()
    {
        if (m_anchorTrans == null)
            return;

        Transform.Position = m_anchorTrans.Position;
        Transform.Rotation = m_anchorRotate;
    }

    private Vector3 GetFollowedPos() => m_anchorTrans == null ? objToFollow!.Position : Transform.WorldToLocal(objToFollow!.Position);

    private void AddPoint(Vector3 newPoint)
    {
        m_lastPosition = newPoint;
        m_points.Add(newPoint);
        if (limitTrailLength && m_points.Count > maxPositions)
            m_points.RemoveRange(0, m_points.Count - maxPositions);

        RefreshFadeSpeed();
    }

    private void ShrinkTail(float step)
    {
        var length = Vector3.Distance(m_points[0], m_points[1]);
        if (length > step)
        {
            // Moves the oldest point towards the next one: with a length of 0.1 and a step of
            // 0.02, by a fifth of the way.
            m_points[0] += (m_points[1] - m_points[0]) * (step / length);
            return;
        }

        // The rest of the step is dropped, so one call removes at most one point.
        m_points.RemoveAt(0);
        RefreshFadeSpeed();
    }

    /// <summary>
    /// Units per second, which depend on the number of points: 10 points 0.1 apart and 0.3 seconds
    /// give about 3.3. A time near zero gives speed 0 instead of a division by zero.
    /// </summary>
    private void RefreshFadeSpeed() => m_fadeSpeed = m_time > 0.00001f ? distIncrement * m_points.Count / m_time : 0;

    private void UpdateLine()
    {
        if (Get<LineRenderer>() is not { } line)
            return;

        line.UseWorldSpace = m_anchorTrans == null;
        line.PointCount = m_points.Count;
        for (var i = 0; i < m_points.Count; i++)
            line[i] = m_points[i];
    }
}
