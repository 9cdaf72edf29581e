/*
 * Keeps floats, vectors and colours together as four-component vectors in one dictionary and
 * textures in another, so a number and a texture may share a name without replacing each other.
 */
using System.Numerics;

namespace Engine;

/// <summary>Values by name that a material or a single renderer gives to the shader.</summary>
[SharedSettings]
public sealed class ShaderValues
{
    private readonly Dictionary<string, Vector4> m_numbers = [];
    private readonly Dictionary<string, Texture?> m_textures = [];

    /// <summary>
    /// A live view: later calls to Set, Clear or CopyFrom show through it.
    /// </summary>
    public IReadOnlyDictionary<string, Vector4> Numbers => m_numbers;

    /// <summary>
    /// A texture that was set to null still counts as present.
    /// </summary>
    public bool Has(string name) => m_numbers.ContainsKey(name) || m_textures.ContainsKey(name);

    public bool TryGet(string name, out Vector4 value) => m_numbers.TryGetValue(name, out value);

    public bool TryGet(string name, out Texture? value) => m_textures.TryGetValue(name, out value);

    /// <summary>
    /// A missing name gives zero, just like a stored zero; only Has and TryGet tell them apart.
    /// </summary>
    public Vector4 GetVector(string name) => m_numbers.GetValueOrDefault(name);

    public float GetFloat(string name) => GetVector(name).X;

    public Color GetColor(string name)
    {
        var value = GetVector(name);
        return new Color(value.X, value.Y, value.Z, value.W);
    }

    public Texture? GetTexture(string name) => m_textures.GetValueOrDefault(name);

    public void Set(string name, Vector4 value) => m_numbers[name] = value;

    /// <summary>
    /// Set("a", 2) stores (2, 0, 0, 0), and GetFloat reads X back.
    /// </summary>
    public void Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));

    public void Set(string name, Color value) => Set(name, (Vector4)value);

    public void Set(string name, Texture? value) => m_textures[name] = value;

    public void Clear()
    {
        m_numbers.Clear();
        m_textures.Clear();
    }

    public void CopyFrom(ShaderValues other)
    {
        // Without this, names that the other lacks would survive the copy.
        Clear();
        foreach (var (name, value) in other.m_numbers)
            m_numbers[name] = value;

        foreach (var (name, value) in other.m_textures)
            m_textures[name] = value;
    }
}
