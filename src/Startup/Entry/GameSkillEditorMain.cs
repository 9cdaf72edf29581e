using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Stands in the scene of the skill editor and starts the game logic for it.</summary>
public sealed class GameSkillEditorMain : Component
{
    public const string SceneName = "SceneSkillEditor";

    /// <summary>A developer has named the skill to be shown.</summary>
    public static bool IsWanted => GameCoreConfig.DeveloperTools && Setting("skill") > 0;

    protected override void Start()
    {
        ZorNativeMgr.Init();
        BaseLibMgr.InitLib();
        if (!FixedLibTables.Load()) return;
        EngineLodMgr.Instance.m_lodLevel = EngineLodLevel.MediumLevel;
        AssetVersionMgr.Instance.Init();
        BuiltInLogicApp.Instance.InitInSkillEditorMode();
        SceneObject.Add<SkillPreviewBehaviour>().m_preview.Show(Setting("caster"), Setting("skill"));
    }

    private static uint Setting(string key) => uint.TryParse(BaseConfigInfo.GetService(key), out var id) ? id : 0;
}
