/*
 * Defines the exchange of collected words for rewards. The configuration lists the tiers with
 * their cost and limit, the data message tells how often each was used, and a request names a tier
 * and a number of exchanges. DangWei joins all of these.
 */
namespace net;

/// <summary>Words to collect and exchange.</summary>
[Message(10197)]
public partial class CSNotifyFestivalJiziCfg
{
    [Count<int>("ConfigCnt", 20)] public List<CSFestivalJiziCfgEntry> ConfigList;
    [Count<int>("ItemConvertCfgCnt", 10)] public List<CSFestivalJiziItemConvertEntry> ItemConvertCfgList;
}

[Record]
public partial class CSFestivalJiziCfgEntry
{
    public uint DangWei; // tier
    public CSBootyAwardList BootyAwardList;
    /// <summary>
    /// Subtract the ExchangeCnt of the data entry with the same DangWei to get what is left: a
    /// limit of 5 with 2 made leaves 3.
    /// </summary>
    public uint ExchangeCnt; // limit
    [Count<uint>("ConsumeCnt", 5)] public List<CSFestivalJiziConsumeEntry> ConsumeList;
}

[Record]
public partial class CSFestivalJiziConsumeEntry { public uint ItemID, ItemCnt; }

/// <summary>Currency that a left-over word is converted to.</summary>
[Record]
public partial class CSFestivalJiziItemConvertEntry { public int ItemID, CurrencyType, CurrencyCnt; }

[Message(10198)]
public partial class CSNotifyFestivalJiziData
{
    [Count<int>("GiftCnt", 20)] public List<CSFestivalJiziDataEntry> GiftList;
}

/// <summary>How often the player made the exchange of a tier.</summary>
[Record]
public partial class CSFestivalJiziDataEntry { public uint DangWei, ExchangeCnt; }

[Message(10199)]
public partial class CSFestivalJiziExchangeReq { public uint DangWei, ExchangeCnt; }

[Message(10200)]
public partial class CSFestivalJiziExchangeRes
{
    /// <summary>
    /// Signed here, unsigned in the request and the configuration, so storing it as uint takes a
    /// cast.
    /// </summary>
    public int DangWei;
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
