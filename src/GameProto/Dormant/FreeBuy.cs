/*
 * Splits the activity into the offers (10131) and the player's purchases (10132), joined by
 * AwardItemID. One request buys an offer and a second one asks for the return of its price.
 */
namespace net;

/// <summary>Purchases whose price comes back after some days.</summary>
[Message(10131)]
public partial class CSNotifyFreeBuyActCfg
{
    public uint EndTime; // server seconds
    [Count<int>("AwardCnt", 10)] public List<CSFreeBuyActCfgEntry> AwardList;
}

[Record]
public partial class CSFreeBuyActCfgEntry
{
    public int AwardItemID;
    public CSBootyAwardList BootyList;
    [Text(256)] public string BootyName;
    [Text(1024)] public string AwardDesc;
    public uint MoneyType, MoneyCnt; // price
    public uint FightVal, ReturnDays;
}

[Message(10132)]
public partial class CSNotifyFreeBuyActData
{
    [Count<int>("AwardCnt", 10)] public List<CSFreeBuyActDataEntry> AwardList;
}

[Record]
public partial class CSFreeBuyActDataEntry
{
    public int AwardItemID;
    public byte IsBuy;
    /// <summary>
    /// The starting point for ReturnDays of the offer. Counted in full days, a purchase at
    /// 1,000,000 with 3 days is due 259,200 seconds later, at 1,259,200.
    /// </summary>
    public uint BuyTime; // server seconds
    /// <summary>
    /// Separates a purchase that has been paid back from one still waiting, which IsBuy cannot
    /// show.
    /// </summary>
    public uint IsReturnAward;
}

[Message(10133)]
public partial class CSFreeBuyActBuyReq { public int AwardItemID; }

[Message(10134)]
public partial class CSFreeBuyActBuyRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(10135)]
public partial class CSFreeBuyActReturnAwardReq { public int AwardItemID; }

[Message(10136)]
public partial class CSFreeBuyActReturnAwardRes
{
    public ProtoResult Result; // no items
}
