/*
 * Holds what a battle is set up from, as a tree of plain records. CSBattleLevelStartParam is the
 * root: it has settings for the whole battle, one CSBattleLevelPlayData per player, and a flag
 * with a data record for each mode. The finish, verification and test messages embed the same root
 * beside the recorded commands, so a replay can begin from the values the battle began with.
 * CSActorBattleData wraps a player's record together with level, experience, revivals and gold.
 */
namespace net;

/// <summary>The start parameters of a battle. Together with the players' commands they determine its course.</summary>
[Record]
public partial class CSBattleLevelStartParam
{
    public uint LevelID, LevelDiffcult;
    public int Fps; // logic frames per second
    public byte SkipFrameMode;
    /// <summary>
    /// PlayerCount is the count that the attribute on PlayerData refers to, so it must match the
    /// entries there, at most 6.
    /// </summary>
    public int RandomSeed, PlayerCount;
    public byte IsAutoFin;
    [Count(nameof(PlayerCount), 6)] public CSBattleLevelPlayData[] PlayerData;
    public int BattleType; // `LevelLogicType`

    // The data of all modes is sent, whether their flags are set or not.
    public byte HasWuJing;
    /// <summary>
    /// Because this is sent even for other modes, its presence proves nothing; HasWuJing tells
    /// whether it applies.
    /// </summary>
    public CSBattleLevelWuJingData WuJingData;
    public byte HasWorldBoss;
    public CSBattleLevelWorldBossData WorldBossData;
    public byte HasWuGuan;
    public CSBattleLevelWuGuanData WuGuanData;
    public byte HasMysticalGrotto;
    public CSBattleLevelMysticalGrottoData MysticalGrottoData;
    public byte HasGodTree;
    public CSBattleGodTreeData GodTreeData;
    public byte HasRoyalBattle;
    /// <summary>
    /// The ratios in here are raw fixed-point longs, whereas WuGuanData and GodTreeData use floats,
    /// so copying between them needs a conversion.
    /// </summary>
    public CSBattleLevelRoyalBattleData RoyalBattleData;
    public byte HasJiangHuBiao;
    public CSBattleLevelJiangHuBiaoData JiangHuBiaoData;
    public byte HasJiangHuBoss;
    public CSBattleJiangHuBossData JiangHuBossData;
    public byte HasElementTowerData;
    public CSBattleElementTowerData ElementTowerData;
    public byte HasJHTaskLevelData;
    public CSBattleJHTaskLevelData JHTaskLevelData;
}

[Record]
public partial class CSBattleLevelPlayData
{
    public CSLevelActorBaseData BaseData;
    /// <summary>
    /// Carries current values such as Hp and Mp, so a battle can start with them below the MaxHP
    /// and MaxMP of AttrData.
    /// </summary>
    public CSLevelActorRunData ActorRunData;
    public CSActorBattleAttrData AttrData;
    /// <summary>
    /// Bare ids without levels, unlike the skill entries of the two mode records below.
    /// </summary>
    [Count<int>("SkillCount", 100)] public List<uint> SkillList;
    public CSWorldBossSkillData WorldBossSkillData;
    public CSBattleGodTreePlayerData GodTreePlayerData;
}

[Record]
public partial class CSActorBattleData
{
    public CSBattleLevelPlayData PlayerData;
    public int ActorLevel, ActorExp;
    /// <summary>
    /// Counts revivals already made, while AutoReliveNum in the player's ActorRunData counts those
    /// left.
    /// </summary>
    public int ReliveCnt; // revivals made
    public int Gold;
}

[Record]
public partial class CSWorldBossSkillData
{
    /// <summary>
    /// The same record returns in CSBattlePlayerRunData with the result, so a change here affects
    /// both start and check data.
    /// </summary>
    [Count<int>("WorldBossSkillCnt", 50)] public List<CSWorldBossSkillEntry> WorldBossSkillList;
}

[Record]
public partial class CSWorldBossSkillEntry { public uint SkillID; public int SkillLevel; }

[Record]
public partial class CSBattleGodTreePlayerData
{
    public int TeamIndex; // 0: the captain
    /// <summary>
    /// CSBattleSkillEntry also serves MysticalGrottoData, where the limit is 10 instead of 4.
    /// </summary>
    [Count<uint>("SkillCnt", 4)] public List<CSBattleSkillEntry> SkillList;
    [Count<uint>("ShenJiCnt", 4)] public List<CSBattleGodTreeShenJiEntry> ShenJiList;
}

[Record]
public partial class CSBattleSkillEntry { public int SkillID, Level; }

[Record]
public partial class CSBattleGodTreeShenJiEntry { public uint ShenJiID; }

/// <summary>Attributes in a battle; the 64-bit ones are raw fixed-point numbers.</summary>
[Record]
public partial class CSActorBattleAttrData
{
    /// <summary>
    /// An int like InitSkillCount and HpCount, hence not fixed-point.
    /// </summary>
    public int MaxHP;
    public long Damage, HurtThrough, JianDamage, NuDamage, ShanDamage, FeiBiaoDamage, CollisionDamageReduce;
    public long BulletDamageReduce, RecoveryHpVal, CritAtkRatio, DodgeRatio, HitRatio, CritAtkMulti;
    public long HeadShotRatio, CollisionDamageReduceRatio, BulletDamageReduceRatio, HurtThroughRatio;
    public long RecoveryHpPercent, HurtAddRatio, BlockDamageRatio, BlockReduceRatio, EquipAttrRatio;
    public long GuaJiRewardRatio, AddExpRatio, AddGetMoneyRatio, MoveSpeed;
    public int InitSkillCount;
    public long ZhaoShiCD, MaxMP, PickUpRange, SkillAttckRangeEnhance, SkillCDReduceRatio, SkillKeepTime;
    public long BallisticVelocityEnhance, BulletThrough, PickUpRangeEnhance, DamageFrequencyReduce;
    public long RepelRatio;
    public int HpCount;
    public long StatusResistance, ExtraMpRatio, BattleRecoveryHpRatio, PetFuShenSkillCDReduce;
    public long HuaShenSkillAddTime, SkillDamageRatio, ShenJiDamageRatio, ShenJiDamageReduceRatio;
    public long MeleeAttackDamageRatio, RemoteAttackDamageRatio, SelectTargetRangeIncrease;
    public long SpiritStoneDisCount, MetalAtk, WoodAtk, WaterAtk, FireAtk, MetalDef, WoodDef, WaterDef;
    public long FireDef, MetalAtkRate, WoodAtkRate, WaterAtkRate, FireAtkRate, MetalAtkTriggerRate;
    public long WoodAtkTriggerRate, WaterAtkTriggerRate, FireAtkTriggerRate, AllElementAtk, AllElementDef;
    public long AllElementRate, AllElementBreakRate, AllElementBreakResistRate, MetalToughnessRate;
    public long WoodToughnessRate, WaterToughnessRate, FireToughnessRate, MetalToughnessRecoverTime;
    public long WoodToughnessRecoverTime, WaterToughnessRecoverTime, FireToughnessRecoverTime;
}
