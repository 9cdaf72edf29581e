namespace net;

[Message(10246)]
public partial class CSXinChunJiziCfgReq { public byte Reserve; }

/// <summary>Words to collect and exchange.</summary>
[Message(10218)]
public partial class CSNotifyXinChunJiziCfg
{
    public int ConfigCnt;
    [Count(nameof(ConfigCnt), 20)] public CSXinChunJiziCfgEntry[] ConfigList;
}

[Record]
public partial class CSXinChunJiziCfgEntry
{
    public uint DangWei; // tier
    public CSBootyAwardList BootyAwardList;
    public uint ExchangeCnt; // limit
    public uint ConsumeCnt;
    [Count(nameof(ConsumeCnt), 5)] public CSXinChunJiziConsumeEntry[] ConsumeList;
}

[Record]
public partial class CSXinChunJiziConsumeEntry { public uint ItemID, ItemCnt; }

[Message(10219)]
public partial class CSNotifyXinChunJiziData
{
    public int GiftCnt;
    [Count(nameof(GiftCnt), 20)] public CSXinChunJiziDataEntry[] GiftList;
}

/// <summary>How often the player made the exchange of a tier.</summary>
[Record]
public partial class CSXinChunJiziDataEntry { public uint DangWei, ExchangeCnt; }

[Message(10220)]
public partial class CSXinChunJiziExchangeReq { public uint DangWei; }

[Message(10221)]
public partial class CSXinChunJiziExchangeRes
{
    public int DangWei;
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
