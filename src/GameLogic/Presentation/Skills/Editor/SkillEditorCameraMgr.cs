/*
 * Loads the editor's camera when the system starts, lets it follow the actor under the player's
 * control, and moves it in each late update. Drags come in through ProcessCameraDrag, while
 * zooming goes straight to CurrCamera's controller.
 */
using System.Numerics;

namespace Q9Game;

/// <summary>Shows the skill editor's battle through a camera of its own.</summary>
public sealed class SkillEditorCameraMgr : BaseLogicSys<SkillEditorCameraMgr>
{
    private const string c_cameraPath = "Camera/SkillEditorCamera";

    public EditorGameCamera CurrCamera { get; } = new();

    public override bool OnInit()
    {
        CurrCamera.InitCamera(c_cameraPath);
        // Has to come after InitCamera, because the setter does nothing without a camera.
        CurrCamera.Enabled = true;
        CurrCamera.FollowCtrl.ResetFollow();
        ActorManager.Instance.OnActorCreate += OnActorCreate;
        return true;
    }

    public override void OnLateUpdate() => CurrCamera.LateUpdate();

    public void ProcessCameraDrag(Vector2 dragAngle) => CurrCamera.FollowCtrl.ProcessDrag(dragAngle);

    private void OnActorCreate(GameActor actor)
    {
        if (actor.IsCtrlActor)
            CurrCamera.SetFollowActor(actor.LogicTrans);
    }
}
