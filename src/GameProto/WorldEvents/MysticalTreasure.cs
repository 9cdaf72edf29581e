namespace net;

[Message(10247)]
public partial class CSJiangHuActExchangeReq { public byte Reserve; }

[Message(10248)]
public partial class CSJiangHuActExchangeRes { public ProtoResult Result; public uint ExchangeCnt; }

[Message(10249)]
public partial class CSJiangHuActFindReq { public byte Reserve; }

[Message(10250)]
public partial class CSJiangHuActFindRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

/// <summary>The board of the treasure finding.</summary>
[Message(10251)]
public partial class CSNotifyJiangHuActCfg
{
    [Count<uint>("CellCnt", 10)] public List<CSJiangHuActCellEntry> CellList;
    [Count<uint>("ConsumeCnt", 10)] public List<CSJiangHuActConsumeEntry> ConsumeList;
    public uint RmbToScore, ScoreToCompass; // points for each note spent, and points that a compass costs
}

[Record]
public partial class CSJiangHuActCellEntry
{
    public uint CellID;
    public CSBootyAwardList BootyAwardList;
    [Text(1024)] public string ShowRate;
    public int DisplayType; // 0: item, 1: monster, 2: fashion
    public int DisplayParam; // monster or fashion id
    public float Scaling; // scale of the monster or the fashion
}

[Record]
public partial class CSJiangHuActConsumeEntry
{
    public uint FindCnt; // the find that costs this, from 1
    public uint MoneyType, MoneyCnt, ItemID, ItemCnt; // price: currency and items
}

[Message(10252)]
public partial class CSNotifyJiangHuActData
{
    public uint TreasureScore;
    public uint TreasureCompass; // item that pays for a find
    [Count<uint>("PurchasedCnt", 50)] public List<CSJiangHuActBootyEntry> BootyList;
}

/// <summary>A cell whose treasure was found.</summary>
[Record]
public partial class CSJiangHuActBootyEntry { public uint CellID; }
