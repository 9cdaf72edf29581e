namespace ResDef;

/// <summary>The skill shop of a stage.</summary>
[Record]
public partial class XianDaoShopConfig
{
    public uint LevelID;
    public uint StageID; // the stage after which it comes
    public uint RandomSkiilPoolID; // what it sells: `RandomSkiilPoolID` of `RandomSkillConfig`
    public float BuyPriceWeight; // what `BaseBuyPrice` is multiplied with
    public uint RefreshPrice; // ore that other wares cost
    public float StageLeftTime; // seconds of fighting until the shop opens
}

[Record]
public partial class XianDaoSkillGoodsConfig
{
    public uint SkillID, SkillLv, Quality;
    public uint BaseBuyPrice; // its price in ore
    public byte SkillVisualType; // 1 attack, 2 defence, 3 support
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
    public uint NormalRewardID; // the rewards of the normal way: rows of `BootyConfig`
    public uint AdventureRewardID; // the rewards of the hard way: rows of `BootyConfig`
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
