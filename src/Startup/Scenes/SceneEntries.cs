/*
 * Attaches a scene's entry component when the scene loads, which starts that scene's code.
 * Register must run before the first scene is loaded.
 */
using Engine;

namespace Q9Game;

/// <summary>Adds the entry component of each scene to its root object.</summary>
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
        Scene.Loaded += AddEntryBehaviour;
    }

    private static void AddEntryBehaviour(string scene)
    {
        // Scenes outside the table are left alone; a listed one needs a root object with the
        // scene's name, or First throws.
        if (s_entries.TryGetValue(scene, out var entry))
            Scene.Roots.First(r => r.Name == scene).Add(entry);
    }
}
