namespace net;

[Message(10701)]
public partial class CSNotifyThreeDayActConfig
{
    public int MaxTier; // highest layer of the board
    public CSThreeDayActResourceCfgEntry ResourceCfg;
    [Count<int>("ExchangeCfgCnt", 32)] public List<CSThreeDayActExchangeCfgEntry> ExchangeCfgList;
    [Count<int>("ChargeCfgCnt", 32)] public List<CSThreeDayActChargeConfigEntry> ChargeCfgList;
    [Count<int>("ItemBoxCfgCnt", 32)] public List<CSThreeDayActItemBoxConfigEntry> ItemBoxCfgList;
    [Count<int>("JigsawCfgCnt", 9)] public List<CSThreeDayActJigsawConfigEntry> JigsawCfgList;
    [Count<int>("ConnectCfgCnt", 7)] public List<CSThreeDayActConnectConfigEntry> ConnectCfgList;
    [Count<int>("TaskTypeCfgCnt", 3)] public List<CSThreeDayActTaskTypeCfgEntry> TaskTypeCfgList;
    [Count<int>("TaskCfgCnt", 128)] public List<CSThreeDayActTaskConfigEntry> TaskCfgList;
    [Count<int>("ItemConvertCfgCnt", 10)] public List<CSThreeDayActItemConvertEntry> ItemConvertCfgList;
    [Count<int>("ConsumeCfgCnt", 20)] public List<CSThreeDayActConsumeEntry> ConsumeCfgList;
}

[Record]
public partial class CSThreeDayActResourceCfgEntry
{
    [Text(256)] public string EntranceName;
    [Text(128)] public string EntranceIcon;
    [Text(128)] public string BottomFrame; // prefix of the event's sprites
}

[Record]
public partial class CSThreeDayActExchangeCfgEntry
{
    public int DangWei; // tier
    public int LimitCnt; // exchanges allowed
    public int NeedItemID, NeedItemCnt; // price of one
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSThreeDayActChargeConfigEntry
{
    public int DangWei;
    public int NeedDiamond; // charged during the event
    [Count<int>("ItemBoxCnt", 4)] public List<int> ItemBoxList;
}

[Record]
public partial class CSThreeDayActItemBoxConfigEntry
{
    public int ItemBoxID;
    public int ItemBoxType; // 1: the player picks the content
    [Count<int>("BootyCnt", 8)] public List<CSThreeDayActItemContentEntry> BootyData;
}

[Record]
public partial class CSThreeDayActItemContentEntry { public int BootyID; public CSBootyAwardList BootyAwardList; }

/// <summary>A cell of the board.</summary>
[Record]
public partial class CSThreeDayActJigsawConfigEntry
{
    public int GridID; // 1 to 9, row by row
    public int NeedItemID; // spent to light the cell
    public int NeedItemCnt;
    public CSBootyAwardList BootyAwardList;
}

/// <summary>The award of a full line.</summary>
[Record]
public partial class CSThreeDayActConnectConfigEntry
{
    public int DisplayID; // place of its award: 1 to 3 beside the rows, 4 to 6 below the columns, 7 in the corner
    [Count<int>("NeedGridCnt", 9)] public List<int> NeedGridList;
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSThreeDayActTaskTypeCfgEntry { public int TaskType; [Text(256)] public string TaskTabName; }

[Record]
public partial class CSThreeDayActTaskConfigEntry
{
    public int TaskID;
    public byte TaskType;
    [Text(1024)] public string Desc;
    public CSBootyAwardList BootyAwardList;
    public int TaskSubType, JumpWin, MaxProgress;
    public byte OpenQuickComplete;
    public int QuickCompleteOpenDay; // days into the event
    public int NeedCurrencyType, NeedCurrencyCnt; // price of completing it at once
}

/// <summary>Currency that a left-over item is converted to.</summary>
[Record]
public partial class CSThreeDayActItemConvertEntry { public int ItemID, CurrencyType, CurrencyCnt; }

[Record]
public partial class CSThreeDayActConsumeEntry
{
    [Text(1024)] public string ShowText;
    public int DangWei, CurrencyType;
    public int CurrencyNum; // spent during the event
    public CSBootyAwardList BootyAwardList;
}
