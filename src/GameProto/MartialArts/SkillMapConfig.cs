namespace ResDef;

/// <summary>A set of skill groups.</summary>
[Record]
public partial class GroupUnlockConfig
{
    public uint GroupSetID;
    public byte GroupType; // `GROUPTYPEDEF`
    public byte IsCanCustom; // non-zero: the player chooses the set's group
    [Text(1024)] public string GroupName; // nothing reads it
    public uint UnlockNeedLevel; // nothing reads it
    public uint UnlockPassLevelID; // level that must be completed; 0: none
}

[Record]
public partial class GroupSkillBankConfig
{
    public byte ActiveType; // 2, 4: costs an item, 3: opens with the set
    public byte InitiativeType; // `GROUPSKILLTYPE`
    public byte PassivityType; // `GROUPSKILLTYPE`
    public byte UltimateType; // `GROUPSKILLTYPE`
    public uint GroupSetID, GroupID, Sort;
    [Fixed(2)] public uint[] SkillBankID; // random-skill ids of the initiative and the passive skill; 0: none
    [Fixed(2)] public uint[] ActiveParam; // item id and count
    public uint InitiativeParam; // skill or buff id
    public uint PassivityParam; // parameter of `PassivityType`
    public uint UltimateParam; // parameter of `UltimateType`
    [Text(1024)] public string InitiativeSkillName, PassivitySkillName, UltimateSkillName; // nothing reads them
}

public enum GROUPTYPEDEF
{
    GT_WEAPON = 1,
    GT_BASE = 2,
}

public enum GROUPSKILLTYPE
{
    NORMALSKILL = 1,
    BUFFSKILL = 2,
    EffectSKILL = 3,
}
