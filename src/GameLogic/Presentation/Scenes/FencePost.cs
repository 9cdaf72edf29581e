using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A post of a fence that goes up in a battle. The posts differ, and a rope ties each to the next.</summary>
public sealed class FencePost : Component
{
    /// <summary>Longest rope. Where a post is gone, the fence has a gap.</summary>
    private const float c_reach = 1.2f;

    /// <summary>All posts on the field, in the order in which they stand.</summary>
    private static readonly List<FencePost> s_live = [];

    private Transform? m_knot;
    private LineRenderController? m_rope;

    /// <summary>Skins that the posts have in turn.</summary>
    public string[] Forms { get; set; } = [];

    protected override void OnEnable()
    {
        m_knot ??= Transform.Find("knot");
        m_rope ??= SceneObject.GetInChildren<LineRenderController>(true);
        if (Forms.Length > 0)
            Get<SkeletonRenderer>()?.Skin = Forms[s_live.Count % Forms.Length];

        s_live.Add(this);
    }

    protected override void OnDisable() => s_live.Remove(this);

    protected override void LateUpdate()
    {
        if (m_knot is null || m_rope is null)
            return;

        m_rope.BeginSetPoint();
        if (FindNext() is { m_knot: { } next })
        {
            m_rope.AddPoint(m_knot.Position);
            m_rope.AddPoint(next.Position);
        }

        m_rope.EndSetPoint();
    }

    /// <summary>
    /// Finds the post to which the rope leads. Posts of other fences, which go up at the same time, are skipped. The last post leads to the first.
    /// </summary>
    private FencePost? FindNext()
    {
        var index = s_live.IndexOf(this);
        for (var step = 1; step < s_live.Count; step++)
        {
            var other = s_live[(index + step) % s_live.Count];
            if (Vector3.Distance(Transform.Position, other.Transform.Position) < c_reach)
                return other;
        }

        return null;
    }
}
