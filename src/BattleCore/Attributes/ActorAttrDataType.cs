namespace BattleCore;

/// <summary>Ids of the actors' attributes, as in the tables.</summary>
public enum ActorAttrDataType
{
    None = 0,
    MaxHp,
    Damage,
    HurtThrough, // ignores this much of the target's DamageReduce
    JianDamage,
    NuDamage,
    ShanDamage,
    FeiBiaoDamage,
    CollisionDamageReduce,
    BulletDamageReduce,
    DamageReduce,
    RecoveryHpVal,
    CritAtkRatio,
    DodgeRatio,
    HitRatio,
    CritAtkMulti, // fraction that a critical hit adds to the attack
    HeadShotRatio, // probability of killing at once
    CollisionDamageReduceRatio,
    BulletDamageReduceRatio,
    DamageReduceRatio,
    HurtThroughRatio, // ignores this much of the target's DamageReduceRatio
    RecoveryHpPercent,
    HurtAddRatio, // increases the damage that the actor itself takes
    BlockDamageRatio, // probability of a block
    BlockReduceRatio, // fraction of the damage that a block prevents
    EquipAttrRatio,
    GuaJiRewardRatio,
    AddExpRatio,
    AddGetMoneyRatio,
    MoveSpeed,
    InitSkillCount,
    ZhaoShiCD, // fraction by which the cooldown of special moves is shorter
    MaxMp,
    PickUpRange, // fraction that is added to the range
    SkillAttckRangeEnhance,
    SkillCDReduceRatio,
    SkillKeepTime, // fraction that is added to the duration
    BallisticVelocityEnhance,
    BulletThrough, // number of additional actors that a bullet passes through
    PickUpRangeEnhance,
    DamageFrequencyReduce, // fraction by which the interval between an area's strikes is shorter
    RepelRatio, // the attacker's increases a knock-back, the target's reduces it
    HpCount, // number of HP bars
    StatusResistance,
    ExtraMpRatio,
    BattleRecoveryHpRatio,
    XiuLianXiuWeiRatio,
    PetFuShenSkillCDReduce,
    HuaShenSkillAddTime, // seconds that are added to a transformation
    SkillDamageRatio,
    ShenJiDamageRatio,
    ShenJiDamageReduceRatio,
    SelectTargetRangeIncrease = 53,
    MeleeAttackDamageRatio = 55,
    RemoteAttackDamageRatio,
    SpiritStoneDisCount, // fraction by which skills in a level's shop are cheaper
    MetalAtk,
    WoodAtk,
    WaterAtk,
    FireAtk,
    MetalDef,
    WoodDef,
    WaterDef,
    FireDef,
    MetalAtkRate,
    WoodAtkRate,
    WaterAtkRate,
    FireAtkRate,
    MetalAtkTriggerRate,
    WoodAtkTriggerRate,
    WaterAtkTriggerRate,
    FireAtkTriggerRate,
    AllElementAtk,
    AllElementDef,
    AllElementRate,
    AllElementBreakRate,
    AllElementBreakResistRate,
    MetalToughnessRate,
    WoodToughnessRate,
    WaterToughnessRate,
    FireToughnessRate,
    MetalToughnessRecoverTime,
    WoodToughnessRecoverTime,
    WaterToughnessRecoverTime,
    FireToughnessRecoverTime,
    Count,
}
