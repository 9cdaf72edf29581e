namespace Engine;

/// <summary>The sources of all shaders, by name.</summary>
internal static class ShaderLibrary
{
    public static string? Find(string name) => null;
}
