using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

/// <summary>HP factors of the monsters and the escorted cart for a range of the players' fight value.</summary>
[Record]
public partial class JiangHuRewardCoefficientConfig
{
    public uint FightAreaID; // id of the row
    public uint FightLowerLimit; // minimum average fight value of the players
    public uint FightUpperLimit; // maximum average fight value (exclusive)

    // Nothing reads these six: what is added to the monsters' attributes comes with the start of the battle.
    public int FightAtkUnitValue;
    public FP AtkAddRatio;
    public int FightHPUnitValue;
    public FP HPAddRatio;
    public int FightReduceDamageUnitValue;
    public FP ReduceDamageRatio;

    [Fixed(5)] public FP[] MonsterHpRatios, EscortCarHpRatios; // factors for 1 to 5 players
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
    public FP DriveRange; // the car drives while a player is this near
    [Fixed(5)] public uint[] RangePlayerBuffs; // its buff for 1 to 5 players nearby
}

[Record]
public partial class JiangHuBossPhaseConfig
{
    public uint Phase, MonsterAI;
    public ulong BossDamageMin, BossDamageMax; // damage to the boss: minimum, and the maximum (exclusive)
    public uint BootyID; // the battle doesn't read it
    [Fixed(5)] public uint[] Skill;
}

/// <summary>Strength of the boss for a range of the player's fight value.</summary>
[Record]
public partial class JiangHuBossDifficultConfig
{
    public uint Id;
    public uint PlayerFightValMin; // minimum fight value of the player
    public uint PlayerFightValMax; // maximum fight value (exclusive)
    public uint FightValExchangeDamage; // fight value per step of DamageAddRate; 0: none
    public FP DamageAddRate; // fraction added to the boss's attack per step
    public uint FightValExchangeHp; // fight value per step of HpAddRate; 0: none
    public FP HpAddRate; // fraction added to the boss's HP per step
    public uint FightValExchangeReduce; // fight value per step of ReduceAddRate; 0: none
    public FP ReduceAddRate; // added to the boss's damage reduction per step
}

[Record]
public partial class JiangHuBossParamConfig { public uint ID; public FP Param; }
