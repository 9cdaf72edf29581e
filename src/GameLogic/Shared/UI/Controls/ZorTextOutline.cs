using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A smooth outline around letters, drawn by the shader. This class enlarges the letters' quads for it.</summary>
public sealed class ZorTextOutline : MeshEffect
{
    private const string c_shader = "Orvel/UI/TextOutline", c_color = "_OutlineColor", c_width = "_OutlineWidth";
    private const int c_glyphVertices = 4;

    private Color m_OutlineColor = Color.Black;
    private int m_OutlineWidth = 1;
    private Material? m_material;

    public Color OutlineColor
    {
        get => m_OutlineColor;
        set
        {
            m_OutlineColor = value;
            Refresh();
        }
    }

    /// <summary>Width in canvas units.</summary>
    public int OutlineWidth
    {
        get => m_OutlineWidth;
        set
        {
            m_OutlineWidth = value;
            Refresh();
        }
    }

    public override void ModifyMesh(MeshBuilder mesh)
    {
        var vertices = mesh.Vertices;
        for (var i = 0; i + c_glyphVertices <= vertices.Length; i += c_glyphVertices)
            EnlargeGlyph(vertices.Slice(i, c_glyphVertices));
    }

    protected override void OnEnable() => Refresh();

    protected override void OnDisable() => Get<Graphic>()?.Material = null;

    /// <summary>
    /// Enlarges a glyph's quad by the outline. The shader also gets the glyph's bounds in the font atlas, so that it doesn't draw its neighbours.
    /// </summary>
    private void EnlargeGlyph(Span<Vertex> glyph)
    {
        var (low, high) = (glyph[0], glyph[2]);
        var size = high.Position - low.Position;
        if (size.X <= 0 || size.Y <= 0)
            return;

        var (center, uvCenter) = ((low.Position + high.Position) / 2, (low.Uv + high.Uv) / 2);
        var grow = new Vector2(1 + (2 * m_OutlineWidth / size.X), 1 + (2 * m_OutlineWidth / size.Y));
        foreach (ref var vertex in glyph)
        {
            vertex.Position = center + ((vertex.Position - center) * new Vector3(grow, 1));
            vertex.Uv = uvCenter + ((vertex.Uv - uvCenter) * grow);
            vertex.Uv2 = Vector2.Min(low.Uv, high.Uv);
            vertex.Uv3 = Vector2.Max(low.Uv, high.Uv);
        }
    }

    private void Refresh()
    {
        if (!IsLive || Get<Graphic>() is not { } graphic)
            return;

        if (m_material is null && DResources.FindShader(c_shader) is { } shader)
            m_material = new(shader);

        graphic.Material = m_material;
        m_material?.Values.Set(c_color, m_OutlineColor);
        m_material?.Values.Set(c_width, m_OutlineWidth);
        graphic.MarkMesh();
    }
}
