namespace ResDef;

/// <summary>The skill shop of a stage.</summary>
[Record]
public partial class XianDaoShopConfig
{
    public uint LevelID;
    public uint StageID; // stage after which it opens
    public uint RandomSkiilPoolID; // goods: `RandomSkiilPoolID` of `RandomSkillConfig`
    public float BuyPriceWeight; // factor on `BaseBuyPrice`
    public uint RefreshPrice; // price in ore for refreshing the goods
    public float StageLeftTime; // seconds of battle until the shop opens
}

[Record]
public partial class XianDaoSkillGoodsConfig
{
    public uint SkillID, SkillLv, Quality;
    public uint BaseBuyPrice; // price in ore
    public byte SkillVisualType; // 1: attack, 2: defence, 3: support
}

[Record]
public partial class XianDaoParamConfig
{
    public uint FuncID; // `XianDaoFuncID`
    public uint FuncParam;
}

/// <summary>The levels of one period.</summary>
[Record]
public partial class XianDaoLevelRotateConfig
{
    public uint RotateID;
    [Fixed(2)] public RotateLevelEntry[] LevelData;
    [Text(1024)] public string AdventureDes;
    public uint NormalRewardID; // rewards of the normal mode: rows of `BootyConfig`
    public uint AdventureRewardID; // rewards of the hard mode: rows of `BootyConfig`
}

[Record]
public partial class RotateLevelEntry
{
    public byte LevelType; // `XianDaoLevelType`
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
    BattleCurrencyID = 6, // item id of the ore
    BattleKuangShiDui = 7,
    KuangShiDuiBornLibID = 8, // PoolID of BornPoolConfig for merged ore
}

public enum XianDaoLevelType
{
    XIANDAO_TYPE_NORMAL = 1,
    XIANDAO_TYPE_ADVANCE = 2,
}
