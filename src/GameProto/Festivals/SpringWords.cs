/*
 * Carries the exchange of collected items for rewards, in tiers. The configuration gives the cost,
 * reward and limit of each tier, the data message counts the exchanges made, and `DangWei` joins
 * them. A request names a tier but no amount.
 */
namespace net;

[Message(10246)]
public partial class CSXinChunJiziCfgReq { public byte Reserve; }

/// <summary>Words to collect and exchange.</summary>
[Message(10218)]
public partial class CSNotifyXinChunJiziCfg
{
    [Count<int>("ConfigCnt", 20)] public List<CSXinChunJiziCfgEntry> ConfigList;
}

[Record]
public partial class CSXinChunJiziCfgEntry
{
    public uint DangWei; // tier
    public CSBootyAwardList BootyAwardList;
    /// <summary>
    /// The exchanges left are this minus the count for the same tier in the data: a limit of 5 with
    /// 2 made leaves 3.
    /// </summary>
    public uint ExchangeCnt; // limit
    [Count<uint>("ConsumeCnt", 5)] public List<CSXinChunJiziConsumeEntry> ConsumeList;
}

[Record]
public partial class CSXinChunJiziConsumeEntry { public uint ItemID, ItemCnt; }

[Message(10219)]
public partial class CSNotifyXinChunJiziData
{
    [Count<int>("GiftCnt", 20)] public List<CSXinChunJiziDataEntry> GiftList;
}

/// <summary>How often the player made the exchange of a tier.</summary>
[Record]
public partial class CSXinChunJiziDataEntry { public uint DangWei, ExchangeCnt; }

[Message(10220)]
public partial class CSXinChunJiziExchangeReq { public uint DangWei; }

[Message(10221)]
public partial class CSXinChunJiziExchangeRes
{
    /// <summary>
    /// Signed here but unsigned in the request and the configuration, so storing it as either key
    /// needs a cast.
    /// </summary>
    public int DangWei;
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
