using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Stands in the scene of the level editor, which needs the services but no game logic. A developer looks at one battle ground there.</summary>
public sealed class LevelEditorInit : Component
{
    public const string SceneName = "SceneLevelEditor";

    /// <summary>A developer has named the ground to be shown.</summary>
    public static bool IsWanted => GameCoreConfig.DeveloperTools && Ground.Length > 0;

    private static string Ground => BaseConfigInfo.GetService("ground");

    protected override void Start()
    {
        BaseLibMgr.InitLib();
        DResources.AllocGameObject("Map/" + Ground);
        XGameStartup.DestroyStartupGo();
    }
}
