namespace ResDef;

public enum CurrencyType
{
    CURRENCY_STMA = 1, CURRENCY_GOLD, CURRENCY_DIAMOND, CURRENCY_EXP, CURRENCY_FREERELIVE,
    CURRENCY_MENPAI_GONGXIAN = 6, CURRENCY_XIUWEI, CURRENCY_EQUIP_CURRENCY, CURRENCY_SUIJIAOYIN,
    CURRENCY_FREE_RENAME_TIMES = 10, CURRENCY_XIAKE_VALUE, CURRENCY_EXTRA_STMA, CURRENCY_REPUTATION,
    CURRENCY_CARDCHIP = 14, CURRENCY_XIANJUN_BAOJIN, CURRENCY_ARCHERY_POINT, CURRENCY_TREASURE_SCORE,
    CURRENCY_SUPERMONTHCARD_SCORE = 18, CURRENCY_THEME_MALL_SCORE, CURRENCY_MYSTICAL_GROTTO_STMA,
    CURRENCY_WUGUAN_SCORE = 21, CURRENCY_MYSTICAL_GROTTO_CRYSTAL, CURRENCY_GREAT_ADVENTURE_REEL,
    CURRENCY_VOLUME_CHIP = 24, CURRENCY_ROYAL_SCORE, CURRENCY_JIANGHU_SCORE, CURRENCY_POWER_COIN,
}

[Record]
public partial class CurrencyTypeConfig
{
    public uint CurrencyType; // `CurrencyType`
    public uint BootyType; // `BootyItemType` of rewards with this currency
    [Text(256)] public string CurrencyName; // name shown to players
    public uint ItemId;
    [Text(256)] public string Icon; // name of its sprite
}

/// <summary>Exchange rate between two currencies. Nothing reads it.</summary>
[Record]
public partial class MoneyExchangeConfig
{
    public uint GetMoneyType, CostMoneyType;
    public float Ratio;
    [Text(128)] public string IOSVestBag; // nothing reads it
}

[Record]
public partial class LadderPriceConfig
{
    public int PriceID; // id used in other tables
    public int Num; // number of the purchase with this price, from 1
    public int CurrencyType, CurrencyNum; // price
}
