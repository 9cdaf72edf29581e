using Engine;

namespace Q9Game;

/// <summary>Turns the skill editor's camera when the view is dragged.</summary>
public sealed class EditorTouchView : UIWindowWidget
{
    protected override void OnCreate() =>
        gameObject.GetOrAdd<EventTrigger>().Add(PointerKind.Drag, static e => SkillEditorCameraMgr.Instance.ProcessCameraDrag(e.Delta));
}
