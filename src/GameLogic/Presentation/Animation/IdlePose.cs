using Engine;

namespace Q9Game;

/// <summary>A figure that has just come into a window doesn't stand there stiffly.</summary>
public static class IdlePose
{
    private const int c_poses = 4;

    /// <summary>Lets the figure look around, or something of the kind, whenever it changes.</summary>
    public static void PoseWhenShown(this UIActorWidget figure) => figure.SetModelCreateCallBack(_ => figure.Pose());

    public static void Pose(this UIActorWidget figure) =>
        figure.UIActor.Animator?.MainAnimator?.SetInteger(AnimatorParamDefine.UIIdleIdx, GameRandom.Instance.Next(1, c_poses + 1));
}
