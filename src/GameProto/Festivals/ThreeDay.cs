namespace net;

[Message(10702)]
public partial class CSNotifyThreeDayActData
{
    public int ChargeDiamond; // charged during the event
    public int Tier; // the board's layer
    public int GridCnt;
    [Count(nameof(GridCnt), 9)] public int[] GridList; // lit cells
    public int ConnectCnt;
    [Count(nameof(ConnectCnt), 7)] public int[] ConnectList; // lines whose award was taken
    public int TaskCnt;
    [Count(nameof(TaskCnt), 128)] public CSThreeDayActTaskEntry[] TaskList;
    public int ChargeCnt;
    [Count(nameof(ChargeCnt), 32)] public CSThreeDayActChargeEntry[] ChargeList;
    public int ExchangeCnt;
    [Count(nameof(ExchangeCnt), 32)] public CSThreeDayActExchangeEntry[] ExchangeList;
    public int ConsumeRecordCnt;
    [Count(nameof(ConsumeRecordCnt), 10)] public CSConsumeRecordEntry[] ConsumeRecordList;
    public int AwardRecordCnt;
    [Count(nameof(AwardRecordCnt), 20)] public CSAwardRecordEntry[] AwardRecordList;
}

[Record]
public partial class CSThreeDayActTaskEntry
{
    public int TaskID, Progress;
    public int CompleteTime; // 0: not completed yet
    public byte IsGetAward;
}

[Record]
public partial class CSThreeDayActChargeEntry
{
    public int DangWei;
    public byte IsGetAward;
    public int OptBoxCnt;
    [Count(nameof(OptBoxCnt), 4)] public CSThreeDayActChargeBootyEntry[] OptBoxList; // the player's picks
}

[Record]
public partial class CSThreeDayActChargeBootyEntry { public int ItemBoxID, BootyID; }

/// <summary>How often the player made the exchange of a tier.</summary>
[Record]
public partial class CSThreeDayActExchangeEntry { public int DangWei, ExchangeCnt; }

/// <summary>What the player spent of a currency.</summary>
[Record]
public partial class CSConsumeRecordEntry { public byte CurrencyType; public int CurrencyNum; }

/// <summary>A tier whose reward was claimed, and when, in server seconds.</summary>
[Record]
public partial class CSAwardRecordEntry { public int DangWei, AwardTime; }

[Message(10703)]
public partial class CSThreeDayActLightGridReq { public int GridID; }

[Message(10704)]
public partial class CSThreeDayActLightGridRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10705)]
public partial class CSThreeDayActConnectAwardReq { public int DisplayID; }

[Message(10706)]
public partial class CSThreeDayActConnectAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10707)]
public partial class CSThreeDayActTaskAwardReq { public int TaskID; }

[Message(10708)]
public partial class CSThreeDayActTaskAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10709)]
public partial class CSThreeDayActQuickCompleteReq { public int TaskID; }

[Message(10710)]
public partial class CSThreeDayActQuickCompleteRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10711)]
public partial class CSThreeDayActChargeAwardReq { public int DangWei; }

[Message(10712)]
public partial class CSThreeDayActChargeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10713)]
public partial class CSThreeDayActChangeBootyReq { public int DangWei, ItemBoxID, BootyID; }

[Message(10714)]
public partial class CSThreeDayActChangeBootyRes { public ProtoResult Result; }

[Message(10715)]
public partial class CSThreeDayActExchangeReq { public int DangWei, Count; }

[Message(10716)]
public partial class CSThreeDayActExchangeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10717)]
public partial class CSThreeDayActGetConsumeAwardReq { public int DangWei; }

[Message(10718)]
public partial class CSThreeDayActGetConsumeAwardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
