using BattleCore;

namespace Q9Game;

/// <summary>The scene layers of the battle's sides.</summary>
public static class ActorLayer
{
    public static int GetActorLayerBySide(ActorEntitySide side)
    {
        if (side == ActorEntitySide.SideNone)
            return GameLayer.ActorNoneLayer;

        if (side is ActorEntitySide.SideAtk or >= ActorEntitySide.SidePvp1 and < ActorEntitySide.SidePvpMax)
            return GameLayer.ActorAtkLayer;

        DLogger.Assert(side == ActorEntitySide.SideDef);
        return GameLayer.ActorDefLayer;
    }

    /// <summary>Layers of the scene's colliders that stop a bullet.</summary>
    public static int GetSceneColliderLayerMask(SkillBulletHitLayerMask data) => ActorEntityLayer.GetSceneColliderLayerMask(data);
}
