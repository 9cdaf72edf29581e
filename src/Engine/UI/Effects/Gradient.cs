/*
 * Multiplies two colour blends, one vertical and one horizontal, into the vertices of a finished
 * mesh. ModifyMesh cuts the vertices into runs, either one for the whole mesh or one per glyph,
 * and Tint blends each run across its own bounds. Setters go through Set, which requests a new
 * mesh on a change.
 */
using System.Numerics;

namespace Engine;

/// <summary>Tints a graphic from bottom to top and from left to right.</summary>
public class Gradient : MeshEffect
{
    private const int c_glyphVertices = 4;

    private Color m_top = Color.White, m_bottom = Color.White, m_left = Color.White, m_right = Color.White;
    private Vector2 m_offset;
    private bool m_isPerGlyph;

    public Color Top
    {
        get => m_top;
        set => Set(ref m_top, value);
    }

    public Color Bottom
    {
        get => m_bottom;
        set => Set(ref m_bottom, value);
    }

    public Color Left
    {
        get => m_left;
        set => Set(ref m_left, value);
    }

    public Color Right
    {
        get => m_right;
        set => Set(ref m_right, value);
    }

    /// <summary>Offset of the blends' centre, as a fraction of the size.</summary>
    public Vector2 Offset
    {
        get => m_offset;
        set => Set(ref m_offset, value);
    }

    /// <summary>Whether the gradient is applied to each letter of a text instead of the whole.</summary>
    public bool IsPerGlyph
    {
        get => m_isPerGlyph;
        set => Set(ref m_isPerGlyph, value);
    }

    public override void ModifyMesh(MeshBuilder mesh)
    {
        var vertices = mesh.Vertices;
        // Eight vertices give two runs of four per glyph, or else one run of eight. An empty mesh
        // never enters the loop, so Tint can rely on having a first vertex.
        var step = m_isPerGlyph ? c_glyphVertices : Math.Max(1, vertices.Length);
        for (var i = 0; i < vertices.Length; i += step)
            Tint(vertices.Slice(i, Math.Min(step, vertices.Length - i)));
    }

    private void Tint(Span<Vertex> vertices)
    {
        var (min, max) = (vertices[0].Position, vertices[0].Position);
        foreach (ref readonly var vertex in vertices)
        {
            min = Vector3.Min(min, vertex.Position);
            max = Vector3.Max(max, vertex.Position);
        }

        var size = max - min;
        foreach (ref var vertex in vertices)
        {
            var place = vertex.Position - min;
            // With x from 10 to 30, a vertex at 15 lies at 0.25; an offset of 0.5 makes it 0.75. A
            // run without width counts as 0, which avoids dividing by zero.
            var across = (size.X > 0 ? place.X / size.X : 0) + m_offset.X;
            var up = (size.Y > 0 ? place.Y / size.Y : 0) + m_offset.Y;
            vertex.Color = (Color)vertex.Color * Color.Lerp(m_bottom, m_top, up) * Color.Lerp(m_left, m_right, across);
        }
    }
}
