using Engine;

namespace Q9Game;

/// <summary>Turns what the player does into the battle's input.</summary>
public sealed class InPutSys : BaseLogicSys<InPutSys>
{
    private readonly ZorVector2 m_moveDir = new();

    /// <summary>The move control on the screen. It sets itself here and takes itself away.</summary>
    public IUICtrlMove? MoveCtrlUI { get; set; }

    /// <summary>Where the player sends his hero, on the ground; none while he lets him stand.</summary>
    public ZorVector2? MoveDir { get; private set; }

    private static Camera? ViewCamera =>
        (GameRuntime.IsSkillEditor ? SkillEditorCameraMgr.Instance.CurrCamera.OwnCamera : BattleSys.Instance.CameraMgr.m_cam).OrNull();

    public override void OnUpdate()
    {
        if (GameRuntime.IsSkillEditor || BattleSys.Instance.m_levelMgr.IsLoadedStatus) UpdateManualMove();
        DeveloperKeys.Update();
    }

    /// <summary>The move control was let go.</summary>
    public void OnUIManualStop() => HeroStopManualMove();

    public void HeroStopManualMove()
    {
        SendMove(null);
        GameEvent.Get<IBattleLogic>().StopMove();
    }

    /// <param name="dragX">On the screen, to the right; the camera's turn decides where that is in the world.</param>
    public void StartMoveToScreenDir(float dragX, float dragY)
    {
        if (!GetCurrentCameraRotation(out var sin, out var cos))
        {
            SendMove(null);
            return;
        }

        m_moveDir.Set((cos * dragX) + (sin * dragY), (cos * dragY) - (sin * dragX));
        m_moveDir.Normalize();
        SendMove(m_moveDir);
        GameEvent.Get<IBattleLogic>().StartMove();
    }

    /// <returns>False while there is no camera.</returns>
    public bool GetCurrentCameraRotation(out float sin, out float cos)
    {
        (sin, cos) = ViewCamera is { } camera ? MathF.SinCos(Angles.ToRadians(camera.Transform.Euler.Y)) : (0, 0);
        return ViewCamera is not null;
    }

    private void SendMove(ZorVector2? dir)
    {
        MoveDir = dir;
        BattleCoreSys.Instance.SetRuntimeInput(dir is not null, dir);
    }

    private void UpdateManualMove()
    {
        if (MoveCtrlUI is { } control && control.TryGetMoveDir(out var dir)) StartMoveToScreenDir(dir.x, dir.y);
        else HeroStopManualMove();
    }
}
