using System.Reflection;

namespace Engine;

/// <summary>The files that come with the engine: shaders and the materials that the game asks for by name.</summary>
internal sealed class BuiltInSource : IAssetSource
{
    private static readonly Assembly s_assembly = typeof(BuiltInSource).Assembly;

    public IEnumerable<string> Files { get; } = s_assembly.GetManifestResourceNames();

    public bool Has(string file) => s_assembly.GetManifestResourceInfo(file) is not null;

    public byte[]? Read(string file)
    {
        using var stream = s_assembly.GetManifestResourceStream(file);
        if (stream is null)
            return null;

        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
