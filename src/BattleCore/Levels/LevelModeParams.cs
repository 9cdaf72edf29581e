namespace BattleCore;

// How strong a mode's monsters are, as the server says when the battle starts. Ratios are fractions that are added.

public sealed class WorldBossParam
{
    public int HpMaxRecordCnt, HP; // bars left, and what is left of the present one
    public int MaxHpMaxRecordCnt, MaxHP;
    public int Damage;
    public long DamageReduce;
}

public sealed class WuGuanZhengBaParam
{
    public FP AtkAddRatio, HPAddRatio, ReduceDamageRatio;
}

public sealed class RoyalBattleParam
{
    public FP AtkAddRatio, HPAddRatio, ReduceDamageRatio;
    public int RivalMaxHP, RivalDamage, RivalDamageReduce; // in the level of the town's lord
}

public sealed class MysticalGrottoCsParam
{
    public uint Tier; // 0: none
    public uint FightRatioID; // 0: none
}

public sealed class GodTreeParam
{
    public FP AtkRatio, HPRatio, ReduceDamageRatio;
}

/// <summary>For escorts and for the demon.</summary>
public sealed class EscortBattleParam
{
    public FP AtkAddRatio, HPAddRatio, ReduceDamageRatio;
}

public sealed class JianghuBossParam
{
    public FP DamageRate, DamageReduceRate, HpRate;
    public readonly List<LevelBoxSkillData> SkillList = [];
}

public sealed class JianghuTaskParam
{
    public FP AtkAddRatio, HPAddRatio, ReduceDamageRatio;
}

public sealed class LevelBoxSkillData
{
    public int SkillID, SkillLv;
}
