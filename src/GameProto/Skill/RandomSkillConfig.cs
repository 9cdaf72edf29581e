namespace ResDef;

[Record]
public partial class RandomSkillConfig
{
    public uint RandomSkiilPoolID, ID;
    public int RandomSkillLibraryId, LevelUpRandomWeight, FirstLevelRandomSkillWeight;
    public byte CanRepeatSelect; // 1: put back after a draw
    public byte IsDependHandbook; // 1: only once the player's handbook has it
}

[Record]
public partial class RandomSkillLibraryConfig
{
    public uint ID;
    public int Level;
    public byte IsMaxLevel;
    public byte FuncType; // RandomSkillType
    public byte ClasifyType; // RandomSkillClasifyType
    public byte IsPetUse;
    public uint SkillIDVisual; // the ID to show in its place; 0: its own
    [Fixed(2)] public RandomSkillDependEntry[] DependSkills;
    public int SkillID, RewardID, BuffID;
    [Text(64)] public string BuffIcon;
    [Text(256)] public string Name;
    [Text(1024)] public string Desc;
    public int IsSuperWeapon; // 1: offered before others
    public int EffectID;
}

public enum RandomSkillType
{
    AttachSkillIDType = 1,
    SubSkillIDType = 2,
    BuffIDType = 3,
    RewardIDType = 4,
    EffectIDType = 5,
}

public enum RandomSkillClasifyType
{
    RandomSkillFuncNoneType = 0,
    RandomSkillFuncATKType = 1,
    RandomSkillFuncDefType = 2,
    RandomSkillFuncSupplyType = 3,
}

[Record]
public partial class RandomSkillDependEntry
{
    public uint ID; // 0: empty
    public int Lv;
    public byte IsRemove; // 1: learning the skill removes this one
}
