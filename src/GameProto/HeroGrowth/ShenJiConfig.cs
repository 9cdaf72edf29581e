namespace ResDef;

/// <summary>One row per divine machine, in the order in which machines are listed.</summary>
[Record]
public partial class ShenJiBaseConfig
{
    public uint ShenJiID;
    [Text(256)] public string ShenJiName;
    public uint UnLockLv; // player level that unlocks it
    [Text(64)] public string Icon, BattleIcon;
    public uint ModelID, SkillID, AITaskID, CreateEffectID, DestroyEffectID;
    public float AttackShowRange; // range shown to the player
}

/// <summary>A machine's level: what it gives and what the next one costs.</summary>
[Record]
public partial class ShenJiUpLvConfig
{
    public uint ShenJiID, Level, NeedRoleLevel, CostItemID, CostItemCnt, CostCurrencyType, CostCurrencyCnt;
    [Fixed(3)] public ResAttrImpactData[] ShenJiAttr;
}

/// <summary>A machine's stage: what it gives and what the next one costs.</summary>
[Record]
public partial class ShenJiUpStarConfig
{
    public uint ShenJiID;
    public byte Star;
    public uint NeedShenJiLevel; // required machine level for the next stage
    public uint KeepTime; // seconds in battle
    [Text(256)] public string StarName;
    public uint CostItemID, CostItemCnt, CostCurrencyType, CostCurrencyCnt;
    [Fixed(3)] public ResAttrImpactData[] Attr;
    public float InheritAtkVal; // fractions of the player's attributes
    public float InheritHpVal, InheritDamageReduceVal;
}

/// <summary>A refit, which changes the look and skill of the machine that wears it.</summary>
[Record]
public partial class ShenJiRefitConfig
{
    public uint RefitID;
    [Text(256)] public string RefitName;
    public byte RefitQuality;
    public byte ShowType; // 0: always listed; else once it can be activated
    [Text(64)] public string RefitIcon, RefitBattleIcon;
    public uint ActiveItemID; // 0: none
    public uint ActiveItemCnt;
    [Text(1024)] public string GetDesc;
    public uint ModelID, CreateEffectID, DestroyEffectID;
}

/// <summary>A refit's star: what it gives and what the next one costs.</summary>
[Record]
public partial class ShenJiRefitUpStarConfig
{
    public uint RefitID;
    public uint RefitStar; // star level
    [Fixed(2)] public uint[] CostItemID; // alternatives: one of the items is enough; 0: none
    [Fixed(2)] public uint[] CostItemCnt;
    [Fixed(2)] public ResAttrImpactData[] RefitAttr;
    public uint SkillID, AITaskID;
    public float AttackShowRange; // range shown to the player
}

/// <summary>A fetter's level: the required refits and the bonus.</summary>
[Record]
public partial class ShenJiFetterConfig
{
    public uint FetterID;
    [Text(256)] public string FetterName;
    public uint Level;
    public byte SortID, IsHide;
    [Fixed(4)] public ShenJiFetterUpLvInfo[] NeedUpLvInfo;
    [Fixed(2)] public ResAttrImpactData[] FetterAttr;
}

[Record]
public partial class ShenJiFetterUpLvInfo
{
    public uint RefitID; // 0: none
    public uint RefitStar;
}

[Record]
public partial class ShenJiFuncConfig
{
    public uint FuncID; // `ShenJiFuncID`
    public float Param;
}

public enum ShenJiFuncID
{
    SHENJI_FUNC_NO_REFIT_QUALITY = 1,
    SHENJI_FUNC_UI_MODEL_SCALE = 2,
    SHENJI_FUNC_UI_MODEL_X_OFFSET = 3,
    SHENJI_FUNC_UI_MODEL_Y_OFFSET = 4,
    SHENJI_FUNC_ACTIVE_UI_MODEL_SCALE = 5,
    SHENJI_FUNC_ACTIVE_UI_MODEL_X_OFFSET = 6,
    SHENJI_FUNC_ACTIVE_UI_MODEL_Y_OFFSET = 7,
    SHENJI_FUNC_CREATE_EFFECT_X_OFFSET = 8,
    SHENJI_FUNC_CREATE_EFFECT_Y_OFFSET = 9,
    SHENJI_FUNC_DESTROY_EFFECT_X_OFFSET = 10,
    SHENJI_FUNC_DESTROY_EFFECT_Y_OFFSET = 11,
    SHENJI_FUNC_CREATE_POS_X_OFFSET = 12, // where a machine appears, relative to its owner
    SHENJI_FUNC_CREATE_POS_Y_OFFSET = 13,
    SHENJI_FUNC_CREATE_CD = 14, // seconds
    SHENJI_FUNC_HP_LENGTH = 15,
}
