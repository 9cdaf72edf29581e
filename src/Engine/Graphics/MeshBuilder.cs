using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>A vertex. Some shaders use the second and third texture coordinates.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public Vector3 Position;
    public Color32 Color;
    public Vector2 Uv, Uv2, Uv3;
}

/// <summary>
/// A mesh for one frame, in the space of the object that it belongs to. Reused, so that drawing allocates nothing. Objects that are drawn together
/// write into one builder; each sees only its own vertices.
/// </summary>
public sealed class MeshBuilder
{
    private const float c_goldenAngle = 2.39996f;

    private Vertex[] m_vertices = new Vertex[64];
    private int[] m_indices = new int[96];
    private int m_vertexCount, m_indexCount;
    private int m_firstVertex, m_firstIndex;

    /// <summary>Rotation of the camera that is drawn for. Billboards use it to face the camera.</summary>
    public Quaternion CameraRotation { get; internal set; } = Quaternion.Identity;

    public int VertexCount => m_vertexCount - m_firstVertex;

    public int IndexCount => m_indexCount - m_firstIndex;

    public Span<Vertex> Vertices => m_vertices.AsSpan(m_firstVertex, VertexCount);

    internal int TotalIndexCount => m_indexCount;

    internal int FirstVertex => m_firstVertex;

    internal ReadOnlySpan<Vertex> AllVertices => m_vertices.AsSpan(0, m_vertexCount);

    /// <summary>Indices into <see cref="AllVertices"/>, three for each triangle.</summary>
    internal ReadOnlySpan<int> AllIndices => m_indices.AsSpan(0, m_indexCount);

    public void Clear() => m_vertexCount = m_indexCount = m_firstVertex = m_firstIndex = 0;

    /// <returns>The number of the new vertex.</returns>
    public int Add(in Vertex vertex)
    {
        ReserveVertices(1);
        m_vertices[m_vertexCount] = vertex;
        return m_vertexCount++ - m_firstVertex;
    }

    public int Add(Vector3 position, Color32 color, Vector2 uv) => Add(new Vertex { Position = position, Color = color, Uv = uv });

    public void AddTriangle(int a, int b, int c)
    {
        ReserveIndices(3);
        m_indices[m_indexCount++] = m_firstVertex + a;
        m_indices[m_indexCount++] = m_firstVertex + b;
        m_indices[m_indexCount++] = m_firstVertex + c;
    }

    /// <summary>
    /// Adds four vertices in the order bottom left, top left, top right, bottom right. Their second texture coordinates run
    /// from 0 to 1 across the quad.
    /// </summary>
    /// <param name="uv">Left, bottom, right, top.</param>
    public void AddQuad(Rect rect, Vector4 uv, Color32 color) =>
        AddQuad(new Vector4(rect.Min, 0, 0), new Vector4(rect.Width, 0, 0, 0), new Vector4(0, rect.Height, 0, 0), uv, color);

    /// <summary>Adds a quad anywhere in space, from its lower left corner along its two sides. The vectors' fourth parts don't count.</summary>
    internal void AddQuad(Vector4 corner, Vector4 right, Vector4 up, Vector4 uv, Color32 color)
    {
        ref var quad = ref ReserveQuad();
        Set(ref quad, corner, color, new Vector4(uv.X, uv.Y, 0, 0));
        Set(ref Unsafe.Add(ref quad, 1), corner + up, color, new Vector4(uv.X, uv.W, 0, 1));
        Set(ref Unsafe.Add(ref quad, 2), corner + up + right, color, new Vector4(uv.Z, uv.W, 1, 1));
        Set(ref Unsafe.Add(ref quad, 3), corner + right, color, new Vector4(uv.Z, uv.Y, 1, 0));
    }

    public void CopyFrom(MeshBuilder other)
    {
        Clear();
        Append(other);
    }

    public void Append(MeshBuilder other)
    {
        ReserveVertices(other.m_vertexCount);
        ReserveIndices(other.m_indexCount);
        other.AllVertices.CopyTo(m_vertices.AsSpan(m_vertexCount));
        var target = m_indices.AsSpan(m_indexCount, other.m_indexCount);
        var source = other.AllIndices;
        for (var i = 0; i < target.Length; i++)
            target[i] = source[i] + m_vertexCount;

        m_vertexCount += other.m_vertexCount;
        m_indexCount += other.m_indexCount;
    }

    /// <summary>Starts the part of the next object, which then finds the builder empty.</summary>
    internal void BeginPart() => (m_firstVertex, m_firstIndex) = (m_vertexCount, m_indexCount);

    /// <summary>Removes all that was added since the part began.</summary>
    internal void DropPart() => (m_vertexCount, m_indexCount) = (m_firstVertex, m_firstIndex);

    internal void Transform(in Matrix4x4 matrix) => Transform(matrix, m_firstVertex);

    /// <summary>Transforms the positions of vertices.</summary>
    /// <param name="first">Index into <see cref="AllVertices"/>, from which on all are moved.</param>
    internal void Transform(in Matrix4x4 matrix, int first)
    {
        foreach (ref var vertex in m_vertices.AsSpan(first, m_vertexCount - first))
            vertex.Position = Vector3.Transform(vertex.Position, matrix);
    }

    /// <summary>Replaces the current part by copies of it, spread evenly over a disc that faces the camera.</summary>
    internal void ScatterCopies(int copies, float reach)
    {
        var (vertices, indices) = (VertexCount, IndexCount);
        ReserveVertices(vertices * copies);
        ReserveIndices(indices * copies);
        for (var copy = copies - 1; copy >= 0; copy--)
        {
            // A sunflower pattern (golden angle): evenly spread, without visible rows.
            var angle = c_goldenAngle * copy;
            var moved = Vector3.Transform(new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * reach * MathF.Sqrt((copy + 1f) / copies), CameraRotation);
            var start = m_firstVertex + (copy * vertices);
            for (var i = 0; i < vertices; i++)
            {
                m_vertices[start + i] = m_vertices[m_firstVertex + i];
                m_vertices[start + i].Position += moved;
            }

            for (var i = 0; i < indices; i++)
                m_indices[m_firstIndex + (copy * indices) + i] = m_indices[m_firstIndex + i] + (copy * vertices);
        }

        m_vertexCount = m_firstVertex + (vertices * copies);
        m_indexCount = m_firstIndex + (indices * copies);
    }

    internal void Fade(float alpha)
    {
        foreach (ref var vertex in Vertices)
            vertex.Color = vertex.Color with { A = (byte)((vertex.Color.A * alpha) + 0.5f) };
    }

    /// <summary>Moves the part's triangle indices out of the mesh into the buffer, so that new ones can be added while they are read.</summary>
    internal int[] TakePartIndices(ref int[] buffer, out int count)
    {
        count = IndexCount;
        if (buffer.Length < count)
            buffer = new int[count * 2];

        m_indices.AsSpan(m_firstIndex, count).CopyTo(buffer);
        m_indexCount = m_firstIndex;
        return buffer;
    }

    /// <summary>Adds two triangles on four new vertices, which the caller sets.</summary>
    private ref Vertex ReserveQuad()
    {
        ReserveVertices(4);
        ReserveIndices(6);
        var first = m_vertexCount;
        ref var indices = ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(m_indices), m_indexCount);
        Unsafe.As<int, Vector128<int>>(ref indices) = Vector128.Create(first) + Vector128.Create(0, 1, 2, 2);
        Unsafe.Add(ref indices, 4) = first + 3;
        Unsafe.Add(ref indices, 5) = first;
        m_indexCount += 6;
        m_vertexCount += 4;
        return ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(m_vertices), first);
    }

    /// <summary>Writes a vertex with three copies instead of one per field, because this takes most of the time of drawing.</summary>
    /// <param name="uvs">The first two texture coordinates.</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Set(ref Vertex vertex, Vector4 position, Color32 color, Vector4 uvs)
    {
        Unsafe.As<Vector3, Vector4>(ref vertex.Position) = position.AsVector128().WithElement(3, Unsafe.BitCast<Color32, float>(color)).AsVector4();
        Unsafe.As<Vector2, Vector4>(ref vertex.Uv) = uvs;
        vertex.Uv3 = Vector2.Zero;
    }

    private void ReserveVertices(int count)
    {
        if (m_vertexCount + count > m_vertices.Length)
            Grow(ref m_vertices, m_vertexCount + count);
    }

    private void ReserveIndices(int count)
    {
        if (m_indexCount + count > m_indices.Length)
            Grow(ref m_indices, m_indexCount + count);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Grow<T>(ref T[] array, int needed) => Array.Resize(ref array, Math.Max(array.Length * 2, needed));
}
