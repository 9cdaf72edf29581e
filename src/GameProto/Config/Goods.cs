namespace ResDef;

public enum ColorQuality
{
    COLOR_NONE = 0,
    COLOR_BAI = 1,
    COLOR_LV = 2,
    COLOR_LAN = 3,
    COLOR_ZI = 4,
    COLOR_CHEN = 5,
    COLOR_HONG = 6,
    COLOR_GOLD = 7,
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
    public uint ItemID; // names the goods everywhere; no equipment may have the same
    [Text(256)] public string Name; // what players read
    [Text(64)] public string IconName_Man, IconName_Women; // the drawing, and another one for women if it differs
    public byte Quality; // ColorQuality
    public byte Pinjie; // the tier that its icon shows; 0: none
    public byte ItemType; // GoodsTypeDefine
    public byte CanSelectBox, CanSell;
    public byte CanCompose; // 1: makes other goods, by ItemComposeConfig
    public byte ValidType, AutoUse;
    public uint ItemSort, SellGold;
    public uint UseLevel; // the level that a hero needs to use it
    public uint GetAudioID, UseAudioID, MaxStack, ValidTime; // nothing reads it
    [Text(2048)] public string FuncDesc; // what it does
    [Text(1024)] public string Desc;
    [Text(1024)] public string ComposeDesc;
    [Text(64)] public string CanotUseTip;
    public ItemFuncData Func; // what happens when it is used
    public uint DecomposeMoneyType, DecomposeMoneyCnt; // the CurrencyType and the sum for which it is salvaged; 0: it can't be
    [Text(1024)] public string GetDesc; // how one comes by it, where it isn't in the bag yet
    public uint ActiveFashionID; // the fashion that it unlocks
    [Fixed(4)] public uint[] GetWayList; // rows of GetGoodsWayConfig, for who lacks it
    public uint UseJumpPanel; // the row of GetGoodsWayConfig that leads to where it is used; 0: none
    [Text(256)] public string VideoPath; // the film of its skill
}

[Record]
public partial class ItemFuncData
{
    public byte FuncValue; // GoodsFuncType
    [Fixed(3)] public int[] ArrFuncParam; // for a box: its rows of BootyConfig
}

[Record]
public partial class GetGoodsWayConfig
{
    public uint WayId; // names the way
    public uint FuncID; // FuncType that must be open
    [Text(256)] public string WayName; // what players read
    public int FunLevel;
    [Text(64)] public string Icon; // its drawing
    public byte EventType; // 1: goes where ParameterList says, 2: offers the goods for sale
    [Fixed(3)] public uint[] ParameterList; // a place as UIJumpMsg knows it
}

[Record]
public partial class ItemComposeConfig
{
    public uint SrcItemID; // the goods that are used up, and how many of them make one
    public uint DstItemID; // the goods that come of it
    public uint SrcItemCount; // the goods that are used up, and how many of them make one
}
