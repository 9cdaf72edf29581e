namespace BattleCore;

/// <summary>The kinds of things with a view; the host registers a pair of view functions for each.</summary>
public enum EntityTypeDefine
{
    EntityHero = 1,
    EntityMonster = 2,
    EntityPet = 3,
    EntityFlyBullet = 4,
    EntityLightChainBullet = 5,
    EntityRayBullet = 6,
    EntityShootPointBullet = 7,
    EntityMapItem = 8,
    EntityTrap = 9,
    BattleLevelLogic = 10,
    EntityMapCollectItem = 11,
    EntityLevelMapCtrl = 12,
    EntityBattleCamera = 13,
    EntityNpc = 14,
    EntityEscortCard = 15,
}
