using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Entry component of the skill editor's scene: starts the game logic for it.</summary>
public sealed class GameSkillEditorMain : Component
{
    public const string SceneName = "SceneSkillEditor";

    /// <summary>Whether a developer has set the skill to show.</summary>
    public static bool IsWanted => GameCoreConfig.DeveloperTools && ReadNumberSetting("skill") > 0;

    protected override void Start()
    {
        ZorNativeMgr.Init();
        BaseLibMgr.InitLib();
        if (!FixedLibTables.Load())
            return;

        EngineLodMgr.Instance.m_lodLevel = EngineLodLevel.MediumLevel;
        AssetVersionMgr.Instance.Init();
        BuiltInLogicApp.Instance.InitInSkillEditorMode();
        SceneObject.Add<SkillPreviewBehaviour>().m_preview.Show(ReadNumberSetting("caster"), ReadNumberSetting("skill"));
    }

    private static uint ReadNumberSetting(string key) => uint.TryParse(BaseConfigInfo.GetService(key), out var id) ? id : 0;
}
