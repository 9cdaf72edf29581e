/*
 * Describes the rules of the carnival event in one push, with a section for sign-in, gifts,
 * lottery and exchange and a list of loose parameters. The ids given here are the ones that the
 * state push and the requests use, so both sides must hold the same config. Its limits for gifts,
 * milestones, tasks and exchange awards equal those of the state lists and should be changed
 * together.
 */
namespace net;

[Message(10397)]
public partial class CSNotifyTribalCarnivalCfg
{
    public CSTCLoginCfg LoginCfg;
    public CSTCGiftCfg GiftCfg;
    public CSTCLotteryCfg LotteryCfg;
    public CSTCExchangeBootyCfg ExchangeBootyCfg;
    [Count<int>("ParamCnt", 10)] public List<CSTCParamCfg> ParamList;
}

[Record]
public partial class CSTCLoginCfg
{
    [Count<int>("LoginDayCnt", 10)] public List<CSTCLoginCfgEntry> LoginDayList;
}

[Record]
public partial class CSTCLoginCfgEntry { public int LoginDays; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSTCGiftCfg
{
    [Count<int>("GiftCnt", 10)] public List<CSTCGiftCfgEntry> GiftList;
    /// <summary>
    /// Boxes are defined once here and gifts refer to them by id. Ten gifts with six boxes each
    /// would name 60, twice what this list can hold, so full gifts have to share boxes.
    /// </summary>
    [Count<int>("BootyBoxCnt", 30)] public List<CSTCGiftBootyCfgEntry> BootyBoxList;
}

[Record]
public partial class CSTCGiftCfgEntry
{
    public int GiftID;
    [Text(256)] public string GiftName;
    [Count<int>("BootyBoxCnt", 6)] public List<int> BootyBoxList; // the BootyBoxIDs of the pack's boxes
    public int LimitBuyCnt, CurrencyID, CurrencyCnt;
}

[Record]
public partial class CSTCGiftBootyCfgEntry
{
    public int BootyBoxID, BootyBoxType;
    /// <summary>
    /// The choices for one box; the BootyID of an entry is what the player sends to fill the box.
    /// </summary>
    [Count<int>("BootyCnt", 10)] public List<CSTCGiftBootyAwardCfgEntry> BootyList;
}

[Record]
public partial class CSTCGiftBootyAwardCfgEntry { public int BootyID; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSTCLotteryCfg
{
    [Count<int>("GridCnt", 20)] public List<CSTCLotteryCfgEntry> GridList;
    [Count<int>("MilestoneCnt", 6)] public List<CSTCMilestoneCfgEntry> MilestoneList;
    [Count<int>("TaskCnt", 15)] public List<CSTCTaskCfgEntry> TaskList;
}

[Record]
public partial class CSTCLotteryCfgEntry
{
    public int GridID;
    public CSBootyAwardList BootyList;
    public int MinLotterCnt, MaxLotterCnt;
    /// <summary>
    /// Kept as text, unlike the other numbers of the grid, so it needs parsing before any
    /// arithmetic.
    /// </summary>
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
    [Count<int>("AwardCnt", 100)] public List<CSTCExchangeAwardCfgEntry> AwardList;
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
