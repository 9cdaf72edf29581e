using Engine;

namespace Q9Game;

/// <summary>Converts components of a model to paths and back, so that settings can be stored and applied to copies.</summary>
public static class ComponentPathHelper
{
    /// <summary>Returns the path from the root to a child; empty for the root itself and for objects not below it.</summary>
    public static string GetChildPath(Transform rootTransform, Transform childTransform)
    {
        if (ReferenceEquals(rootTransform, childTransform) || !childTransform.IsChildOf(rootTransform))
            return "";

        var above = GetChildPath(rootTransform, childTransform.Parent!);
        return above.Length == 0 ? childTransform.Name : $"{above}/{childTransform.Name}";
    }

    public static string ComponentToRelativePath<T>(Transform rootTransform, T? component) where T : Component =>
        component.OrNull() is null ? "" : GetChildPath(rootTransform, component!.Transform);

    /// <summary>Returns the paths of components, except for those without one.</summary>
    public static List<string> ComponentToRelativePath<T>(Transform rootTransform, IEnumerable<T>? listComponent) where T : Component =>
        [.. (listComponent ?? []).Select(component => ComponentToRelativePath(rootTransform, component)).Where(static path => path.Length > 0)];

    /// <summary>Finds the component at a path, or adds it to the object there; null if the path doesn't exist.</summary>
    public static T? RelativePathToComponent<T>(Transform rootTransform, string path) where T : Component =>
        rootTransform.Find(path) is not { } child ? null : child as T ?? child.SceneObject.GetOrAdd<T>();

    /// <summary>Finds the components at several paths, except for those that don't exist.</summary>
    public static List<T> RelativePathToComponent<T>(Transform rootTransform, IEnumerable<string>? listPath) where T : Component =>
        [.. (listPath ?? []).Select(path => RelativePathToComponent<T>(rootTransform, path)).OfType<T>()];
}
