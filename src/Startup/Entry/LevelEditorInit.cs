using Engine;

namespace Q9Game;

/// <summary>Stands in the scene of the level editor, which needs the services but no game logic.</summary>
public sealed class LevelEditorInit : Component
{
    protected override void Start() => BaseLibMgr.InitLib();
}
