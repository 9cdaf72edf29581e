using ProtoBase;

namespace BattleCore;

/// <summary>How strong monsters are for players of a range of fight values.</summary>
[Record]
public partial class JiangHuRewardCoefficientConfig
{
    public uint FightAreaID, FightLowerLimit, FightUpperLimit;
    public int FightAtkUnitValue;
    public FP AtkAddRatio;
    public int FightHPUnitValue;
    public FP HPAddRatio;
    public int FightReduceDamageUnitValue;
    public FP ReduceDamageRatio;
    [Fixed(5)] public FP[] MonsterHpRatios, EscortCarHpRatios; // for 1 to 5 players
}

[Record]
public partial class JiangHuRewardParamConfig { public uint FuncID; public FP FuncParam; }

[Record]
public partial class BountyEscortCarConfig
{
    public uint LevelID, ModelID;
    public int Atk, Hp;
    public FP MoveSpeed;
    public int HpCount;
    [Fixed(4)] public uint[] Skills;
    public uint AttachSkill;
    public int AITaskID, HatredId;
    public FP DriveRange;
    [Fixed(5)] public uint[] RangePlayerBuffs;
}

[Record]
public partial class JiangHuBossPhaseConfig
{
    public uint Phase, MonsterAI;
    public ulong BossDamageMin, BossDamageMax; // HP lost: from, up to
    public uint BootyID;
    [Fixed(5)] public uint[] Skill;
}

/// <summary>How strong the boss is for players of a range of fight values.</summary>
[Record]
public partial class JiangHuBossDifficultConfig
{
    public uint Id, PlayerFightValMin, PlayerFightValMax;
    public uint FightValExchangeDamage; // fight value per step of DamageAddRate; 0: none
    public FP DamageAddRate;
    public uint FightValExchangeHp;
    public FP HpAddRate;
    public uint FightValExchangeReduce;
    public FP ReduceAddRate;
}

[Record]
public partial class JiangHuBossParamConfig { public uint ID; public FP Param; }
