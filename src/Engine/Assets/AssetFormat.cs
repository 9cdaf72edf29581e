namespace Engine;

/// <summary>Reads files of one extension as assets of one class.</summary>
public sealed class AssetFormat(string extension, Type type, Func<AssetFile, EngineObject> read)
{
    private static readonly AssetFormat[] s_all =
    [
        new(".png", typeof(Texture), ReadTexture) { AnyThread = true, MakeFallback = MissingTexture },
        new(".jpg", typeof(Texture), ReadTexture) { AnyThread = true, MakeFallback = MissingTexture },
        new(".atlas", typeof(Atlas), Atlas.Read) { AnyThread = true },
        new(".png", typeof(Sprite), f => Sprites.WholeOf(f.Name, (Texture)ReadTexture(f))) { AnyThread = true, MakeFallback = _ => Sprites.Missing },
        new(".xml", typeof(Template), Template.Read),
        new(".xml", typeof(TemplateFile), f => new TemplateFile(f.Path, f.Text)),
        new(Skeleton.Extension, typeof(Skeleton), SkeletonReader.Read) { MakeFallback = _ => Skeleton.Missing },
        new(AnimatorController.Extension, typeof(AnimatorController), AnimatorController.Read),
        new(".curve", typeof(Curve), f => Curve.Parse(f.Text) ?? throw new InvalidDataException("it is no curve")) { AnyThread = true },
        new(".material", typeof(Material), Materials.Read),
        new(".shader", typeof(Shader), Shader.Read),
        new(".wav", typeof(AudioClip), AudioClip.ReadWave) { AnyThread = true },
        new(MusicCodec.Extension, typeof(AudioClip), AudioClip.ReadMusic) { AnyThread = true },
        new(".mixer", typeof(AudioMixer), AudioMixer.Read) { AnyThread = true },
        new(".bytes", typeof(DataAsset), ReadData) { AnyThread = true },
        new(".txt", typeof(DataAsset), ReadData) { AnyThread = true },
        new(".json", typeof(DataAsset), ReadData) { AnyThread = true },
    ];

    public string Extension { get; } = extension;

    public Type Type { get; } = type;

    /// <summary>Whether files may be read on any thread. Others are read on the main thread.</summary>
    public bool AnyThread { get; init; }

    /// <summary>Creates a replacement for a broken file; without it the file counts as missing.</summary>
    public Func<AssetFile, EngineObject>? MakeFallback { get; init; }

    internal static IReadOnlyList<AssetFormat> All => s_all;

    internal static IEnumerable<AssetFormat> For(Type type) => s_all.Where(f => type.IsAssignableFrom(f.Type));

    /// <summary>Reads a file. An error is logged; the result is then the fallback, or null without one.</summary>
    internal EngineObject? ReadSafely(AssetFile file)
    {
        try
        {
            var asset = read(file);
            asset.Name = asset.Name.Length > 0 ? asset.Name : file.Name;
            return asset;
        }
        catch (Exception e)
        {
            // In this format editors open the file with a click. The line isn't known, so it is 1.
            Log.Error($"{file.Path}{Extension}(1): {e.Message}");
            return MakeFallback?.Invoke(file);
        }
    }

    private static Texture ReadTexture(AssetFile file) => PictureFiles.Read(file.Path, file.Bytes) ?? throw new InvalidDataException("it is no picture");

    private static Texture MissingTexture(AssetFile file) => Sprites.MakeMissingTexture();

    private static DataAsset ReadData(AssetFile file) => new(file.Name, file.Bytes);
}

/// <summary>A file that is being read as an asset.</summary>
/// <param name="Path">Without the extension.</param>
public sealed record AssetFile(AssetLibrary Library, string Path, byte[] Bytes)
{
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    public string Text => new DataAsset(Name, Bytes).Text;

    /// <summary>The bytes of the file of the same path with another extension.</summary>
    public byte[]? ReadBeside(string extension) => Library.ReadFile(Path + extension);
}
