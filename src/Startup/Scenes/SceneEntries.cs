using Engine;

namespace Q9Game;

/// <summary>Each scene begins with a behaviour of its own, which sits on the scene's root.</summary>
public static class SceneEntries
{
    private static readonly Dictionary<string, Type> s_entries = new()
    {
        ["SceneRelease"] = typeof(XGameStartup),
        ["Scene_obbdownload"] = typeof(ObbDownBehaviour),
        ["SceneMain"] = typeof(GameMain),
        [GameSkillEditorMain.SceneName] = typeof(GameSkillEditorMain),
        [LevelEditorInit.SceneName] = typeof(LevelEditorInit),
    };

    public static void Register()
    {
        Elements.Add(typeof(StartupUITextIDBinder).Assembly);
        Scene.Loaded += Begin;
    }

    private static void Begin(string scene)
    {
        if (s_entries.TryGetValue(scene, out var entry)) Scene.Roots.First(r => r.Name == scene).Add(entry);
    }
}
