namespace Q9Game;

/// <summary>Covers the skill editor's screen: one stick moves the actor, drags beside it turn the camera.</summary>
public sealed class SkillEditorTouchCtrlUI : UIWindow
{
    public override ModalType GetModalType() => ModalType.NoneType;

    protected override void OnCreate()
    {
        CreateWidget<EditorTouchMove>("ContentAnchorNode/TouchCanvas");
        CreateWidget<EditorTouchView>("ContentAnchorNode/StaticCanvas");
    }
}
