using ProtoBase;

namespace BattleCore;

/// <summary>How strong monsters are for players of a range of fight values.</summary>
[Record]
public partial class JiangHuRewardCoefficientConfig
{
    public uint FightAreaID; // names the row
    public uint FightLowerLimit; // from this attack of the hero's on
    public uint FightUpperLimit; // below this attack of the hero's
    public int FightAtkUnitValue;
    public FP AtkAddRatio; // what it adds to the monsters' attack
    public int FightHPUnitValue;
    public FP HPAddRatio; // what it adds to the monsters' health
    public int FightReduceDamageUnitValue;
    public FP ReduceDamageRatio; // how much less damage the monsters take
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
    public uint Id;
    public uint PlayerFightValMin; // from this attack of the hero's on
    public uint PlayerFightValMax; // below this attack of the hero's
    public uint FightValExchangeDamage; // fight value per step of DamageAddRate; 0: none
    public FP DamageAddRate; // what each step adds to his attack
    public uint FightValExchangeHp; // so much of the hero's attack is a step for his health
    public FP HpAddRate; // what each step adds to his health
    public uint FightValExchangeReduce; // so much of the hero's attack is a step for his defence
    public FP ReduceAddRate; // how much less damage he takes with each step
}

[Record]
public partial class JiangHuBossParamConfig { public uint ID; public FP Param; }
