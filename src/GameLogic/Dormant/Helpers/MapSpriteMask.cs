using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Masks a sprite of the map with another sprite.</summary>
public sealed class MapSpriteMask : Component
{
    private const string c_shader = "Orvel/Map Sprite";

    private static readonly Texture s_white = new(1, 1, [Color32.White]);

    private (Sprite? Own, Sprite? Mask) m_last;

    /// <summary>The sprite that serves as the mask; null shows the whole other one.</summary>
    public Sprite? MaskSprite { get; set; }

    public void RefreshMask()
    {
        if (Get<SpriteRenderer>() is not { SharedMaterial.Shader.Name: c_shader } renderer)
            return;

        m_last = (renderer.Sprite, MaskSprite);
        var values = renderer.Material.Values;
        values.Set("_SpriteUVAndWH", GetArea(renderer.Sprite));
        values.Set("_MaskUVAndWH", GetArea(MaskSprite));
        values.Set("_MaskTex", MaskSprite.OrNull()?.Texture ?? s_white);
    }

    protected override void Awake() => RefreshMask();

    protected override void Update()
    {
        if (m_last != (Get<SpriteRenderer>()?.Sprite, MaskSprite))
            RefreshMask();
    }

    /// <summary>Returns the sprite's lower left corner and size in its texture.</summary>
    private static Vector4 GetArea(Sprite? sprite) =>
        sprite.OrNull()?.OuterUv is { } uv ? new(uv.X, uv.Y, uv.Z - uv.X, uv.W - uv.Y) : new(0, 0, 1, 1);
}
