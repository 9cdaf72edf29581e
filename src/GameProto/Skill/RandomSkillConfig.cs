namespace ResDef;

[Record]
public partial class RandomSkillConfig
{
    public uint RandomSkiilPoolID; // id used by RandomSkiilPoolID of `LevelBaseConfig`
    public uint ID; // id of the row
    public int RandomSkillLibraryId; // offered skill: row of `RandomSkillLibraryConfig`
    public int LevelUpRandomWeight; // weight in the random draw
    public int FirstLevelRandomSkillWeight; // nothing reads it
    public byte CanRepeatSelect; // 1: can be drawn repeatedly
    public byte IsDependHandbook; // 1: only if it is in the player's handbook
}

[Record]
public partial class RandomSkillLibraryConfig
{
    public uint ID; // id of the skill; it has a row for each level
    public int Level; // level of the row
    public byte IsMaxLevel; // 1: maximum level of the skill
    public byte FuncType; // `RandomSkillType`
    public byte ClasifyType; // `RandomSkillClasifyType`
    public byte IsPetUse; // nothing reads it
    public uint SkillIDVisual; // ID that is shown instead; 0: its own
    [Fixed(2)] public RandomSkillDependEntry[] DependSkills; // skills that must be learnt before
    public int SkillID; // skill that it gives, for the first two kinds of `FuncType`
    public int RewardID; // for RewardIDType: BootyID
    public int BuffID; // for BuffIDType: row of `BuffConfig`
    [Text(64)] public string BuffIcon; // name of its sprite
    [Text(256)] public string Name; // text shown to players
    [Text(1024)] public string Desc; // text shown to players
    public int IsSuperWeapon; // 1: a super weapon, which is offered first
    public int EffectID; // for EffectIDType: row of `SkillEffectFuncConfg`
}

public enum RandomSkillType
{
    AttachSkillIDType = 1, // casts SkillID
    SubSkillIDType = 2, // changes the main skill by the sub-skill SkillID
    BuffIDType = 3, // adds BuffID
    RewardIDType = 4, // gives the loot RewardID
    EffectIDType = 5, // adds the buffs of EffectID, in levels with a skill shop only
}

public enum RandomSkillClasifyType
{
    RandomSkillFuncNoneType = 0,
    RandomSkillFuncATKType = 1,
    RandomSkillFuncDefType = 2,
    RandomSkillFuncSupplyType = 3, // can be learned repeatedly, once the other classes are full
}

[Record]
public partial class RandomSkillDependEntry
{
    public uint ID; // 0: empty
    public int Lv;
    public byte IsRemove; // 1: learning the skill removes this one
}
