/*
 * Lays a text out into a mesh of its own and appends that mesh to the given one whenever the
 * renderer is drawn. The layout is repeated only when the text, style or colour has changed, or
 * when TextLayout.Version differs from the one it was built for. Setters therefore have to go
 * through Set, which marks the mesh as stale.
 */
using System.Numerics;

namespace Engine;

/// <summary>Shows a text in the world, centred on the object. 100 of its units are one world unit.</summary>
public sealed class TextRenderer : Renderer
{
    private readonly TextLayout m_layout = new();
    [Transient] private readonly MeshBuilder m_mesh = new();
    /// <summary>
    /// The TextLayout.Version that the mesh was built for; -1 forces a new layout at the next
    /// BuildMesh.
    /// </summary>
    [Transient] private int m_builtFor = -1;
    private string m_text = "";
    private TextStyle m_style = new() { Align = TextAlign.MiddleCenter, Wrap = false };
    private Color m_color = Color.White;

    public string Text
    {
        get => m_text;
        set => Set(ref m_text, value ?? "");
    }

    public TextStyle Style
    {
        get => m_style;
        set => Set(ref m_style, value);
    }

    public string Font
    {
        get => m_style.Font;
        set => Style = m_style with { Font = value };
    }

    public bool Bold
    {
        get => m_style.Bold;
        set => Style = m_style with { Bold = value };
    }

    public int FontSize
    {
        get => m_style.Size;
        set => Style = m_style with { Size = value };
    }

    public Color Color
    {
        get => m_color;
        set => Set(ref m_color, value);
    }

    /// <summary>The size of the text, in world units when nothing is scaled.</summary>
    public Vector2 Size => TextLayout.Measure(m_text, m_style) / Sprite.PixelsPerUnit;

    protected internal override Texture? MainTexture => TextLayout.Atlas;

    protected internal override void BuildMesh(MeshBuilder mesh)
    {
        if (m_builtFor != TextLayout.Version)
        {
            // Noted before the layout, so that a version change during it leads to another build
            // at the next call.
            m_builtFor = TextLayout.Version;
            m_mesh.Clear();
            m_layout.Set(m_text, m_style, default, m_color);
            m_layout.AddTo(m_mesh);
            // Belongs inside the rebuild: kept vertices are already in world units, and dividing
            // them again would shrink the text.
            foreach (ref var vertex in m_mesh.Vertices)
                vertex.Position /= Sprite.PixelsPerUnit;
        }

        mesh.Append(m_mesh);
    }

    /// <summary>
    /// Assigning an equal value keeps the mesh, so setting the same text in every frame causes no
    /// new layout.
    /// </summary>
    private void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            m_builtFor = -1;
        }
    }
}
