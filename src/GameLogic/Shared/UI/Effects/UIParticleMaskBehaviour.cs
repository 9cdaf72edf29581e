using Engine;

namespace Q9Game;

/// <summary>Lets masks clip the effects below this object, by switching to the shader variants that support it.</summary>
public sealed class UIParticleMaskBehaviour : Component
{
    private const string c_suffix = "UI Effect Mask";

    /// <summary>The variants by the name of the plain shader; null for shaders without one.</summary>
    private static readonly Dictionary<string, Shader?> s_masked = [];

    public void CheckShader()
    {
        foreach (var renderer in SceneObject.GetAllInChildren<Renderer>())
        {
            var name = renderer.Material.Shader.Name;
            if (!name.EndsWith(c_suffix, StringComparison.Ordinal) && GetNewShader(name) is { } masked)
                renderer.Material.Shader = masked;
        }
    }

    protected override void Awake() => CheckShader();

    private static Shader? GetNewShader(string name)
    {
        if (!s_masked.TryGetValue(name, out var masked))
            s_masked[name] = masked = DResources.FindShader($"{name} {c_suffix}");

        return masked;
    }
}
