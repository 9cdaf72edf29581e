namespace ResDef;

public enum ColorQuality
{
    COLOR_NONE = 0,
    COLOR_BAI = 1, // white
    COLOR_LV = 2, // green
    COLOR_LAN = 3, // blue
    COLOR_ZI = 4, // purple
    COLOR_CHEN = 5, // orange
    COLOR_HONG = 6, // red
    COLOR_GOLD = 7, // rainbow
}

public enum GoodsTypeDefine
{
    GOODS_TYPE_RES = 1,
    GOODS_TYPE_CONSUMABLE = 2,
    GOODS_TYPE_FOR_SHOW = 3,
}

[Record]
public partial class GoodsConfig
{
    public uint ItemID; // id, unique among goods and equipment
    [Text(256)] public string Name; // text shown to players
    [Text(64)] public string IconName_Man, IconName_Women; // sprite, and the one for female heroes if it differs
    public byte Quality; // `ColorQuality`
    public byte Pinjie; // tier shown on its icon; 0: none
    public byte ItemType; // `GoodsTypeDefine`
    public byte CanSelectBox, CanSell; // nothing reads them
    public byte CanCompose; // 1: can be composed into other goods, see `ItemComposeConfig`
    public byte ValidType, AutoUse; // nothing reads them
    public uint ItemSort, SellGold; // nothing reads them
    public uint UseLevel; // required player level
    public uint GetAudioID, UseAudioID, MaxStack, ValidTime; // sounds when it is got and used, largest stack, and time until it expires; nothing reads them
    [Text(2048)] public string FuncDesc; // description of its effect
    [Text(1024)] public string Desc;
    [Text(1024)] public string ComposeDesc; // nothing reads it
    [Text(64)] public string CanotUseTip; // nothing reads it
    public ItemFuncData Func; // effect of using it
    public uint DecomposeMoneyType, DecomposeMoneyCnt; // `CurrencyType` and amount for decomposing it; 0: can't be decomposed
    [Text(1024)] public string GetDesc; // text that says how to get it, shown while it isn't in the bag
    public uint ActiveFashionID; // the fashion that it unlocks
    [Fixed(4)] public uint[] GetWayList; // rows of `GetGoodsWayConfig`: ways to get it
    public uint UseJumpPanel; // row of `GetGoodsWayConfig` that opens the window where it is used; 0: none
    [Text(256)] public string VideoPath; // video of its skill
}

[Record]
public partial class ItemFuncData
{
    public byte FuncValue; // `GoodsFuncType`
    [Fixed(3)] public int[] ArrFuncParam; // for a box: its rows of `BootyConfig`
}

[Record]
public partial class GetGoodsWayConfig
{
    public uint WayId; // id of the row
    public uint FuncID; // `FuncType` that must be open
    [Text(256)] public string WayName; // text shown to players
    public int FunLevel; // nothing reads it
    [Text(64)] public string Icon; // name of its sprite
    public byte EventType; // 1: opens the window in ParameterList, 2: offers the goods for sale
    [Fixed(3)] public uint[] ParameterList; // parameters of `UIJumpMsg`
}

[Record]
public partial class ItemComposeConfig
{
    public uint SrcItemID; // goods that are used up
    public uint DstItemID; // goods that are made
    public uint SrcItemCount; // number of source goods for one result
}
