using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What every drawn thing is made of. The second and third texture coordinates carry what some shaders ask for.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public Vector3 Position;
    public Color32 Color;
    public Vector2 Uv, Uv2, Uv3;
}

/// <summary>Vertices and triangles on their way to the screen, in the space of the object that they belong to. Reused, so that drawing allocates nothing.</summary>
public sealed class MeshBuilder
{
    private Vertex[] m_vertices = new Vertex[64];
    private int[] m_indices = new int[96];

    public int VertexCount { get; private set; }

    public int IndexCount { get; private set; }

    public Span<Vertex> Vertices => m_vertices.AsSpan(0, VertexCount);

    public Span<int> Indices => m_indices.AsSpan(0, IndexCount);

    public void Clear() => VertexCount = IndexCount = 0;

    /// <returns>The index of the new vertex.</returns>
    public int Add(in Vertex vertex)
    {
        if (VertexCount == m_vertices.Length)
        {
            Array.Resize(ref m_vertices, VertexCount * 2);
        }

        m_vertices[VertexCount] = vertex;
        return VertexCount++;
    }

    public int Add(Vector3 position, Color32 color, Vector2 uv) => Add(new Vertex { Position = position, Color = color, Uv = uv });

    public void AddTriangle(int a, int b, int c)
    {
        if (IndexCount + 3 > m_indices.Length)
        {
            Array.Resize(ref m_indices, m_indices.Length * 2);
        }

        m_indices[IndexCount++] = a;
        m_indices[IndexCount++] = b;
        m_indices[IndexCount++] = c;
    }

    /// <summary>Four vertices in the order bottom left, top left, top right, bottom right.</summary>
    /// <param name="uv">Left, bottom, right, top.</param>
    public void AddQuad(Rect rect, Vector4 uv, Color32 color)
    {
        var first = Add(new Vector3(rect.XMin, rect.YMin, 0), color, new Vector2(uv.X, uv.Y));
        Add(new Vector3(rect.XMin, rect.YMax, 0), color, new Vector2(uv.X, uv.W));
        Add(new Vector3(rect.XMax, rect.YMax, 0), color, new Vector2(uv.Z, uv.W));
        Add(new Vector3(rect.XMax, rect.YMin, 0), color, new Vector2(uv.Z, uv.Y));
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 3, first);
    }

    public void CopyFrom(MeshBuilder other)
    {
        Clear();
        if (m_vertices.Length < other.VertexCount)
        {
            m_vertices = new Vertex[other.m_vertices.Length];
        }

        if (m_indices.Length < other.IndexCount)
        {
            m_indices = new int[other.m_indices.Length];
        }

        other.Vertices.CopyTo(m_vertices);
        other.Indices.CopyTo(m_indices);
        (VertexCount, IndexCount) = (other.VertexCount, other.IndexCount);
    }
}
