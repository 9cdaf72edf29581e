namespace BattleCore;

// Parameters of the game modes, from the server. Ratios are fractions that are added to the monsters' attributes.

/// <summary>The endless challenge.</summary>
public sealed class WuJingParam
{
    public int BeginWave; // 0: the first
    public int ReRandomSkillCount; // redraws of the initial skills so far
    public byte IsJumpWave; // 1: the run starts later than RecordWave, and the skipped waves count as fought
    public int RecordWave;
}

public sealed class WorldBossParam
{
    public int HpMaxRecordCnt, HP; // remaining bars, and the HP of the current one
    public int MaxHpMaxRecordCnt, MaxHP;
    public int Damage; // the boss's attack
    public long DamageReduce;
    public int WorldBossBuyReRandSkillCnt; // redraws of the initial skills bought so far
    public int WorldBossStartSkillCnt; // initial battle level
    public readonly List<LevelBoxSkillData> WorldBossSkillList = []; // initial skills
    public uint BattleTime; // seconds used by earlier attempts
}

public class WuGuanZhengBaParam
{
    public ulong RivalRoleID;
    public readonly List<BattleUnitEntry> BattleUnitList = []; // the rival's lineup
    public FP AtkAddRatio, HPAddRatio, ReduceDamageRatio;
}

public sealed class RoyalBattleParam : WuGuanZhengBaParam
{
    public int RivalMaxHP, RivalDamage, RivalDamageReduce; // in the chatelain's level
    public MiniRoleBaseShowData RivalShowData = new();
    public uint AtkDamageBuffID, AtkDamageReduceBuffID; // buffs that players get in the chatelain's level; 0: none
}

public sealed class MysticalGrottoCsParam
{
    public uint Tier; // 0: none
    public uint FightRatioID; // 0: none
    public uint WeaponLevel; // level of the weapon's skill
    public readonly List<uint> BuffList = [];
    public readonly List<LevelBoxSkillData> SkillList = [];
}

public sealed class GodTreeParam
{
    public FP AtkRatio, HPRatio, ReduceDamageRatio;
    public uint ShenJiLibraryID; // machines that players can build: LibraryID of GodTreeShenJiLibraryConfig
    public uint PlanID; // places for them: PlanID of GodTreePositionPlanConfig
}

/// <summary>Parameters of an escort, and of the battle against the demon.</summary>
public sealed class EscortBattleParam
{
    public readonly List<LevelBoxSkillData> SkillList = [];
    public FP AtkAddRatio, HPAddRatio, ReduceDamageRatio;
    public readonly List<EscortBuffParam> escortBuffParams = [];
}

public sealed class EscortBuffParam
{
    public ulong RoleID;
    public uint CompensateBuffID; // strengthens a player who is much weaker than the others
}

public sealed class JianghuBossParam
{
    public FP DamageRate, DamageReduceRate, HpRate; // factors on the rates of JiangHuBossDifficultConfig
    public readonly List<LevelBoxSkillData> SkillList = [];
}

public sealed class ElementTowerParam
{
    public readonly List<LevelBoxSkillData> SkillList = [];
    public uint LevelID, FloorID;
}

public sealed class JianghuTaskParam
{
    public FP AtkAddRatio, HPAddRatio, ReduceDamageRatio;
}

/// <summary>Parameters of a battle in the skill editor.</summary>
public sealed class SkillEditorRunParam
{
    public uint casterResID; // the monster that casts; 0: the player
}

public sealed class LevelBoxSkillData
{
    public int SkillID; // ID of RandomSkillLibraryConfig; in the god tree mode a SkillID
    public int SkillLv;
}
