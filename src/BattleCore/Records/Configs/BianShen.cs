using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class BianShenBaseConfig
{
    public uint BianShenType;
    [Text(256)] public string BianShenName; // the battle doesn't read it
    public uint ModelID;
    public FP BianShenTime; // seconds
    public uint SkillID, LibrarySkillID; // the battle doesn't read them
}

/// <summary>Ids of <see cref="BianShenParamConfig"/>.</summary>
public enum BianShenFuncID
{
    FightBianShenCnt = 1,
    BianShenUnDeadBuffID = 2,
    ModelScaleID = 3,
}

/// <summary>The battle doesn't read it.</summary>
[Record]
public partial class BianShenParamConfig { public int BianShenFuncID; public FP FuncVal; }

[Record]
public partial class BianShenSkillIDConfig
{
    public uint BianShenSkillID;
    public byte BianShenSkillTriggerType; // BianShenSkillTriggerType
    public uint SkillID; // learned at the trigger; that of BianShenDuringTrigger ends with the transformation
    public uint BuffID; // added at the trigger
    public uint ActiveSkillID; // cast once at the trigger
}

[Record]
public partial class BianShenUpStarLvConfig
{
    public uint BianShenType, StarLv;
    public FP BianShenAddTime; // additional seconds
    public int BuffID;
}
