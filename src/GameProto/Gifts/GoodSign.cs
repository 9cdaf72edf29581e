namespace net;

[Message(10389)]
public partial class CSNotifyLuckyWeekCardCfg
{
    public uint GoodID; // id of the product that is sold for money
    public uint RebateValue; // worth of the rewards in percent of the price
    public uint RemainDay;
    [Count<int>("CardCnt", 10)] public List<CSLuckyWeekCardCfgEntry> CardList;
}

[Record]
public partial class CSLuckyWeekCardCfgEntry
{
    public int Day;
    public byte IsOptional; // 1: the player chooses one of BootyData, 0: the first is given
    [Count<int>("BootyCnt", 8)] public List<CSLuckyWeekCardBootyEntry> BootyData;
}

[Record]
public partial class CSLuckyWeekCardBootyEntry { public uint BootyID; public CSBootyAwardList BootyList; }

[Message(10390)]
public partial class CSNotifyLuckyWeekCardData
{
    public int ActEndTime; // server seconds
    public int NowDay; // day of the event, from 1
    public byte IsBuyWeekCard;
    [Count<int>("AwardCnt", 10)] public List<int> AwardList; // days already claimed
    [Count<int>("OptBoxCnt", 10)] public List<CSLuckyWeekCardOptBoxEntry> OptBoxData;
    public byte IsClick; // 1: already opened today
}

[Record]
public partial class CSLuckyWeekCardOptBoxEntry { public uint Day, BootyID; }

[Message(10391)]
public partial class CSChangeLuckyWeekCardReq { public uint Day, BootyID; }

[Message(10392)]
public partial class CSChangeLuckyWeekCardRes { public ProtoResult Result; }

[Message(10393)]
public partial class CSLuckyWeekCardAwardReq { public int Day; }

[Message(10394)]
public partial class CSLuckyWeekCardAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10395)]
public partial class CSClickLuckyWeekReq { public byte Reserve; }

[Message(10396)]
public partial class CSClickLuckyWeekRes { public ProtoResult Result; }
