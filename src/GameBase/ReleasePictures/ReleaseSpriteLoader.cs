using Engine;

namespace Q9Game;

/// <summary>Pictures of the start and the login. They lie beside the program as plain files, so that each channel can bring its own.</summary>
public static class ReleaseSpriteLoader
{
    /// <summary>Null for a picture that is missing or broken: it isn't looked for again.</summary>
    private static readonly Dictionary<string, Sprite?> s_sprites = [];

    /// <returns>False when there is no such picture.</returns>
    public static bool LoadTextureFromStream(Image? image, string texName, bool makePixelPerfect)
    {
        if (!s_sprites.TryGetValue(texName, out var sprite)) s_sprites[texName] = sprite = Read(texName);
        if (sprite is null) return false;
        if (image is null) return true;
        image.Sprite = sprite;
        if (makePixelPerfect) image.SetNativeSize();
        return true;
    }

    private static Sprite? Read(string texName)
    {
        var texture = new Texture(1, 1);
        return DResources.LoadStreamAsset(texName + ".png") is { } picture && texture.Decode(picture) ? Sprites.WholeOf(texName, texture) : null;
    }
}
