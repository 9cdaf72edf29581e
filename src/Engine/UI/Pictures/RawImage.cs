using System.Numerics;

namespace Engine;

/// <summary>Shows a texture, or a part of it.</summary>
public class RawImage : Graphic
{
    private Texture? m_texture;
    private Vector4 m_part = new(0, 0, 1, 1);

    public Texture? Texture
    {
        get => m_texture;
        set
        {
            m_texture = value;
            MarkMesh();
        }
    }

    /// <summary>Texture coordinates of the part: left, bottom, right, top.</summary>
    public Vector4 Part
    {
        get => m_part;
        set
        {
            m_part = value;
            MarkMesh();
        }
    }

    public override Texture? MainTexture => m_texture.OrNull();

    protected override void BuildMesh(MeshBuilder mesh) => mesh.AddQuad(Rect.Rect, m_part, Color);
}
