using System.Numerics;

namespace Engine;

/// <summary>Shows a sprite in the world, 100 of its pixels to a unit, about its pivot.</summary>
public sealed class SpriteRenderer : Renderer, ITinted
{
    private Sprite? m_sprite;

    /// <summary>Set while the sprite is a single quad.</summary>
    private Texture? m_plainTexture;
    private Rect m_area;
    private Vector4 m_uv;
    private Vector2 m_size;
    private Color32 m_color = Color32.White;

    public Sprite? Sprite
    {
        get => m_sprite;
        set
        {
            m_sprite = value;
            Measure();
        }
    }

    public Color Color
    {
        get => m_color;
        set => m_color = value;
    }

    /// <summary>Size in units; zero for the sprite's own size. The sprite's borders keep their width.</summary>
    public Vector2 Size
    {
        get => m_size;
        set
        {
            m_size = value;
            Measure();
        }
    }

    protected internal override Texture? MainTexture => m_sprite?.Texture;

    protected internal override Rect? Bounds => m_area;

    /// <summary>Draws the sprite; in a shorter way if it is a single quad of the default material, as most in a battle are.</summary>
    internal override void DrawTo(Batches target)
    {
        if (m_plainTexture is null || !IsPlain)
        {
            base.DrawTo(target);
            return;
        }

        ref readonly var place = ref Transform.ToWorld;
        var (right, up) = (place.X * m_area.Size.X, place.Y * m_area.Size.Y);
        var corner = place.W + (place.X * m_area.Min.X) + (place.Y * m_area.Min.Y);
        if (target.IsInView(corner, right, up))
        {
            target.Begin(Materials.Sprite, m_plainTexture);
            target.Mesh.AddQuad(corner, right, up, m_uv, m_color);
        }
    }

    protected internal override void BuildMesh(MeshBuilder mesh)
    {
        if (m_plainTexture is not null)
            mesh.AddQuad(m_area, m_uv, m_color);
        else if (m_sprite is not null)
            BuildSliced(mesh);
    }

    private void BuildSliced(MeshBuilder mesh)
    {
        ImageMesh.Slice(m_sprite!, new Rect(m_area.Min * Sprite.PixelsPerUnit, m_area.Size * Sprite.PixelsPerUnit), m_color, mesh);
        foreach (ref var vertex in mesh.Vertices)
            vertex.Position /= Sprite.PixelsPerUnit;
    }

    /// <summary>Calculates the area and the texture coordinates from the sprite and the size.</summary>
    private void Measure()
    {
        m_plainTexture = null;
        if (m_sprite is { } sprite)
        {
            var size = m_size == Vector2.Zero ? sprite.Size / Sprite.PixelsPerUnit : m_size;
            m_area = new Rect(-size * sprite.Pivot, size);
            m_uv = sprite.OuterUv;
            m_plainTexture = m_size == Vector2.Zero || sprite.Border == Vector4.Zero ? sprite.Texture : null;
        }
    }
}
