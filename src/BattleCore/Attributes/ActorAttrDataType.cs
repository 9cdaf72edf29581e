namespace BattleCore;

/// <summary>Ids of the actors' attributes, as in the tables.</summary>
public enum ActorAttrDataType
{
    None = 0,
    MaxHp,
    Damage,
    HurtThrough, // ignores this much of the target's DamageReduce
    JianDamage, // added to each hit of a hero with a sword
    NuDamage, // with a crossbow
    ShanDamage, // with a fan
    FeiBiaoDamage, // with throwing knives
    CollisionDamageReduce, // subtracted from the damage of collisions
    BulletDamageReduce, // of bullets
    DamageReduce, // of all hits
    RecoveryHpVal, // added to each heal by buffs
    CritAtkRatio,
    DodgeRatio,
    HitRatio,
    CritAtkMulti, // fraction that a critical hit adds to the attack
    HeadShotRatio, // probability of killing at once
    CollisionDamageReduceRatio, // fraction by which the damage of collisions is less
    BulletDamageReduceRatio, // of bullets
    DamageReduceRatio, // of all hits
    HurtThroughRatio, // ignores this much of the target's DamageReduceRatio
    RecoveryHpPercent, // increases heals by buffs: 0.1 makes them 210%, because the increased amount is added to the original one
    HurtAddRatio, // increases the damage that the actor itself takes
    BlockDamageRatio, // probability of a block
    BlockReduceRatio, // fraction of the damage that a block prevents
    EquipAttrRatio, // the battle doesn't read it
    GuaJiRewardRatio, // the battle doesn't read it
    AddExpRatio, // fraction that is added to collected experience
    AddGetMoneyRatio, // fraction that is added to collected gold
    MoveSpeed,
    InitSkillCount, // number of skills that the player can choose at the start
    ZhaoShiCD, // fraction by which the cooldown of special moves is shorter
    MaxMp,
    PickUpRange, // fraction that is added to the range
    SkillAttckRangeEnhance, // fraction by which areas and bullets are larger
    SkillCDReduceRatio, // fraction by which the intervals of triggered skills are shorter
    SkillKeepTime, // fraction that is added to the duration
    BallisticVelocityEnhance, // fraction by which bullets are faster
    BulletThrough, // number of additional actors that a bullet passes through
    PickUpRangeEnhance, // the battle doesn't read it
    DamageFrequencyReduce, // fraction by which the interval between an area's strikes is shorter
    RepelRatio, // the attacker's increases a knock-back, the target's reduces it
    HpCount, // number of HP bars
    StatusResistance, // fraction by which harmful states are shorter
    ExtraMpRatio, // fraction that is added to MP gained
    BattleRecoveryHpRatio, // fraction of the maximum HP that natural recovery restores at a time
    XiuLianXiuWeiRatio, // the battle doesn't read it
    PetFuShenSkillCDReduce, // like SkillCDReduceRatio, for pets
    HuaShenSkillAddTime, // seconds that are added to a transformation
    SkillDamageRatio, // fraction that is added to the damage of skills
    ShenJiDamageRatio, // fraction that is added to the machines' damage
    ShenJiDamageReduceRatio, // fraction that is added to the machines' damage reduction
    SelectTargetRangeIncrease = 53, // fraction that is added to the range of bullets and of searches
    MeleeAttackDamageRatio = 55, // fraction that is added to the damage of attacks from near, in the immortal path
    RemoteAttackDamageRatio, // the same for attacks from afar
    SpiritStoneDisCount, // fraction by which skills in a level's shop are cheaper
    MetalAtk, // damage that the element adds to a hit
    WoodAtk,
    WaterAtk,
    FireAtk,
    MetalDef, // reduces that damage
    WoodDef,
    WaterDef,
    FireDef,
    MetalAtkRate, // fraction that is added to the rest of that damage
    WoodAtkRate,
    WaterAtkRate,
    FireAtkRate,
    MetalAtkTriggerRate, // probability that the element takes part in a hit
    WoodAtkTriggerRate,
    WaterAtkTriggerRate,
    FireAtkTriggerRate,
    AllElementAtk, // these three count for all elements
    AllElementDef,
    AllElementRate,
    AllElementBreakRate, // fraction that is added to the damage to toughness
    AllElementBreakResistRate, // reduces AllElementBreakRate
    MetalToughnessRate, // toughness as a fraction of the maximum HP; 0: the element can't be broken
    WoodToughnessRate,
    WaterToughnessRate,
    FireToughnessRate,
    MetalToughnessRecoverTime, // seconds after a break until the element can be damaged again
    WoodToughnessRecoverTime,
    WaterToughnessRecoverTime,
    FireToughnessRecoverTime,
    Count,
}
