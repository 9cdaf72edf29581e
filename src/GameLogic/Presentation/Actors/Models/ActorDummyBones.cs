using System.Numerics;
using BattleCore;
using ModelConfig = ResDef.ModelConfig;

namespace Q9Game;

/// <summary>The points by which a body is tied to a saddle. While it rides they lead their bones; on foot they follow them.</summary>
public static class ActorDummyBones
{
    public static void Free(ActorDisplayCmpt display, DummyPoint id) => Place(display, id, true);

    public static void Lead(ActorDisplayCmpt display, DummyPoint id) => Place(display, id, false);

    /// <summary>The model's row says where the point that is bound stands; the root stands at its parent.</summary>
    private static void Place(ActorDisplayCmpt display, DummyPoint id, bool isFollow)
    {
        if (display.ActorDummy.GetDummyPoint(id)?.SceneObject is not { } point) return;
        Vector2? pos = id == DummyPoint.DM_ACTOR_ROOT ? Vector2.Zero : InitPosOf(display.DisplayInfo.BodyModelConfig, id);
        if (pos is null) return;
        DSpine.SetSkeletonUtilityBonePos(point, pos.Value);
        DSpine.ResetSkeletonUtilityBoneFollow(point, isFollow);
    }

    private static Vector2? InitPosOf(ModelConfig? config, DummyPoint id) =>
        config?.DummyPoint.FirstOrDefault(point => point?.DummyPointName == $"{id}") is { } found ? new(found.PosX, found.PosY) : null;
}
