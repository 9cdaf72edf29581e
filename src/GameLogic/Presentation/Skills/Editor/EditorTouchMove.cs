namespace Q9Game;

/// <summary>The skill editor's joystick. The wheel zooms the editor's camera.</summary>
public sealed class EditorTouchMove() : TouchStick(c_reach)
{
    private const float c_reach = 50, c_minTurn = 0.01f;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var turn = JoyStickMgr.Instance.GetAxis("Mouse ScrollWheel");
        if (MathF.Abs(turn) >= c_minTurn)
            SkillEditorCameraMgr.Instance.CurrCamera.FollowCtrl.ProcessZoom(turn);
    }
}
