namespace BattleCore;

/// <summary>Collision layers for walking, bullets and searches.</summary>
public static class ActorEntityLayer
{
    public static int GetActorWalkColliderLayerMask(bool ignoreBox, bool ignoreWater, bool ignoreSpecialWall)
    {
        var mask = Bit(BattleLayer.BounderLayer);
        if (!ignoreBox)
            mask |= Bit(BattleLayer.ColliderSceneBoxLayer);

        if (!ignoreWater)
            mask |= Bit(BattleLayer.ColliderSceneWater);

        if (!ignoreSpecialWall)
            mask |= Bit(BattleLayer.ColliderSpecialBlock);

        return mask;
    }

    public static int GetAllSceneColliderLayerMask() =>
        Bit(BattleLayer.WalkerLayer) | Bit(BattleLayer.BounderLayer) | Bit(BattleLayer.ColliderSceneBoxLayer);

    public static int GetSceneColliderLayerMask(SkillBulletHitLayerMask data)
    {
        var mask = 0;
        if (data.m_maskGround)
            mask |= Bit(BattleLayer.WalkerLayer);

        if (data.m_maskWall)
            mask |= Bit(BattleLayer.BounderLayer);

        if (data.m_maskItem)
            mask |= Bit(BattleLayer.ColliderSceneBoxLayer);

        return mask;
    }

    /// <summary>
    /// Mask of the scenery and of the shields of the sides that a bullet can hit. In PvP all shields share one layer and are
    /// distinguished by their tag.
    /// </summary>
    public static int GetBulletSceneColliderLayer(ActorEntitySideFilter battleSide, SkillBulletHitLayerMask mask, out int exceptTag)
    {
        var shields = 0;
        if (battleSide.IsMatch(ActorEntitySide.SideAtk))
            shields = Bit(BattleLayer.ColliderAtkBox);
        else if (battleSide.IsMatch(ActorEntitySide.SideDef))
            shields = Bit(BattleLayer.ColliderDefBox);

        exceptTag = battleSide.GetExceptTag();
        return shields | GetSceneColliderLayerMask(mask);
    }

    /// <summary>Layer number (not a mask) of a shield of that side; 0 for sides without shields.</summary>
    public static int GetShiledLayer(ActorEntitySide actorSide, out int colliderTag)
    {
        colliderTag = PvpTag(actorSide);
        if (actorSide == ActorEntitySide.SideAtk || colliderTag != 0)
            return BattleLayer.ColliderAtkBox;

        return actorSide == ActorEntitySide.SideDef ? BattleLayer.ColliderDefBox : 0;
    }

    /// <summary>Layer of an actor's body; 0 for sides without a layer in the map grid.</summary>
    public static int GetActorLayer(ActorEntitySide side)
    {
        if (side == ActorEntitySide.SideAtk || PvpTag(side) != 0)
            return BattleLayer.ActorAtkLayer;

        return side == ActorEntitySide.SideDef ? BattleLayer.ActorDefLayer : 0;
    }

    /// <summary>Collision tag of a PvP side, 1 to 16; 0 for other sides.</summary>
    internal static int PvpTag(ActorEntitySide side) =>
        side is >= ActorEntitySide.SidePvp1 and < ActorEntitySide.SidePvpMax ? side - ActorEntitySide.SidePvp1 + 1 : 0;

    private static int Bit(int layer) => 1 << layer;
}
