namespace ResDef;

[Record]
public partial class AttrDataConfig
{
    public int AttrID;
    [Text(256)] public string AttrName;
    public byte IsBaseAttr;
    public byte IsShow; // in attribute panels
    public byte IsBattleShow; // in the battle's attribute panel
    public byte IsShowPercent;
    public float FightValWeight; // what one of it adds to the fighting power
    public int FightValType; // 1: summed, 2: added to the sum's multiplier, 3: a factor of its own
    public float PetValWeight;
    public float FightValCalcBase; // taken off the value before it is shown
    public float PetFightValCalcBase;
}

/// <summary>The attributes a player starts from; the table has one row.</summary>
[Record]
public partial class DefaultAttConfig
{
    public int MaxHP; // its health
    public int MaxMP; // its energy
    public int Damage; // attack of the hero on show in the skill editor
    public float CritAtkRatio; // the chance of a critical hit, 1 for always
    public float CritAtkMulti; // what a critical hit adds, 1 for twice the damage
    public float HpRecover;
    public float MoveSpeed; // units in a second
    public int HpCount; // how many bars of health
    public float MetalAtkRate, WoodAtkRate, WaterAtkRate, FireAtkRate; // what an attack of this element adds, 1 for twice its damage
    public float MetalAtkTriggerRate; // the chance of that, 1 for always
    public float WoodAtkTriggerRate, WaterAtkTriggerRate, FireAtkTriggerRate; // the chance of that, 1 for always
    public float AllElementBreakRate; // how much more toughness its elements break
}

[Record]
public partial class ResAttrImpactData
{
    public short DataType; // ActorAttrDataType
    public byte AddType; // ActorAttrAddType
    public float Value;
}

public enum ActorAttrAddType
{
    INVAL_VAL = 0,
    ABSOLUTE_VAL = 1,
    SUM_PERCENT_VAL = 2,
    MUL_PERCENT_VAL = 3,
}

public enum ActorAttrDataType
{
    None = 0, MaxHp, Damage, HurtThrough, JianDamage, NuDamage, ShanDamage, FeiBiaoDamage,
    CollisionDamageReduce = 8, BulletDamageReduce, DamageReduce, RecoveryHpVal, CritAtkRatio, DodgeRatio,
    HitRatio = 14, CritAtkMulti, HeadShotRatio, CollisionDamageReduceRatio, BulletDamageReduceRatio,
    DamageReduceRatio = 19, HurtThroughRatio, RecoveryHpPercent, HurtAddRatio, BlockDamageRatio,
    BlockReduceRatio = 24, EquipAttrRatio, GuaJiRewardRatio, AddExpRatio, AddGetMoneyRatio, MoveSpeed,
    InitSkillCount = 30, ZhaoShiCD, MaxMp, PickUpRange, SkillAttckRangeEnhance, SkillCDReduceRatio,
    SkillKeepTime = 36, BallisticVelocityEnhance, BulletThrough, PickUpRangeEnhance, DamageFrequencyReduce,
    RepelRatio = 41, HpCount, StatusResistance, ExtraMpRatio, BattleRecoveryHpRatio, XiuLianXiuWeiRatio,
    PetFuShenSkillCDReduce = 47, HuaShenSkillAddTime, SkillDamageRatio, ShenJiDamageRatio,
    ShenJiDamageReduceRatio = 51, SelectTargetRangeIncrease = 53, MeleeAttackDamageRatio = 55,
    RemoteAttackDamageRatio = 56, SpiritStoneDisCount, MetalAtk, WoodAtk, WaterAtk, FireAtk, MetalDef,
    WoodDef = 63, WaterDef, FireDef, MetalAtkRate, WoodAtkRate, WaterAtkRate, FireAtkRate,
    MetalAtkTriggerRate = 70, WoodAtkTriggerRate, WaterAtkTriggerRate, FireAtkTriggerRate, AllElementAtk,
    AllElementDef = 75, AllElementRate, AllElementBreakRate, AllElementBreakResistRate, MetalToughnessRate,
    WoodToughnessRate = 80, WaterToughnessRate, FireToughnessRate, MetalToughnessRecoverTime,
    WoodToughnessRecoverTime = 84, WaterToughnessRecoverTime, FireToughnessRecoverTime,
}
