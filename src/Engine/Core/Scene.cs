namespace Engine;

/// <summary>The roots of all scene objects, and the loading of one scene in place of another.</summary>
public static class Scene
{
    private static readonly List<SceneObject> s_roots = [];

    /// <summary>The name of the loaded scene.</summary>
    public static string Current { get; private set; } = "";

    public static IReadOnlyList<SceneObject> Roots => s_roots;

    /// <summary>Raised when a new scene is loaded.</summary>
    public static event Action<string>? Loaded;

    /// <summary>The first active object of that name, roots first.</summary>
    public static SceneObject? Find(string name)
    {
        foreach (var root in s_roots)
        {
            if (root.Name == name && root.ActiveSelf)
                return root;
        }

        foreach (var root in s_roots)
        {
            if (root.ActiveSelf && root.Transform.FindActive(name) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Destroys all objects that aren't kept, and creates those of the scene's template.</summary>
    /// <returns>False when there is no such scene; the old one then stays.</returns>
    public static bool Load(string name)
    {
        var template = Assets.Load<Template>("Scenes/" + name);
        if (template == null)
        {
            Log.Error($"scene {name} is missing");
            return false;
        }

        foreach (var root in s_roots.Where(r => !r.IsKept).ToArray())
            root.Release();

        Current = name;
        template.Make(null);
        Loaded?.Invoke(name);
        return true;
    }

    /// <summary>Loads the scene in the next frame.</summary>
    public static SceneLoad LoadAsync(string name) => new(name);

    internal static void AddRoot(SceneObject root)
    {
        s_roots.Add(root);
        root.RefreshActive();
    }

    internal static void RemoveRoot(SceneObject root) => s_roots.Remove(root);

    internal static void DestroyAll()
    {
        while (s_roots.Count > 0)
            s_roots[^1].Release();

        Current = "";
        Loaded = null;
    }
}

/// <summary>A scene that is being loaded.</summary>
public sealed class SceneLoad : IWait
{
    internal SceneLoad(string name) => EngineLoop.Post(() =>
    {
        IsFound = Scene.Load(name);
        IsDone = true;
    });

    public bool IsDone { get; private set; }

    public bool IsFound { get; private set; }

    /// <summary>Progress from 0 to 1.</summary>
    public float Progress => IsDone ? 1 : 0;
}
