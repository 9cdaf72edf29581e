namespace ResDef;

/// <summary>The skill shop of a stage.</summary>
[Record]
public partial class XianDaoShopConfig
{
    public uint LevelID, StageID, RandomSkiilPoolID;
    public float BuyPriceWeight;
    public uint RefreshPrice;
    public float StageLeftTime;
}

[Record]
public partial class XianDaoSkillGoodsConfig
{
    public uint SkillID, SkillLv, Quality, BaseBuyPrice;
    public byte SkillVisualType;
}

[Record]
public partial class XianDaoParamConfig
{
    public uint FuncID; // XianDaoFuncID
    public uint FuncParam;
}

/// <summary>The levels of one period.</summary>
[Record]
public partial class XianDaoLevelRotateConfig
{
    public uint RotateID;
    [Fixed(2)] public RotateLevelEntry[] LevelData;
    [Text(1024)] public string AdventureDes;
    public uint NormalRewardID, AdventureRewardID;
}

[Record]
public partial class RotateLevelEntry
{
    public byte LevelType; // XianDaoLevelType
    public int LevelID;
}

/// <summary>A skill of the picture book.</summary>
[Record]
public partial class XianDaoSkillPicConfig { public uint SkillID, SkillQuality; }

public enum XianDaoFuncID
{
    TodayXianDaoBattleCnt = 1,
    TodayCanBuyBattleCnt = 2,
    BuyXianDaoCurrencyType = 3,
    BuyXianDaoCurrencyCnt = 4,
    ResetEnterCntOffsetTime = 5,
    BattleCurrencyID = 6,
    BattleKuangShiDui = 7,
    KuangShiDuiBornLibID = 8,
}

public enum XianDaoLevelType
{
    XIANDAO_TYPE_NORMAL = 1,
    XIANDAO_TYPE_ADVANCE = 2,
}
