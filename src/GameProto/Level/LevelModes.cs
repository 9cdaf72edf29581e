namespace net;

[Record]
public partial class CSBattleLevelWuJingData
{
    public int BeginWave; // 0: the first
    public int WJReRandSkillNum; // re-rolls made
    public int IsJumpWave; // 1: starts from a later wave
    public int RecordWave;
}

[Record]
public partial class CSBattleLevelWorldBossData
{
    public int HpMaxRecordCnt, HP; // remaining bars, and the HP of the current one
    public int MaxHpMaxRecordCnt, MaxHP; // bars at the start, and the HP of a full one
    public int Damage; // the boss's attack
    public long DamageReduce; // a whole number
    public int WorldBossBuyReRandSkillCnt, WorldBossStartSkillCnt; // re-rolls made, and the level that the hero starts at
    public uint BattleTime; // seconds already fought
    [Count<int>("SkillCount", 20)] public List<CSBattleLevelWorldSkillEntry> SkillList;
}

[Record]
public partial class CSBattleLevelWorldSkillEntry { public int SkillID, Level; }

[Record]
public partial class CSBattleLevelWuGuanData
{
    public ulong RivalRoleID;
    [Count<int>("BattleCnt", 6)] public List<CSWuGuanBattleUnitEntry> BattleList;
    public float AtkAddRatio, HPAddRatio, ReduceDamageRatio; // ratios for the monsters
}

[Record]
public partial class CSWuGuanBattleUnitEntry
{
    public int SlotID;
    public int SlotType; // `WuGuanUnitType`
    public int ID;
}

[Record]
public partial class CSBattleLevelMysticalGrottoData
{
    public uint Tier; // 0: the monsters are as the level has them
    public uint FightRatioID; // 0: no bonuses by the player's fight value
    public uint WeaponLevel; // level of the weapon's skill
    [Count<uint>("BuffCnt", 10)] public List<uint> BuffList;
    [Count<uint>("SkillCnt", 10)] public List<CSBattleSkillEntry> SkillList;
}

[Record]
public partial class CSBattleGodTreeData
{
    public float AtkRatio, HPRatio, ReduceDamageRatio; // ratios for the monsters
    public uint ShenJiLibraryID; // machines that players can build: row of `GodTreeShenJiLibraryConfig`
    public uint PlanID; // places for them
}

[Record]
public partial class CSBattleLevelRoyalBattleData
{
    public ulong RivalRoleID;
    [Count<int>("BattleCnt", 5)] public List<CSRoyalBattleUnitEntry> BattleList;
    public long AtkAddRatio, HPAddRatio, ReduceDamageRatio; // raw fixed-point numbers, of the monsters
    public int RivalMaxHP, RivalDamage, RivalDamageReduce; // in the level of the city lord
    public CSMiniRoleBaseShowData RivalShowData;
    public uint AtkDamageBuffID, AtkDamageReduceBuffID; // buffs for the player in the city lord's level; 0: none
}

[Record]
public partial class CSRoyalBattleUnitEntry
{
    public int SlotID;
    public int SlotType; // `WuGuanUnitType`
    public int ID;
}

[Record]
public partial class CSBattleLevelJiangHuBiaoData
{
    [Count<int>("SkillListCnt", 16)] public List<CSJiangHuRewardRandomSkillEntry> SkillList;
    public long AtkAddRatio, HPAddRatio, ReduceDamageRatio; // raw fixed-point numbers, of the monsters
    [Count<int>("CompensateBuffCnt", 6)] public List<CSJiangHuCompensateBuffEntry> CompensateBuffList;
}

[Record]
public partial class CSJiangHuRewardRandomSkillEntry { public uint SkillID; public int SkillLevel; }

[Record]
public partial class CSJiangHuCompensateBuffEntry { public ulong RoleID; public uint CompensateBuffID; }

[Record]
public partial class CSBattleJiangHuBossData
{
    public long DamageRate, DamageReduceRate, HpRate; // raw fixed-point numbers, by the player's fight value
    [Count<int>("SkillCnt", 16)] public List<CSJiangHuBossSkillEntry> SkillList;
}

[Record]
public partial class CSBattleElementTowerData
{
    [Count<int>("SkillCnt", 20)] public List<CSBattleElementTowerSkillEntry> SkillList;
    public uint LevelID, FloorID;
}

[Record]
public partial class CSBattleElementTowerSkillEntry { public uint SkillID; public int SkillLevel; }

[Record]
public partial class CSBattleJHTaskLevelData
{
    public long AtkAddRatio, HPAddRatio, ReduceDamageRatio; // raw fixed-point numbers
}

[Record]
public partial class CSBattleLevelXianDaoData { public int StageID; }

[Record]
public partial class CSBattleJiangHuBossRunData { public int BossPhase; }
