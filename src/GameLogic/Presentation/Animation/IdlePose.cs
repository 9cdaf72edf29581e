using Engine;

namespace Q9Game;

/// <summary>Random idle poses for models in windows.</summary>
public static class IdlePose
{
    private const int c_poses = 4;

    /// <summary>Starts a random pose whenever a model is loaded.</summary>
    public static void PlayRandomPoseWhenShown(this UIActorWidget widget) => widget.SetModelCreateCallBack(_ => widget.PlayRandomPose());

    public static void PlayRandomPose(this UIActorWidget widget) =>
        widget.UIActor.Animator?.MainAnimator?.SetInteger(AnimatorParamDefine.UIIdleIdx, GameRandom.Instance.Next(1, c_poses + 1));
}
