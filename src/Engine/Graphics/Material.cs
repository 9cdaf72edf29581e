using System.Numerics;

namespace Engine;

/// <summary>A drawing program, found by its name.</summary>
public sealed class Shader : EngineObject
{
    private Shader(string name) => Name = name;

    /// <summary>The shader of that name, or null; misses are remembered and logged once.</summary>
    public static Shader? Find(string name) => ShaderLibrary.Find(name) is null ? null : Loaded.GetOrAdd(name, static n => new Shader(n));

    private static System.Collections.Concurrent.ConcurrentDictionary<string, Shader> Loaded { get; } = new();
}

/// <summary>Values by name that a material or a single renderer gives to the shader.</summary>
[SharedSettings]
public sealed class ShaderValues
{
    private readonly Dictionary<string, Vector4> m_numbers = [];
    private readonly Dictionary<string, Texture?> m_textures = [];

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    public IReadOnlyDictionary<string, Vector4> Numbers => m_numbers;

    public IReadOnlyDictionary<string, Texture?> Textures => m_textures;

    public bool Has(string name) => m_numbers.ContainsKey(name) || m_textures.ContainsKey(name);

    public Vector4 GetVector(string name) => m_numbers.GetValueOrDefault(name);

    public float GetFloat(string name) => GetVector(name).X;

    public Color GetColor(string name) => GetVector(name) is var v ? new Color(v.X, v.Y, v.Z, v.W) : default;

    public Texture? GetTexture(string name) => m_textures.GetValueOrDefault(name);

    public void Set(string name, Vector4 value)
    {
        if (!m_numbers.TryGetValue(name, out var old) || old != value)
        {
            m_numbers[name] = value;
            Version++;
        }
    }

    public void Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));

    public void Set(string name, Color value) => Set(name, (Vector4)value);

    public void Set(string name, Texture? value)
    {
        m_textures[name] = value;
        Version++;
    }

    public void Clear()
    {
        m_numbers.Clear();
        m_textures.Clear();
        Version++;
    }

    public void CopyFrom(ShaderValues other)
    {
        Clear();
        foreach (var (name, value) in other.m_numbers)
        {
            m_numbers[name] = value;
        }

        foreach (var (name, value) in other.m_textures)
        {
            m_textures[name] = value;
        }
    }
}

/// <summary>A shader with its values. Renderers share materials; one that needs its own values takes a copy or sets a block.</summary>
public sealed class Material : EngineObject
{
    private readonly HashSet<string> m_keywords = [];

    public Material(Shader shader) => Shader = shader;

    public Material(Material source)
    {
        Name = source.Name;
        Shader = source.Shader;
        Queue = source.Queue;
        Values.CopyFrom(source.Values);
        m_keywords.UnionWith(source.m_keywords);
    }

    public Shader Shader { get; set; }

    public ShaderValues Values { get; } = new();

    /// <summary>Drawn later the higher it is, among things of one sorting order.</summary>
    public int Queue { get; set; } = 3000;

    public IReadOnlySet<string> Keywords => m_keywords;

    public void SetKeyword(string keyword, bool on)
    {
        if (on ? m_keywords.Add(keyword) : m_keywords.Remove(keyword))
        {
            Values.Set("keyword " + keyword, on ? 1 : 0);
        }
    }
}
