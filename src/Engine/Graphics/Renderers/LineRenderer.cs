using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws a line through points.</summary>
public sealed class LineRenderer : RibbonRenderer
{
    private readonly List<Vector3> m_points = [];

    /// <summary>Whether points are world positions; otherwise they move with the object.</summary>
    public bool UseWorldSpace { get; set; } = true;

    /// <summary>Number of points; new ones are at the origin.</summary>
    public int PointCount
    {
        get => m_points.Count;
        set => CollectionsMarshal.SetCount(m_points, Math.Max(0, value));
    }

    public Vector3 this[int index]
    {
        get => m_points[index];
        set => m_points[index] = value;
    }

    protected internal override bool IsInWorldSpace => UseWorldSpace;

    private protected override ReadOnlySpan<Vector3> Points => CollectionsMarshal.AsSpan(m_points);
}
