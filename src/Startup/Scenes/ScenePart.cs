using Engine;

namespace Q9Game;

/// <summary>Finds components in a scene's template.</summary>
internal static class ScenePart
{
    /// <param name="path">Path below the component's object, separated by "/".</param>
    public static T Part<T>(this Component host, string path) where T : Component =>
        host.Transform.Find(path)?.Get<T>() ?? throw new InvalidOperationException($"{host.Name} has no {typeof(T).Name} at {path}");
}
