namespace net;

/// <summary>Eggs that open for fireworks.</summary>
[Message(10090)]
public partial class CSNotifyYanHuaActCfg
{
    public CSYanHuaActParamCfg YanHuaActParamCfg;
    [Count<uint>("StageBootyCfgCnt", 32)] public List<CSYanHuaActStageBootyCfgEntry> StageBootyCfgList;
    [Count<uint>("CellCnt", 32)] public List<CSYanHuaActCellEntry> YanHuaActCellList;
    [Count<uint>("GetItemTypeCnt", 3)] public List<CSYanHuaActGetItemCfgEntry> GetItemCfgList;
    [Count<uint>("BuyItemCfgCnt", 16)] public List<CSYanHuaBuyItemCfgEntry> BuyItemCfgList;
}

[Record]
public partial class CSYanHuaActParamCfg
{
    public uint YanHuaItemID; // item that a draw takes
    public uint LeftItemChangeMoneyType, LeftItemChangeMoneyCnt;
    public uint ChouJiangMulCnt; // number of draws of the multiple draw
}

[Record]
public partial class CSYanHuaActStageBootyCfgEntry
{
    public int GroupID;
    public uint SvrTarget; // items of the whole server
    public uint PersonalTarget; // items of the player
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSYanHuaActCellEntry
{
    public uint CellID;
    public byte IsOptional; // 1: the player chooses the prize
    [Count<int>("OptionalBootyCnt", 5)] public List<CSOptionalBootyEntry> OptionalBootyList;
    [Text(256)] public string ShowRate; // displayed probability
}

[Record]
public partial class CSOptionalBootyEntry { public uint BootyID; public CSBootyAwardList BootyList; }

/// <summary>A way to earn fireworks.</summary>
[Record]
public partial class CSYanHuaActGetItemCfgEntry
{
    public new uint GetType;
    public uint Param; // progress needed
    public uint ItemCnt; // fireworks earned
    [Text(1024)] public string Desc; // with {0} for the progress
}

[Record]
public partial class CSYanHuaBuyItemCfgEntry
{
    public uint BuyCnt; // fireworks in the pack
    public uint MoneyType, MoneyCnt; // price
}

[Message(10091)]
public partial class CSQueryYanHuaActSvrItemCntReq { public byte Reserve; }

[Message(10092)]
public partial class CSQueryYanHuaActSvrItemCntRes { public uint SvrTotalItemCnt; }

/// <summary>Fireworks that the player got, and all players together.</summary>
[Message(10093)]
public partial class CSNotifyPlayerGetYanHuaItemCnt { public int PlayerGetItemCnt; public uint SvrTotalItemCnt; }

[Message(10094)]
public partial class CSYanHuaActStageAwardReq
{
    public uint Stage; // from 1
}

[Message(10095)]
public partial class CSYanHuaActStageAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(10098)]
public partial class CSNotifyPlayerStageBootyRecord
{
    [Count<int>("RecordCnt", 16)] public List<uint> StageList; // stages whose reward was taken
}

[Message(10096)]
public partial class CSYanHuaActChouJiangReq { public uint ChouJiangCnt; }

[Message(10097)]
public partial class CSYanHuaActChouJiangRes
{
    public ProtoResult Result;
    public CSYanHuaChouJiangHitCellList ChouJiangHitCellList;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSYanHuaChouJiangHitCellList
{
    [Count<uint>("HitCellCnt", 16)] public List<uint> HitCellID;
}

[Message(10099)]
public partial class CSYanHuaActBuyItemReq { public uint BuyItemCnt; }

[Message(10100)]
public partial class CSYanHuaActBuyItemRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(10101)]
public partial class CSYanHuaActGetItemReq
{
    public byte Total; // 1: claims the items of all ways; GetType is then 0
    public new uint GetType;
}

[Message(10102)]
public partial class CSYanHuaActGetItemRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(10103)]
public partial class CSNotifyGetYanHuaItemCondition
{
    [Count<uint>("YanHuaGetTypeCnt", 3)] public List<CSYanHuaGetItemEntry> YanHuaGetItemList;
}

/// <summary>The progress on a way to earn fireworks.</summary>
[Record]
public partial class CSYanHuaGetItemEntry { public uint GetItemType, RecordCnt; }

[Message(10470)]
public partial class CSYanHuaActOptionalBootyReq { public int CellID; public uint OptionalBootyID; }

[Message(10471)]
public partial class CSYanHuaActOptionalBootyRes { public ProtoResult Result; }

[Message(10472)]
public partial class CSYanHuaActOptionalBootyNotify
{
    [Count<int>("OptionalBootyLen", 32)] public List<CSYanHuaActOptionalBootyEntry> YanHuaActOptionalBootyList;
}

[Record]
public partial class CSYanHuaActOptionalBootyEntry { public uint CellID, OptionalBootyID; }
