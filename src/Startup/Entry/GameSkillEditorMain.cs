using Engine;

namespace Q9Game;

/// <summary>Stands in the scene of the skill editor and starts the game logic for it.</summary>
public sealed class GameSkillEditorMain : Component
{
    protected override void Start()
    {
        BaseLibMgr.InitLib();
        if (!FixedLibTables.Load()) return;
        EngineLodMgr.Instance.m_lodLevel = EngineLodLevel.MediumLevel;
        BuiltInLogicApp.Instance.InitInSkillEditorMode();
    }
}
