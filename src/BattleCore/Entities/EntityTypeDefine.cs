namespace BattleCore;

/// <summary>Types of entities with a view. The host registers functions to create and free the views of each.</summary>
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
    EntityEscortCard = 15, // the escorted car
}
