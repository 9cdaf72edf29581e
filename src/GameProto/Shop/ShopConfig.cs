namespace ResDef;

public enum BuyBoxType
{
    BOX_TYPE_GOLD = 1,
    BOX_TYPE_HYS = 2,
    BOX_TYPE_TEN_BOOTY = 3,
    BOX_TYPE_PET = 4,
    BOX_TYPE_PET_TEN = 5,
    BOX_TYPE_FABAONEW = 6,
    BOX_TYPE_FABAONEW_TEN = 7,
    BOX_TYPE_MENKE = 8,
    BOX_TYPE_MENKE_TEN = 9,
    BOX_TYPE_MAX = 10,
}

public enum ShopTypeEnum
{
    SHOP_TYPE_HOT = 1,
    SHOP_TYPE_EQUIP = 2,
    SHOP_TYPE_PET = 3,
    SHOP_TYPE_HUNT = 4,
    SHOP_TYPE_GONGFA = 5,
    SHOP_TYPE_ZHIGOU = 6,
    SHOP_TYPE_MYSTICAL = 7,
    SHOP_TYPE_MAX = 8,
}

public enum ShopItemType { SHOP_ITEM_TYPE_GOLD = 1, SHOP_ITEM_TYPE_ITEM = 2 }

public enum ExchangeShopType
{
    EXCHANGE_SHOP_MENPAI = 1,
    EXCHANGE_SHOP_CARD = 2,
    EXCHANGE_SHOP_MERIT = 3,
    EXCHANGE_SHOP_FENJIE = 4,
    EXCHANGE_SHOP_SNATCH_TREASURE = 5,
    EXCHANGE_SHOP_XIAKE_ROAD = 6,
    EXCHANGE_SHOP_XIANJUN_ACT = 7,
    EXCHANGE_SHOP_GUARD_BLITZ = 8,
    EXCHANGE_SHOP_FEEDBACK = 9,
    EXCHANGE_SHOP_JIANGHU_ACT = 10,
    EXCHANGE_SHOP_MIJING = 11,
    EXCHANGE_SHOP_XIANYUAN_ACT = 12,
    EXCHANGE_SHOP_WORLDBOSS = 13,
    EXCHANGE_SHOP_SUPERMONTHCARD = 14,
    EXCHANGE_SHOP_WUGUAN = 15,
    EXCHANGE_SHOP_MYSTICAL_GROTTO = 16,
    EXCHANGE_SHOP_ROYAL_BATTLE = 17,
    EXCHANGE_SHOP_JIANGHU_REWARD = 18,
    EXCHANGE_SHOP_JIANGHU_BOSS = 19,
    EXCHANGE_SHOP_MAX = 20,
}

/// <summary>A box to draw from, for a range of player levels.</summary>
[Record]
public partial class BuyBoxConfig
{
    public int BoxID;
    public byte BoxType; // `BuyBoxType`
    public int levelMin, levelMax; // range of player levels
    [Text(256)] public string Name; // text shown to players
    [Text(1024)] public string Desc; // text shown to players
    public int LadderPriceID; // price: rows of `LadderPriceConfig`
    public uint FreeRefreshInterval; // seconds between free draws, 0: none is free
    public int BootyID; // content: BootyID
    public int CostBootyID; // nothing reads it
    public int CostItemID, CostItemCount; // key items of a draw, 0: none
    public int BuyCount; // number of draws for each opening
}

[Record]
public partial class ShopConfig
{
    public int ShopID; // id of the row
    public int ItemID; // goods and amount
    public int ShopType; // `ShopTypeEnum`
    public int BootyType; // nothing reads it
    public uint limitCntType; // nothing reads it
    public int limitCnt; // maximum number per day; 0: unlimited
    public int RequiredLevel; // required player level
    public int RequiredChapter; // nothing reads it
    public int CurrencyType, CurrencyNum; // price; 0 for the daily gift
    public int Discount; // tenths of the price to pay; 0: full price
    public uint ItemNum; // goods and amount
    public uint Weight; // weight in the black market's random draw
    public byte IsRare; // 1: marked as rare and available until midnight
    public byte IsSpecial;
    public uint DurationTime; // seconds for which it is offered; nothing reads it
}

[Record]
public partial class ShopTypeConfig
{
    public int ShopType; // `ShopTypeEnum`
    [Text(256)] public string ShopName;
    public int FuncID; // function that opens the shop
    [Text(128)] public string IOSVestBag; // nothing reads it
}

/// <summary>Gold or an item for a currency.</summary>
[Record]
public partial class ShopGoldConfig
{
    public int GoldID;
    [Text(256)] public string Name;
    [Text(1024)] public string Desc;
    [Text(128)] public string Icon;
    public int CurrencyType, CurrencyNum;
    public int ShopItemType; // `ShopItemType`
    public int ItemID, ItemCount;
    public int levelMin, levelMax; // range of player levels; for gold, of the highest unlocked chapter
}

[Record]
public partial class ExchangeShopConfig
{
    public byte ShopType; // `ExchangeShopType`
    [Text(1024)] public string ShopName; // text shown to players
    public byte RefreshType, IsRefresh; // nothing reads them
    public int ShopItemCnt; // nothing reads it
    [Fixed(5)] public int[] AutoRefreshHour; // nothing reads it
    [Text(1024)] public string Desc;
    public uint JiangHuSort, IsHide; // place in the world map's exchange hub
    public uint FuncID; // function that opens the shop
    [Text(128)] public string JiangHuTabIcon; // sprite on the world map
}

[Record]
public partial class ExchangeShopRefreshConfig
{
    public byte ShopType; // `ExchangeShopType`
    public byte CurrencyType; // price of refreshing the goods
    public uint RefreshNum; // refreshes made before
    public uint CostCount; // price of refreshing the goods
}

/// <summary>Goods of the exchange shops. Only the server reads this table.</summary>
[Record]
public partial class ExchangeGoodsConfig
{
    public uint ItemNO; // id of the goods
    public byte ShopType; // `ExchangeShopType`
    public uint ItemID, ItemCnt; // goods and amount
    public byte CurrencyType; // price
    public uint CurrencyCount; // price
    public uint DailyLimit; // maximum number per day
}
