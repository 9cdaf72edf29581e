namespace BattleCore;

/// <summary>The tuning parameters that the simulation reads.</summary>
public enum FuncIdDef
{
    MaleDefaultBodyID = 14,
    FemaleDefaultBodyID = 15,
    DefaultClothID = 16,
    DamageMiniCheckRate = 31,
    UnDeadBuffId = 39,
    SkillReliveRecoveryHpPercent = 42,
    PlayerAIID = 50,
    BuffStateBiggerChangeTime = 96,
    FlockStatusDistScale = 97, // nothing reads it: the walk radii decide who is in the way
    FlockSlowDurTime = 98,
    FlockSlowScale = 99,
    CheckWallDist = 100,
    CheckMonsterColliderDurTime = 110,
    PlayerMinImpactDurTime = 111,
    PlayerPushMonsterSpeedScale = 112,
    MonsterPushPlayerSpeedScale = 113,
    BulletMaxFlyHeight = 145,
    WorldBossAddPlayerBuff = 202,
    WorldBossRandomSkill = 203, // seconds to choose skills before a world boss; the battle doesn't read it
    RecordMaxDamage = 240,
    ActorPickRange = 264,
    EndlessCountTime = 268,
    MergeMaxNum = 281,
    MergeGridNum = 282,
    EarlyWarningTime = 306,
    DamageReduceConst = 310,
    BattleVersion = 500,
    BattleEndTime = 510,
    ColletPickEndDelayTime = 511,
    ActorRelivePlaySkillID = 512,
    ActorHatredUpdateTime = 513,
    ActorBattleHPRecoveryBuffId = 514,
    WorldBossPlayerWeaponSkillID = 515,
}
