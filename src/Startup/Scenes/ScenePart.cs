using Engine;

namespace Q9Game;

/// <summary>Finds what a scene's own template must have.</summary>
internal static class ScenePart
{
    /// <param name="path">Below the component's object, with "/".</param>
    public static T Part<T>(this Component host, string path) where T : Component =>
        host.Transform.Find(path)?.Get<T>() ?? throw new InvalidOperationException($"{host.Name} has no {typeof(T).Name} at {path}");
}
