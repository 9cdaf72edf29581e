namespace ResDef;

[Record]
public partial class AttrDataConfig
{
    public int AttrID;
    [Text(256)] public string AttrName;
    public byte IsBaseAttr; // nothing reads it
    public byte IsShow; // 1: shown in attribute panels
    public byte IsBattleShow; // 1: shown in the battle's attribute panel
    public byte IsShowPercent; // 1: shown as a percentage
    public float FightValWeight; // fight value for each unit of the attribute
    public int FightValType; // 1: added to the sum, 2: added to the factor on the sum, 3: a factor of its own
    public float PetValWeight; // as FightValWeight, for pets; nothing reads it
    public float FightValCalcBase; // subtracted from the value before it is shown
    public float PetFightValCalcBase; // as FightValCalcBase, for pets; nothing reads it
}

/// <summary>The attributes a player starts from; the table has one row.</summary>
[Record]
public partial class DefaultAttConfig
{
    public int MaxHP;
    public int MaxMP; // energy
    public int Damage; // attack of the hero shown in the skill editor
    public float CritAtkRatio; // probability of a critical hit, 0 to 1
    public float CritAtkMulti; // fraction added to the damage by a critical hit
    public float HpRecover; // nothing reads it
    public float MoveSpeed; // units per second
    public int HpCount; // number of HP bars
    public float MetalAtkRate, WoodAtkRate, WaterAtkRate, FireAtkRate; // fraction added to the damage of an attack when its element takes effect
    public float MetalAtkTriggerRate; // probability that an attack's element takes effect, 0 to 1
    public float WoodAtkTriggerRate, WaterAtkTriggerRate, FireAtkTriggerRate; // probability that an attack's element takes effect, 0 to 1
    public float AllElementBreakRate; // fraction added to the toughness that its elements break
}

[Record]
public partial class ResAttrImpactData
{
    public short DataType; // `ActorAttrDataType`
    public byte AddType; // `ActorAttrAddType`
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
