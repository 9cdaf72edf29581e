namespace ResDef;

[Record]
public partial class RandomSkillConfig
{
    public uint RandomSkiilPoolID; // the pool, as levels name it
    public uint ID; // tells its rows apart
    public int RandomSkillLibraryId; // the skill that is offered, in RandomSkillLibraryConfig
    public int LevelUpRandomWeight; // how often it is drawn
    public int FirstLevelRandomSkillWeight;
    public byte CanRepeatSelect; // 1: put back after a draw
    public byte IsDependHandbook; // 1: only once the player's handbook has it
}

[Record]
public partial class RandomSkillLibraryConfig
{
    public uint ID; // a skill has a row for each of its levels
    public int Level; // a skill has a row for each of its levels
    public byte IsMaxLevel; // 1: its last level
    public byte FuncType; // RandomSkillType
    public byte ClasifyType; // RandomSkillClasifyType
    public byte IsPetUse;
    public uint SkillIDVisual; // the ID to show in its place; 0: its own
    [Fixed(2)] public RandomSkillDependEntry[] DependSkills; // what must be learned before
    public int SkillID; // what it gives, for the first two kinds of FuncType
    public int RewardID; // for RewardIDType: rows of BootyConfig
    public int BuffID; // for BuffIDType
    [Text(64)] public string BuffIcon; // its drawing
    [Text(256)] public string Name; // what players read
    [Text(1024)] public string Desc; // what players read
    public int IsSuperWeapon; // 1: offered before others
    public int EffectID; // for EffectIDType: the row of SkillEffectFuncConfg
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
