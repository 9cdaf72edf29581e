using System.Numerics;

namespace Engine;

/// <summary>Finds sprites by name, whichever atlas they are in.</summary>
public static class Sprites
{
    private static readonly Dictionary<string, string> s_atlasOf = [];
    private static int s_indexedVersion = -1;

    /// <summary>Placeholder for a missing sprite.</summary>
    public static Sprite Missing { get; } = WholeOf("missing", MakeMissingTexture());

    /// <returns>Null for an unknown name.</returns>
    public static Sprite? Find(string name) => AtlasOf(name) is { } path ? Assets.Load<Atlas>(path)?.Get(name) : Assets.Load<Sprite>(name);

    /// <summary>The path of the atlas with the sprite, so that it can be loaded in the background.</summary>
    public static string? AtlasOf(string name)
    {
        if (s_indexedVersion != Assets.Library.Version)
            Index();

        return s_atlasOf.GetValueOrDefault(name);
    }

    /// <summary>Creates a sprite that shows the whole texture, with its pivot in the middle.</summary>
    public static Sprite WholeOf(string name, Texture texture) =>
        new(name, texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f));

    internal static Texture MakeMissingTexture()
    {
        const int size = 16;
        var pixels = new Color32[size * size];
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = ((i / 4) + (i / size / 4)) % 2 == 0 ? new Color32(255, 0, 255) : Color32.White;

        return new Texture(size, size, pixels) { Name = "missing" };
    }

    private static void Index()
    {
        const string extension = ".atlas";
        s_indexedVersion = Assets.Library.Version;
        s_atlasOf.Clear();
        foreach (var file in Assets.Library.Files.Where(f => f.EndsWith(extension, StringComparison.Ordinal)).Order(StringComparer.Ordinal).ToArray())
        {
            foreach (var name in Atlas.NamesIn(new DataAsset(file, Assets.Library.ReadFile(file)!).Text))
                s_atlasOf.TryAdd(name, file[..^extension.Length]);
        }
    }
}
