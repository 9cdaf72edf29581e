namespace net;

/// <summary>How a cell shows its prize: as the item, as a model or as a fashion.</summary>
public enum QuShuiLiuShangShowType { Normal = 0, BianShen = 1, Fashion = 2 }

/// <summary>The big prizes of the river feast.</summary>
[Message(5710)]
public partial class CSNotifyQuShuiBigCellCfg
{
    [Count<int>("CfgCnt", 24)] public List<CSQuSHuiBigCellCfg> CfgList;
    public int OnceGetItemMoney, OnceGetItemCnt; // amount to recharge, and the cups that it earns
    public int MaxBootyItemCnt; // draws after which all big prizes are won for certain
}

[Record]
public partial class CSQuSHuiBigCellCfg
{
    public uint BigCellID;
    public float ShowBootyRatio; // percent
    public CSBootyAwardList BootyAwardList;
    public int ShowType; // `QuShuiLiuShangShowType`
    public int ModelParam; // model or fashion
    public float ScaleRatio; // scale of the model
}

[Message(5711)]
public partial class CSNotifyQuShuiSmallCellCfg
{
    [Count<int>("CfgCnt", 32)] public List<CSQuSHuiSmallCellCfg> CfgList;
}

[Record]
public partial class CSQuSHuiSmallCellCfg
{
    public uint SmallCellID;
    public float ShowBootyRatio; // percent
    public CSBootyAwardList BootyAwardList;
    public int ShowType; // `QuShuiLiuShangShowType`
    public int ModelParam; // model or fashion
    public float ScaleRatio; // scale of the model
}

[Message(5712)]
public partial class CSNotifyQuShuiActData
{
    public int ActItemCnt; // items to draw with
    [Count<int>("DrawPrizeCnt", 24)] public List<CSDrawPrizeEntry> DrawPrizeList; // drawn in this round
}

[Record]
public partial class CSDrawPrizeEntry { public uint CellID; } // of a big or a small cell: their ids differ

[Message(5713)]
public partial class CSNotifyQuShuiDrawPrizeCfg
{
    [Count<int>("CfgCnt", 24)] public List<CSQuSHuiDrawPrizeCfg> CfgList;
}

/// <summary>What a draw costs, up to a number of draws.</summary>
[Record]
public partial class CSQuSHuiDrawPrizeCfg
{
    public int DrawPrizeCnt;
    public uint ExpendItemID;
    public int ExpendItemCnt;
}

[Message(5714)]
public partial class CSQuShuiDrawPrizeReq { public byte Reserve; }

[Message(5715)]
public partial class CSQuShuiDrawPrizeRes
{
    public ProtoResult Result;
    [Count<int>("CellCnt", 3)] public List<uint> CellList; // big and small cells that this draw has hit
    public CSBootyAwardList BootyList;
}
