using Engine;

namespace Q9Game;

/// <summary>Tells components of a figure by the paths from its root, so that settings can be stored and used for its copies.</summary>
public static class ComponentPathHelper
{
    /// <summary>Names with slashes; empty for the root itself and for what isn't below it.</summary>
    public static string GetChildPath(Transform rootTransform, Transform childTransform)
    {
        if (ReferenceEquals(rootTransform, childTransform) || !childTransform.IsChildOf(rootTransform)) return "";
        var above = GetChildPath(rootTransform, childTransform.Parent!);
        return above.Length == 0 ? childTransform.Name : $"{above}/{childTransform.Name}";
    }

    public static string ComponentToRelativePath<T>(Transform rootTransform, T? component) where T : Component =>
        component.OrNull() is null ? "" : GetChildPath(rootTransform, component!.Transform);

    /// <summary>Leaves out what has no path.</summary>
    public static List<string> ComponentToRelativePath<T>(Transform rootTransform, IEnumerable<T>? listComponent) where T : Component =>
        [.. (listComponent ?? []).Select(component => ComponentToRelativePath(rootTransform, component)).Where(static path => path.Length > 0)];

    /// <summary>Adds the component where it is missing; none without such a path.</summary>
    public static T? RelativePathToComponent<T>(Transform rootTransform, string path) where T : Component =>
        rootTransform.Find(path) is not { } child ? null : child as T ?? child.SceneObject.GetOrAdd<T>();

    /// <summary>Leaves out what isn't there.</summary>
    public static List<T> RelativePathToComponent<T>(Transform rootTransform, IEnumerable<string>? listPath) where T : Component =>
        [.. (listPath ?? []).Select(path => RelativePathToComponent<T>(rootTransform, path)).OfType<T>()];
}
