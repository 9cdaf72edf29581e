namespace net;

[Message(10397)]
public partial class CSNotifyTribalCarnivalCfg
{
    public CSTCLoginCfg LoginCfg;
    public CSTCGiftCfg GiftCfg;
    public CSTCLotteryCfg LotteryCfg;
    public CSTCExchangeBootyCfg ExchangeBootyCfg;
    public int ParamCnt;
    [Count(nameof(ParamCnt), 10)] public CSTCParamCfg[] ParamList;
}

[Record]
public partial class CSTCLoginCfg
{
    public int LoginDayCnt;
    [Count(nameof(LoginDayCnt), 10)] public CSTCLoginCfgEntry[] LoginDayList;
}

[Record]
public partial class CSTCLoginCfgEntry { public int LoginDays; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSTCGiftCfg
{
    public int GiftCnt;
    [Count(nameof(GiftCnt), 10)] public CSTCGiftCfgEntry[] GiftList;
    public int BootyBoxCnt;
    [Count(nameof(BootyBoxCnt), 30)] public CSTCGiftBootyCfgEntry[] BootyBoxList;
}

[Record]
public partial class CSTCGiftCfgEntry
{
    public int GiftID;
    [Text(256)] public string GiftName;
    public int BootyBoxCnt;
    [Count(nameof(BootyBoxCnt), 6)] public int[] BootyBoxList; // the BootyBoxIDs of the pack's boxes
    public int LimitBuyCnt, CurrencyID, CurrencyCnt;
}

[Record]
public partial class CSTCGiftBootyCfgEntry
{
    public int BootyBoxID, BootyBoxType;
    public int BootyCnt;
    [Count(nameof(BootyCnt), 10)] public CSTCGiftBootyAwardCfgEntry[] BootyList;
}

[Record]
public partial class CSTCGiftBootyAwardCfgEntry { public int BootyID; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSTCLotteryCfg
{
    public int GridCnt;
    [Count(nameof(GridCnt), 20)] public CSTCLotteryCfgEntry[] GridList;
    public int MilestoneCnt;
    [Count(nameof(MilestoneCnt), 6)] public CSTCMilestoneCfgEntry[] MilestoneList;
    public int TaskCnt;
    [Count(nameof(TaskCnt), 15)] public CSTCTaskCfgEntry[] TaskList;
}

[Record]
public partial class CSTCLotteryCfgEntry
{
    public int GridID;
    public CSBootyAwardList BootyList;
    public int MinLotterCnt, MaxLotterCnt;
    [Text(256)] public string ShowWeight;
}

[Record]
public partial class CSTCMilestoneCfgEntry
{
    public int Milestone;
    [Text(128)] public string IconName;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSTCTaskCfgEntry
{
    public int TaskID, SortNO;
    [Text(1024)] public string Desc;
    public CSBootyAwardList BootyList;
    public uint MaxProgress;
}

[Record]
public partial class CSTCExchangeBootyCfg
{
    public int AwardCnt;
    [Count(nameof(AwardCnt), 100)] public CSTCExchangeAwardCfgEntry[] AwardList;
}

[Record]
public partial class CSTCExchangeAwardCfgEntry
{
    public int BootyID;
    public CSBootyAwardList BootyList;
    public int NeedScore; // score it costs
    public int ExchangeCnt; // times it may be exchanged
}

[Record]
public partial class CSTCParamCfg { public int FuncID, FuncValue; }
