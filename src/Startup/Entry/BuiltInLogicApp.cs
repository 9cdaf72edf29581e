/*
 * Passes the component's life cycle on to the static GameLogicMain and holds no state itself.
 * GameMain enters through InitInGameMode, GameSkillEditorMain through InitInSkillEditorMode, both
 * after the fixed-point tables are loaded, since a failed load returns before this call.
 */
using ZorGame;

namespace Q9Game;

/// <summary>Forwards the engine's calls to the game logic that is part of the program.</summary>
public sealed class BuiltInLogicApp : BBehaviourSingleton<BuiltInLogicApp>
{
    public void InitInGameMode() => GameLogicMain.Init();

    public void InitInSkillEditorMode() => GameLogicMain.InitInSkillEditorMode();

    protected override void Start() => GameLogicMain.Start();

    protected override void Update() => GameLogicMain.Update();

    protected override void LateUpdate() => GameLogicMain.LateUpdate();

    protected override void FixedUpdate() => GameLogicMain.FixedUpdate();

    protected override void OnDestroy() => GameLogicMain.Destroy();

    protected override void OnPause(bool paused) => GameLogicMain.OnApplicationPause(paused);
}
