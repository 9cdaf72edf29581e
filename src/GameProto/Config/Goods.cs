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
    public uint ItemID;
    [Text(256)] public string Name;
    [Text(64)] public string IconName_Man, IconName_Women;
    public byte Quality, Pinjie, ItemType, CanSelectBox, CanSell, CanCompose, ValidType, AutoUse;
    public uint ItemSort, SellGold, UseLevel, GetAudioID, UseAudioID, MaxStack, ValidTime;
    [Text(2048)] public string FuncDesc;
    [Text(1024)] public string Desc, ComposeDesc;
    [Text(64)] public string CanotUseTip;
    public ItemFuncData Func;
    public uint DecomposeMoneyType, DecomposeMoneyCnt;
    [Text(1024)] public string GetDesc;
    public uint ActiveFashionID;
    [Fixed(4)] public uint[] GetWayList;
    public uint UseJumpPanel;
    [Text(256)] public string VideoPath;
}

[Record]
public partial class ItemFuncData { public byte FuncValue; [Fixed(3)] public int[] ArrFuncParam; }

[Record]
public partial class GetGoodsWayConfig
{
    public uint WayId, FuncID;
    [Text(256)] public string WayName;
    public int FunLevel;
    [Text(64)] public string Icon;
    public byte EventType;
    [Fixed(3)] public uint[] ParameterList;
}

[Record]
public partial class ItemComposeConfig { public uint SrcItemID, DstItemID, SrcItemCount; }
