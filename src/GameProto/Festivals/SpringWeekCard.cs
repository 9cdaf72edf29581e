namespace net;

[Message(10244)]
public partial class CSXinChunWeekCardCfgReq { public byte Reserve; }

[Message(10228)]
public partial class CSNotifyXinChunWeekCardCfg
{
    public uint BagID; // id of the product that is sold for money
    public int ConfigCnt;
    [Count(nameof(ConfigCnt), 10)] public CSXinChunWeekCardCfgEntry[] ConfigList;
    public uint XinChunActParamCfgCnt;
    [Count(nameof(XinChunActParamCfgCnt), 20)] public CSXinChunActParamCfgEntry[] XinChunActParamCfgList;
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
    public int GiftCnt;
    [Count(nameof(GiftCnt), 10)] public CSXinChunWeekCardEntry[] XinChunWeekCardList;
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
    public int SignDay;
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10232)]
public partial class CSNotifyXinChunWeekCardBuyRes { public ProtoResult Result; }
