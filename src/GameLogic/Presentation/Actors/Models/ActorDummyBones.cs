using System.Numerics;
using BattleCore;
using ModelConfig = ResDef.ModelConfig;

namespace Q9Game;

/// <summary>Switches a body's dummy points between two modes: driving their bones while the body is bound to a saddle, and following them on foot.</summary>
public static class ActorDummyBones
{
    public static void FollowBone(ActorDisplayCmpt display, DummyPoint id) => PlacePoint(display, id, true);

    public static void DriveBone(ActorDisplayCmpt display, DummyPoint id) => PlacePoint(display, id, false);

    /// <summary>Moves the point to its place in the model's config, or to its parent's for the root, and sets its mode.</summary>
    private static void PlacePoint(ActorDisplayCmpt display, DummyPoint id, bool isFollow)
    {
        if (display.ActorDummy.GetDummyPoint(id)?.SceneObject is not { } point)
            return;

        var pos = id == DummyPoint.DM_ACTOR_ROOT ? Vector2.Zero : GetInitPos(display.DisplayInfo.BodyModelConfig, id);
        if (pos is null)
            return;

        DSpine.SetSkeletonUtilityBonePos(point, pos.Value);
        DSpine.ResetSkeletonUtilityBoneFollow(point, isFollow);
    }

    private static Vector2? GetInitPos(ModelConfig? config, DummyPoint id) =>
        config?.DummyPoint.FirstOrDefault(point => point?.DummyPointName == $"{id}") is { } found ? new(found.PosX, found.PosY) : null;
}
