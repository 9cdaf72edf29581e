using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

public enum SkillType
{
    ACTIVE_SKILL = 0, // keeps the caster busy while its main animation runs
    ATTACH_SKILL = 1, // runs permanently
}

[Record]
public partial class SkillBaseConfg
{
    public uint SkillID;
    public byte SkillType; // SkillType
    public byte DisableMove; // 1: the caster can't walk during the cast; otherwise walking ends it
    public byte NotAffectByAttr; // 1: the caster's attributes change neither its bullets and areas nor its intervals
    public uint GCDID, SkillDispID, CostMP;
    public uint SkillCD; // seconds
    [Fixed(2)] public SkillAttrDamageData[] AttrDamageData;
    [Fixed(4)] public int[] BuffID;
    public int SelectTargetType; // 1: nearest enemy, 2: the one with least HP, 3: any
}

/// <summary>How a skill, a buff or a collision calculates damage from attributes.</summary>
[Record]
public partial class SkillAttrDamageData
{
    public int MagicType; // style of the damage number
    public int AttrType; // SkillDamageType; for buffs BuffDotType
    public FP Param1, Param2; // factor, flat addition
    public FP Param3; // the battle doesn't read it
}

[Record]
public partial class SubSkillConfg { public uint SkillID; public int SkillDispID; }

[Record]
public partial class SubSkillAttrConfig
{
    public uint SkillID;
    public int StackNum; // minimum number of stacks for this row
    public int AddCount; // bullets, volleys, reflections or jumps, as the sub-skill's elements say
    public FP DamageRatio, FiveEleDamageRatio;
}

[Record]
public partial class SkillEffectFuncConfg { public uint EffectID, SkillID, BuffID; }

[Record]
public partial class GCDConfig
{
    public uint ID;
    public FP CD; // common cooldown of the skills in the group, in seconds
}

[Record]
public partial class GroupSkillBankConfig
{
    public uint GroupID;
    [Fixed(2)] public uint[] SkillBankID; // library skills in the player's handbook
}

[Record]
public partial class RandomSkillConfig
{
    public uint RandomSkiilPoolID;
    public uint ID; // the battle doesn't read it
    public int RandomSkillLibraryId, LevelUpRandomWeight;
    public int FirstLevelRandomSkillWeight; // the battle doesn't read it
    public byte CanRepeatSelect; // 1: can be drawn repeatedly
    public byte IsDependHandbook; // 1: only if it is in the player's handbook
}

[Record]
public partial class RandomSkillLibraryConfig
{
    public uint ID;
    public int Level;
    public byte IsMaxLevel;
    public byte FuncType; // RandomSkillType
    public byte ClasifyType; // RandomSkillClasifyType
    public byte IsPetUse; // the battle doesn't read it
    [Fixed(2)] public RandomSkillDependEntry[] DependSkills;
    public int SkillID, RewardID, BuffID;
    public int IsSuperWeapon; // 1: offered first
    public int EffectID;
}

/// <summary>What learning a library skill does, with the id from the column of the same name.</summary>
public enum RandomSkillType
{
    AttachSkillIDType = 1, // casts SkillID
    SubSkillIDType = 2, // changes the main skill by the sub-skill SkillID
    BuffIDType = 3, // adds BuffID
    RewardIDType = 4, // gives the loot RewardID
    EffectIDType = 5, // adds the buffs of EffectID, in levels with a skill shop only
}

/// <summary>Classes of library skills. A level limits how many of each a player can learn.</summary>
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

/// <summary>The battle doesn't read it.</summary>
[Record]
public partial class WuXueLevelUpConfig
{
    public int ID, Level;
    [Fixed(4)] public ResAttrImpactData[] ImpactData;
    public int SkillID;
}

[Record]
public partial class FaBaoNewUpStarConfig
{
    public uint FaBaoID;
    public byte Star;
    public uint SkillID; // EffectID of SkillEffectFuncConfg
}

/// <summary>Effects of breaking an element. The table has one row.</summary>
[Record]
public partial class ElementBreakConfig { public ElementBreakEntry Metal, Wood, Water, Fire; }

[Record]
public partial class ElementBreakEntry
{
    public byte tag; // 1: the attacker casts the skill and gets the buff, otherwise the target
    public int skill, buff; // below 1: none
}
