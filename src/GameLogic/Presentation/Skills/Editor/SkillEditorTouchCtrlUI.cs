namespace Q9Game;

/// <summary>Controls of the skill editor: a joystick moves the actor, drags beside it rotate the camera.</summary>
public sealed class SkillEditorTouchCtrlUI : UIWindow
{
    public override ModalType GetModalType() => ModalType.NoneType;

    protected override void OnCreate()
    {
        CreateWidget<EditorTouchMove>("ContentAnchorNode/TouchCanvas");
        CreateWidget<EditorTouchView>("ContentAnchorNode/StaticCanvas");
    }
}
