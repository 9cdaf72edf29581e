namespace BattleCore;

/// <summary>The tuning parameters that the simulation reads.</summary>
public enum FuncIdDef
{
    MaleDefaultBodyID = 14, // id of the model
    FemaleDefaultBodyID = 15, // id of the model
    DefaultClothID = 16, // clothes of the skill editor's hero
    DamageMiniCheckRate = 31, // least damage of a hit, as a fraction of its damage before defence
    UnDeadBuffId = 39, // buff that protects whoever is revived
    SkillReliveRecoveryHpPercent = 42, // fraction of the HP that an automatic revival restores
    PlayerAIID = 50,
    BuffStateBiggerChangeTime = 96, // seconds in which a buff enlarges an actor
    FlockStatusDistScale = 97, // nothing reads it: the walk radii decide who is in the way
    FlockSlowDurTime = 98, // seconds for which a monster is slower after it has steered around another one
    FlockSlowScale = 99, // factor on its speed meanwhile
    CheckWallDist = 100, // distance that actors keep from walls, in addition to their radius
    CheckMonsterColliderDurTime = 110, // seconds between two checks for collision damage
    PlayerMinImpactDurTime = 111, // minimum seconds between two hits that damage a player
    PlayerPushMonsterSpeedScale = 112, // factor on a player's speed while he pushes a monster
    MonsterPushPlayerSpeedScale = 113, // factor on a monster's speed while it pushes a player
    BulletMaxFlyHeight = 145, // limits the gravity, and with it the height, of bullets that fly in an arc
    WorldBossAddPlayerBuff = 202, // id of the buff that players get against a world boss
    WorldBossRandomSkill = 203, // seconds to choose skills before a world boss; the battle doesn't read it
    RecordMaxDamage = 240, // a damage total that passes this starts again from 0, and the times are counted
    ActorPickRange = 264, // distance at which players collect items
    EndlessCountTime = 268, // seconds for choosing skills before the endless challenge
    MergeMaxNum = 281, // number of items in a level from which experience is merged
    MergeGridNum = 282, // number of experience items in a map cell from which they are merged
    EarlyWarningTime = 306, // seconds of a boss's appear state, unless its row has its own
    DamageReduceConst = 310, // damage reduction that halves the damage in the immortal path
    BattleVersion = 500, // version of the battles: recordings of others are rejected
    BattleEndTime = 510, // seconds between the end of a battle and its result
    ColletPickEndDelayTime = 511, // seconds between the end of a battle and the flight of the remaining loot to its owners
    ActorRelivePlaySkillID = 512, // skill that a revived player casts
    ActorHatredUpdateTime = 513, // seconds after which monsters choose again whom they hate most
    ActorBattleHPRecoveryBuffId = 514, // buff with which all players recover slowly
    WorldBossPlayerWeaponSkillID = 515, // stands for the skill of the player's weapon among those against a world boss
}
