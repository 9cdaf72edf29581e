using Engine;

namespace Q9Game;

/// <summary>Converts joystick and keyboard input into the hero's movement in a battle.</summary>
public sealed class InPutSys : BaseLogicSys<InPutSys>
{
    private readonly ZorVector2 m_moveDir = new();

    /// <summary>The move control on the screen. It registers itself here while it exists.</summary>
    public IUICtrlMove? MoveCtrlUI { get; set; }

    /// <summary>Direction of the hero's movement on the ground; null while he stands.</summary>
    public ZorVector2? MoveDir { get; private set; }

    private static Camera? ViewCamera =>
        (GameRuntime.IsSkillEditor ? SkillEditorCameraMgr.Instance.CurrCamera.OwnCamera : BattleSys.Instance.CameraMgr.m_cam).OrNull();

    public override void OnUpdate()
    {
        if (GameRuntime.IsSkillEditor || BattleSys.Instance.m_levelMgr.IsLoadedStatus)
            UpdateManualMove();
    }

    /// <summary>Stops the hero, as the player has released the move control.</summary>
    public void OnUIManualStop() => HeroStopManualMove();

    public void HeroStopManualMove()
    {
        SendMove(null);
        GameEvent.Get<IBattleLogic>().StopMove();
    }

    /// <summary>Moves the hero in a direction on the screen, which the camera's rotation turns into one in the world.</summary>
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

    /// <summary>Sine and cosine of the camera's turn around the vertical axis, also of one that looks straight down.</summary>
    /// <returns>False while there is no camera.</returns>
    public bool GetCurrentCameraRotation(out float sin, out float cos)
    {
        sin = 0;
        cos = 0;
        if (ViewCamera is not { } camera)
            return false;

        var right = camera.Transform.Right;
        sin = -right.Z;
        cos = right.X;
        return true;
    }

    private void SendMove(ZorVector2? dir)
    {
        MoveDir = dir;
        BattleCoreSys.Instance.SetRuntimeInput(dir is not null, dir);
    }

    private void UpdateManualMove()
    {
        if (MoveCtrlUI is { } control && control.TryGetMoveDir(out var dir))
            StartMoveToScreenDir(dir.x, dir.y);
        else
            HeroStopManualMove();
    }
}
