using System.Numerics;

namespace Engine;

/// <summary>A named part of a texture.</summary>
public sealed class Sprite : EngineObject
{
    public const float PixelsPerUnit = 100;

    /// <summary>Makes a sprite of a part of a texture.</summary>
    /// <param name="area">In the texture's pixels, from its lower left corner.</param>
    /// <param name="pivot">As a fraction of the area.</param>
    /// <param name="border">Widths that keep their size when the sprite is stretched: left, bottom, right, top, in its own pixels.</param>
    /// <param name="density">The texture's pixels per pixel of the sprite, for textures of a higher resolution.</param>
    public Sprite(string name, Texture texture, Rect area, Vector2 pivot, Vector4 border = default, float density = 1)
    {
        Name = name;
        Texture = texture;
        Area = area;
        Pivot = pivot;
        Border = border;
        Density = density;
    }

    public Texture Texture { get; }

    public Rect Area { get; }

    public Vector2 Pivot { get; }

    public Vector4 Border { get; }

    public float Density { get; }

    /// <summary>Size in the sprite's own pixels.</summary>
    public Vector2 Size => Area.Size / Density;

    /// <summary>Texture coordinates of the area: left, bottom, right, top.</summary>
    public Vector4 OuterUv => new(
        Area.XMin / Texture.Width, Area.YMin / Texture.Height, Area.XMax / Texture.Width, Area.YMax / Texture.Height);
}
