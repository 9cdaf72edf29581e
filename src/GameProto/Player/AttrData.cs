/*
 * Transfers a character's attributes in two forms. CSActorAttrKvData lists pairs of number and
 * value, so it can hold just some attributes, while CSActorAttrData has a fixed field for each
 * one. Records are written in the order of their fields, as the offsets in Pkg show for the heads,
 * so the order in CSActorAttrData is part of the protocol.
 */
namespace net;

[Message(2031)]
public partial class CSNotifyKvAttrData { public CSActorAttrKvData KvAttrData; }

[Record]
public partial class CSActorAttrKvData
{
    /// <summary>
    /// Whole numbers have a list of their own because a float can't hold each int above 16,777,216
    /// exactly. The count is a byte, so the limit of 100 can't be raised past 255 without a wider
    /// type.
    /// </summary>
    [Count<byte>("AttrItemNum", 100)] public List<CSActorAttrKvItem> AttrItem;
    [Count<byte>("AttrFloatItemNum", 100)] public List<CSActorAttrKvFloatItem> AttrFloatItem;
}

[Record]
public partial class CSActorAttrKvItem
{
    /// <summary>
    /// Two bytes wide, unlike the one-byte AttrID of CSExtraAttrEntry, so numbers above 255 fit
    /// here but not there.
    /// </summary>
    public ushort AttrID; // `ActorAttrDataType`
    public int Value;
}

[Record]
public partial class CSActorAttrKvFloatItem
{
    public ushort AttrID; // `ActorAttrDataType`
    public float Value;
}

[Record]
public partial class CSActorAttrData
{
    public int MaxHP;
    public float Damage, HurtThrough, JianDamage, NuDamage, ShanDamage, FeiBiaoDamage,
        CollisionDamageReduce, BulletDamageReduce, DamageReduce, RecoveryHpVal, CritAtkRatio, DodgeRatio,
        HitRatio, CritAtkMulti, HeadShotRatio, CollisionDamageReduceRatio, BulletDamageReduceRatio,
        DamageReduceRatio, HurtThroughRatio, RecoveryHpPercent, HurtAddRatio, BlockDamageRatio,
        BlockReduceRatio, EquipAttrRatio, GuaJiRewardRatio, AddExpRatio, AddGetMoneyRatio, MoveSpeed;
    /// <summary>
    /// An int between floats, and the 30th field. Moving it to join the other ints would make the
    /// other side read every value in between wrongly.
    /// </summary>
    public int InitSkillCount;
    public float ZhaoShiCD, MaxMP, PickUpRange, SkillAttckRangeEnhance, SkillCDReduceRatio, SkillKeepTime,
        BallisticVelocityEnhance, BulletThrough, PickUpRangeEnhance, DamageFrequencyReduce, RepelRatio;
    public int HpCount;
    public float StatusResistance, ExtraMpRatio, BattleRecoveryHpRatio, XiuLianXiuWeiRatio,
        PetFuShenSkillCDReduce, HuaShenSkillAddTime, SkillDamageRatio, ShenJiDamageRatio,
        ShenJiDamageReduceRatio, MeleeAttackDamageRatio, RemoteAttackDamageRatio,
        SelectTargetRangeIncrease, SpiritStoneDisCount, MetalAtk, WoodAtk, WaterAtk, FireAtk, MetalDef,
        WoodDef, WaterDef, FireDef, MetalAtkRate, WoodAtkRate, WaterAtkRate, FireAtkRate,
        MetalAtkTriggerRate, WoodAtkTriggerRate, WaterAtkTriggerRate, FireAtkTriggerRate, AllElementAtk,
        AllElementDef, AllElementRate, AllElementBreakRate, AllElementBreakResistRate, MetalToughnessRate,
        WoodToughnessRate, WaterToughnessRate, FireToughnessRate, MetalToughnessRecoverTime,
        WoodToughnessRecoverTime, WaterToughnessRecoverTime, FireToughnessRecoverTime;
}
