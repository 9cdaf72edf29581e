using System.Collections.Concurrent;

namespace Engine;

/// <summary>A drawing program, found by its name.</summary>
public sealed class Shader : EngineObject
{
    /// <summary>With this after its name, a shader's renderers are cut by the masks above them, as graphics are.</summary>
    public const string MaskedSuffix = " UI Effect Mask";

    private static readonly ConcurrentDictionary<string, Shader?> s_found = new();

    private Shader(string name, string source)
    {
        Name = name;
        Source = source;
        IsMasked = name.EndsWith(MaskedSuffix, StringComparison.Ordinal);
    }

    public bool IsMasked { get; }

    internal string Source { get; }

    /// <summary>What the graphics device keeps for this shader.</summary>
    internal object? DeviceData { get; set; }

    /// <summary>The shader of that name, or null; misses are remembered and logged once.</summary>
    public static Shader? Find(string name) => s_found.GetOrAdd(name, static n =>
    {
        if (ReadSource(n) is { } source)
        {
            return new Shader(n, source);
        }

        Log.Warning($"shader {n} is missing");
        return null;
    });

    /// <summary>Adds a shader, or replaces the one of that name for materials that look it up from now on.</summary>
    public static Shader Add(string name, string source) => s_found[name] = new Shader(name, source);

    private static string? ReadSource(string name)
    {
        var file = name.EndsWith(MaskedSuffix, StringComparison.Ordinal) ? name[..^MaskedSuffix.Length] : name;
        return ReadFile(file);
    }

    /// <summary>The text of a file in the folder of shaders, by its path without extension.</summary>
    internal static string? ReadFile(string file)
    {
        using var stream = typeof(Shader).Assembly.GetManifestResourceStream("shaders/" + file);
        return stream is null ? null : new StreamReader(stream).ReadToEnd();
    }
}
