/*
 * Carries a paid card that gives a reward for each day. The configuration names the product and
 * the daily rewards, and the data message tells the day of the event, whether the card was bought,
 * and the state of each day. The result of the purchase comes as a notification without rewards,
 * because these are claimed day by day with a request of their own.
 */
namespace net;

[Message(10244)]
public partial class CSXinChunWeekCardCfgReq { public byte Reserve; }

[Message(10228)]
public partial class CSNotifyXinChunWeekCardCfg
{
    public uint BagID; // id of the product that is sold for money
    [Count<int>("ConfigCnt", 10)] public List<CSXinChunWeekCardCfgEntry> ConfigList;
    [Count<uint>("XinChunActParamCfgCnt", 20)] public List<CSXinChunActParamCfgEntry> XinChunActParamCfgList;
}

/// <summary>The reward of a day.</summary>
[Record]
public partial class CSXinChunWeekCardCfgEntry { public uint Days; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSXinChunActParamCfgEntry
{
    public uint FuncID;
    [Text(256)] public string Description;
    public uint FuncValue;
}

[Message(10229)]
public partial class CSNotifyXinChunWeekCardData
{
    public int EndTime; // server seconds
    public int NowDay; // day of the event, from 1
    public byte IsBuyWeekCard;
    public uint BuyWeekCardTime; // server seconds
    /// <summary>
    /// Joined to `ConfigList` by `Days`, which gives the reward that belongs to a state.
    /// </summary>
    [Count<int>("GiftCnt", 10)] public List<CSXinChunWeekCardEntry> XinChunWeekCardList;
}

[Record]
public partial class CSXinChunWeekCardEntry
{
    public uint Days;
    public byte State; // `SignInStateType`
}

[Message(10230)]
public partial class CSXinChunWeekCardAwardReq { public int SignDay; }

[Message(10231)]
public partial class CSXinChunWeekCardAwardRes
{
    /// <summary>
    /// Repeats the requested day, so the receiver can tell which entry the result concerns without
    /// remembering the request.
    /// </summary>
    public int SignDay;
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10232)]
public partial class CSNotifyXinChunWeekCardBuyRes { public ProtoResult Result; }
