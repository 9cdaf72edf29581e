using Engine;

namespace Q9Game;

/// <summary>Random idle poses for models in windows.</summary>
public static class IdlePose
{
    private const int c_poses = 4;

    /// <summary>Starts a random pose whenever a model is loaded.</summary>
    public static void PoseWhenShown(this UIActorWidget figure) => figure.SetModelCreateCallBack(_ => figure.Pose());

    public static void Pose(this UIActorWidget figure) =>
        figure.UIActor.Animator?.MainAnimator?.SetInteger(AnimatorParamDefine.UIIdleIdx, GameRandom.Instance.Next(1, c_poses + 1));
}
