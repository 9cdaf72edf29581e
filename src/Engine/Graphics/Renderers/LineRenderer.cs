using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws a band through points.</summary>
public sealed class LineRenderer : Renderer
{
    private readonly List<Vector3> m_points = [];

    public RibbonLook Look { get; set; } = new();

    public float WidthMultiplier { get; set; } = 1;

    /// <summary>Points are places in the world; otherwise they move with the object.</summary>
    public bool UseWorldSpace { get; set; } = true;

    public Texture? Texture { get; set; }

    /// <summary>New points stand at the origin.</summary>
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

    protected internal override Texture? MainTexture => Texture;

    protected internal override bool IsInWorldSpace => UseWorldSpace;

    protected internal override void BuildMesh(MeshBuilder mesh) =>
        Ribbon.Add(mesh, CollectionsMarshal.AsSpan(m_points), Look, WidthMultiplier);
}
