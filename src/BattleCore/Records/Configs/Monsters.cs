using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class MonsterCfg
{
    public uint MonsterID, ModelID;
    public byte Type; // MonsterType
    public byte IsPlaySkill, IsMelee; // the battle doesn't read them
    public byte NoMove, NoPushMoved, CanPushPlayer, IsFly, NeedFlock; // NeedFlock: steers around its allies
    public byte NoRecover; // the battle doesn't read it
    public byte IsBoss, NoBackOff, CanColliderDamage, NoTurn, IgnoreBox, IgnoreWater, IsWorldBoss;
    public byte MonsterKind; // the battle doesn't read it
    public byte IsRoyal, CantBeSelect, IsCheckSpecialFence; // IsRoyal: looks like the rival in the chatelain's level
    public int Hp, HpCount; // HP of one bar, and number of bars
    public FP DiedDestroyTime; // seconds
    public int Atk;
    public FP MoveSpeed;
    [Fixed(4)] public uint[] Skills; // 0: none
    public uint AttachSkill; // cast once when it appears; 0: none
    public uint AITaskID;
    [Fixed(4)] public ResAttrImpactData[] DefaultAttr;
    [Fixed(6)] public ResAttrImpactData[] AddAttr;
    [Fixed(3)] public uint[] BootyId; // the battle doesn't read it
    public uint GoldNum; // the battle doesn't read it
    public FP ModelScale;
    public uint RecoverNum; // the battle doesn't read it
    public SkillAttrDamageData ColliderDamage;
    public FP AddMP; // MP for killing it
    [Fixed(2)] public uint[] BornBuffID;
    public int HatredId;
    public FP EarlyWarningTime; // seconds; for a world boss those of its model are used instead
}

/// <summary>A phase of a monster while its HP are in a range: AI, model, skills and buffs.</summary>
[Record]
public partial class MonsterTransformConfig
{
    public uint MonsterID;
    public FP MinHPPercent, MaxHPPercent; // fractions: minimum, and maximum (exclusive)
    public uint MonsterAI;
    public uint ModelID; // 0: unchanged
    [Fixed(4)] public uint[] Skills;
    [Fixed(5)] public uint[] Buffs; // added when the phase begins; 0: none
    [Fixed(5)] public uint[] RmvBuffs; // removed when the phase begins; 0: none
}

[Record]
public partial class AITaskConfig
{
    public uint ID;
    public uint Type; // AITaskType
    [Fixed(10)] public uint[] SubAIList; // the first 0 ends the list
    [Fixed(10)] public FP[] Param; // parameters of the task
}

[Record]
public partial class HatredConfig
{
    public int HatredId; // id of the row
    public byte IsCanBeHelp, IsCanHelp; // nothing reads them: monsters don't call each other for help
    public HatredHelpParam HelpParam;
}

/// <summary>Nothing reads it: monsters don't call each other for help.</summary>
[Record]
public partial class HatredHelpParam
{
    public byte HelpType;
    [Fixed(3)] public int[] Param;
    public FP HelpRange;
}

[Record]
public partial class HatredDistanceConfig
{
    public int ID;
    public FP DistanceMinVal;
    public FP DistanceMaxVal;
    public FP DistanceParam; // factor on the hatred
}
