using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Entry component of the level editor's scene: shows one battle map without starting the game logic.</summary>
public sealed class LevelEditorInit : Component
{
    public const string SceneName = "SceneLevelEditor";

    /// <summary>Whether a developer has set the map to show.</summary>
    public static bool IsWanted => GameCoreConfig.DeveloperTools && Ground.Length > 0;

    private static string Ground => BaseConfigInfo.GetService("ground");

    protected override void Start()
    {
        BaseLibMgr.InitLib();
        DResources.AllocGameObject("Map/" + Ground);
        XGameStartup.DestroyStartupGo();
    }
}
