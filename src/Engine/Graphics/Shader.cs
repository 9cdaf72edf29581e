using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>A fragment shader, found by its name.</summary>
public sealed class Shader : EngineObject
{
    /// <summary>Suffix for a variant of a shader whose renderers are clipped by the masks above them, as graphics are.</summary>
    public const string MaskedSuffix = " UI Effect Mask";

    private static readonly ConcurrentDictionary<string, Shader?> s_byName = new();

    private Shader(string name, string source)
    {
        Name = name;
        Source = source;
        IsMasked = name.EndsWith(MaskedSuffix, StringComparison.Ordinal);
        HasOutline = source.Contains("#pragma outline", StringComparison.Ordinal);
    }

    public bool IsMasked { get; }

    /// <summary>Whether its renderers can have an outline.</summary>
    internal bool HasOutline { get; }

    internal string Source { get; }

    /// <summary>What the graphics device keeps for this shader.</summary>
    internal object? DeviceData { get; set; }

    /// <summary>The shader of that name, or null; misses are remembered and logged once.</summary>
    public static Shader? Find(string name) => s_byName.GetOrAdd(name, static n =>
    {
        if (ReadFile(n.EndsWith(MaskedSuffix, StringComparison.Ordinal) ? n[..^MaskedSuffix.Length] : n) is { } source)
            return new Shader(n, source);

        Log.Warning($"shader {n} is missing");
        return null;
    });

    /// <summary>Adds a shader, or replaces the one of that name for materials that look it up from now on.</summary>
    public static Shader Add(string name, string source) => s_byName[name] = new Shader(name, source);

    /// <summary>Whether the shader uses a value of that name.</summary>
    internal bool UsesValue(string value)
    {
        var others = $"{Material.ClipKeyword} {Material.ClipRectName}{(HasOutline ? " _OutLineOpen _OutlineWidth _OutlineColor" : "")}";
        string?[] texts = [Source, ReadFile("Common.frag"), ReadFile("Common.vert"), others];
        return texts.OfType<string>().Any(text => Regex.IsMatch(text, $@"\b{Regex.Escape(value)}\b"));
    }

    /// <summary>Adds the shader of a file, or replaces it. Its name is the file's path below the folder "Shaders".</summary>
    internal static Shader Read(AssetFile file)
    {
        const string folder = "Shaders/";
        return Add(file.Path.StartsWith(folder, StringComparison.Ordinal) ? file.Path[folder.Length..] : file.Path, file.Text);
    }

    /// <summary>Returns the text of a shader file. A file that is the same as another has only an #include of it.</summary>
    internal static string? ReadFile(string file)
    {
        const string include = "#include \"";
        using var stream = typeof(Shader).Assembly.GetManifestResourceStream("shaders/" + file);
        var text = stream is null ? null : new StreamReader(stream).ReadToEnd();
        return text is not null && text.StartsWith(include, StringComparison.Ordinal) ? ReadFile(text[include.Length..text.LastIndexOf('"')]) : text;
    }
}
