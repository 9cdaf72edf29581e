namespace ResDef;

[Record]
public partial class FaBaoNewBaseConfig
{
    public uint FaBaoID;
    [Text(256)] public string FaBaoName;
    [Text(64)] public string Icon;
    public uint Quality; // `ColorQuality`, from purple
    [Text(1024)] public string Desc;
    public uint ActiveDebrisCnt; // number of fragments that unlocks it
    public uint ChipID, EffectID;
    [Text(1024)] public string GetDesc;
    public byte FaBaoType; // `FABAONEW_TYPE`
    public byte IsHidden; // 1: isn't listed
    public byte IsCiTiao; // 1: can be a resonance
    public uint SuitID;
    public uint DescomposeGetItemCnt; // nothing reads it
    public int CiTiaoWeight; // weight as a resonance; 0: never one
    public float ShowUIScale, ShowBattleScale;
}

/// <summary>A treasure's level: what it gives and what the next one costs.</summary>
[Record]
public partial class FaBaoNewUpQualityConfig
{
    public uint FaBaoID;
    public uint QualityLevel; // quality level of the row
    public uint NeedRoleLevel, CostCurrencyType, CostCurrencyCnt, CostItemID, CostItemCnt;
    [Fixed(4)] public ResAttrImpactData[] FaBaoAttr;
}

/// <summary>A treasure's star: what it gives and what the next one costs.</summary>
[Record]
public partial class FaBaoNewUpStarConfig
{
    public uint FaBaoID;
    public byte Star;
    public uint NeedRoleLevel, CostCurrencyType, CostCurrencyCnt;
    public uint CostChipCnt; // required number of fragments
    public uint GenChipID; // a fragment that counts towards CostChipCnt for any treasure
    public float UpStarBaseRatio; // fraction added to the treasure's attributes
    public uint SkillID;
    public float UpStarSkillRatio; // fraction added to the skill; nothing reads it
}

/// <summary>A star of a suit: its treasures and what they give together.</summary>
[Record]
public partial class FaBaoNewSuitConfig
{
    public uint SuitID;
    [Text(256)] public string SuitName;
    public byte SuitStar; // from 1
    public byte IsHidden; // 1: isn't listed
    public uint SortID;
    [Fixed(4)] public FaBaoNewSuitUpDemandInfo[] UpNeedDemand;
    [Fixed(3)] public ResAttrImpactData[] ImpactData;
}

[Record]
public partial class FaBaoNewSuitUpDemandInfo
{
    public uint FaBaoID; // 0: none
    public byte FaBaoStar;
}

[Record]
public partial class FaBaoNewSlotConfig
{
    public byte SlotID; // from 1
    [Text(256)] public string SlotName;
    public uint NeedRoleLevel;
}

[Record]
public partial class FaBaoNewFuncConfig
{
    public uint FuncID; // `FABAONEW_FUNC_VAL_DEF`
    public int Param;
}

/// <summary>A row in the list of the hunt's probabilities.</summary>
[Record]
public partial class FaBaoNewProbabilityShowConfig
{
    public uint ID;
    [Text(256)] public string Name;
    [Text(64)] public string ProbabilityName;
}

/// <summary>Probability and price of a new resonance, by blessing.</summary>
[Record]
public partial class FaBaoNewRebuildConfig
{
    public uint Bless; // maximum blessing of the row
    public uint SucceProbable; // probability of success in hundredths of a percent
    public uint CostItemID, CostItemCnt;
}

public enum FABAONEW_TYPE
{
    FABAONEW_TYPE_INITIATIVE = 1,
    FABAONEW_TYPE_PASSIVE = 2,
}

public enum FABAONEW_FUNC_VAL_DEF
{
    FABAONEW_FUNC_MAX_BATTLE_MULTICOLOR = 3,
    FABAONEW_FUNC_INIT_STAR = 4,
    FABAONEW_FUNC_INIT_QUALITY = 5,
    FABAONEW_FUNC_PURPLE_ENSURE_BOOTYID = 6,
    FABAONEW_FUNC_ENSURE_BOOTYID = 7,
    FABAONEW_FUNC_ICON_SCALE = 8, // thousandths
    FABAONEW_FUNC_XUNBAO_FIRST_EFFECT_APPEAR_PRE_TIME = 9, // thousandths of a second
    FABAONEW_FUNC_XUN_BAO_EFFECT_INTERVAL = 10, // thousandths of a second
    FABAONEW_FUNC_XUN_BAO_LAST_EFFECT_DISAPPEAR_TIME = 11, // thousandths of a second
    FABAONEW_FUNC_WASH_RESONANCE_FAIL = 12, // blessing gained by a failure
    FABAONEW_FUNC_FAO_BAO_SHOW_TIME = 13, // seconds
    FABAONEW_FUNC_DECOMPOSECHIP_PURPLE = 15,
    FABAONEW_FUNC_DECOMPOSECHIP_GOLD = 16, // orange
    FABAONEW_FUNC_DECOMPOSECHIP_RED = 17,
    FABAONEW_FUNC_DECOMPOSECHIP_RAINBOW = 18,
}
