/*
 * Carries an event in which items are exchanged for awards. The configuration defines the tiers
 * and the data message counts the exchanges made; DangWei joins the two, and the request and
 * response name the tier by it.
 */
namespace net;

[Message(10058)]
public partial class CSNotifyFestivalExchangeCfg
{
    [Count<int>("ConfigCnt", 20)] public List<CSFestivalExchangeCfgEntry> ConfigList;
    [Text(256)] public string Name;
}

[Record]
public partial class CSFestivalExchangeCfgEntry
{
    public uint DangWei; // tier
    public CSBootyAwardList BootyAwardList;
    /// <summary>
    /// Set against ExchangeCnt of the data entry with the same DangWei: 5 here and 2 there leave 3.
    /// </summary>
    public uint ExchangeCnt; // limit
    [Count<uint>("ConsumeCnt", 5)] public List<CSFestivalExchangeConsumeEntry> ConsumeList;
}

[Record]
public partial class CSFestivalExchangeConsumeEntry { public uint ItemID, ItemCnt; }

[Message(10059)]
public partial class CSNotifyFestivalExchangeData
{
    [Count<int>("GiftCnt", 20)] public List<CSFestivalExchangeDataEntry> GiftList;
}

/// <summary>How often the player made the exchange of a tier.</summary>
[Record]
public partial class CSFestivalExchangeDataEntry { public uint DangWei, ExchangeCnt; }

[Message(10060)]
public partial class CSFestivalExchangeExchangeReq { public uint DangWei; }

[Message(10061)]
public partial class CSFestivalExchangeExchangeRes
{
    /// <summary>
    /// Signed here but uint elsewhere, so assigning one to the other needs a cast.
    /// </summary>
    public int DangWei;
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
