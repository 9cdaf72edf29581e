/*
 * Rebuilds a mesh as recoloured, shifted copies followed by the untouched source, so that the
 * source is drawn on top. ModifyMesh saves the source and clears the mesh, AddCopies decides how
 * many copies go in and where, and AddCopy adds one.
 */
using System.Numerics;

namespace Engine;

/// <summary>Draws the graphic a second time behind itself, in one colour and moved aside.</summary>
public class Shadow : MeshEffect
{
    /// <summary>
    /// Shared by all instances, so its content holds just for the running ModifyMesh call, and
    /// AddCopy depends on it.
    /// </summary>
    private static readonly MeshBuilder s_source = new();

    private Color m_color = new(0, 0, 0, 0.5f);
    private Vector2 m_offset = new(1, -1);

    public Color Color
    {
        get => m_color;
        set => Set(ref m_color, value);
    }

    public Vector2 Offset
    {
        get => m_offset;
        set => Set(ref m_offset, value);
    }

    public override void ModifyMesh(MeshBuilder mesh)
    {
        s_source.CopyFrom(mesh);
        mesh.Clear();
        AddCopies(mesh);
        mesh.Append(s_source);
    }

    protected virtual void AddCopies(MeshBuilder mesh) => AddCopy(mesh, m_offset);

    protected void AddCopy(MeshBuilder mesh, Vector2 offset)
    {
        var first = mesh.VertexCount;
        mesh.Append(s_source);
        Color32 color = m_color;
        foreach (ref var vertex in mesh.Vertices[first..])
        {
            vertex.Position += new Vector3(offset, 0);
            // The source's alpha is kept as a factor: 100 on a vertex with 51 gives 20.
            vertex.Color = color with { A = (byte)(color.A * vertex.Color.A / 255) };
        }
    }
}

/// <summary>Draws an outline around the graphic.</summary>
public sealed class Outline : Shadow
{
    protected override void AddCopies(MeshBuilder mesh)
    {
        // An offset of (1, -1) puts copies at all four diagonals, making five times the source's
        // vertices in all.
        var (x, y) = (Offset.X, Offset.Y);
        AddCopy(mesh, new Vector2(x, y));
        AddCopy(mesh, new Vector2(x, -y));
        AddCopy(mesh, new Vector2(-x, y));
        AddCopy(mesh, new Vector2(-x, -y));
    }
}
