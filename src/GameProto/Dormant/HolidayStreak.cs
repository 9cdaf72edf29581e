namespace net;

[Message(10188)]
public partial class CSNotifyFestLianXuChargeCfg
{
    [Count<int>("CfgCnt", 64)] public List<CSFestLianXuChargeCfgEntry> LianXuChargeCfgList;
}

[Record]
public partial class CSFestLianXuChargeCfgEntry
{
    public int Diamond; // tier: amount to recharge on a day
    public int DayIdx; // day of a daily reward, or number of days of the other kind
    [Text(256)] public string DangweiDesc;
    public CSBootyAwardList BootyAwardList;
    public CSBootyAwardList DaysBootyAwardList;
}

[Message(10189)]
public partial class CSNotifyFestLianXuChargeData
{
    public byte IsOpenNextCharge; // 1: recharges already count for the next day
    [Count<int>("DailyChargeRecordCnt", 16)] public List<CSFestDailyChargeRecordEntry> DailyChargeRecordList;
}

/// <summary>What the player recharged on a day.</summary>
[Record]
public partial class CSFestDailyChargeRecordEntry { public int Day, Diamond; }

/// <summary>The rewards already claimed.</summary>
[Message(10192)]
public partial class CSNfFestLianXuChargeAwardData
{
    [Count<int>("DailyAwardRecordCnt", 64)] public List<CSFestDailyChargeAwardEntry> DailyChargeAwardRecordList;
    [Count<int>("TotalAwardRecordCnt", 64)] public List<CSFestTotalChargeAwardEntry> TotalChargeAwardRecordList;
}

/// <summary>A day and the tier whose reward was claimed for it.</summary>
[Record]
public partial class CSFestDailyChargeAwardEntry { public int Day, Diamond; }

/// <summary>A number of days and the tier whose reward was claimed for it.</summary>
[Record]
public partial class CSFestTotalChargeAwardEntry { public int Day, Diamond; }

[Message(10190)]
public partial class CSGetFestLianXuChargeAwardReq
{
    public byte IsDaily; // 1: the daily reward, 0: the reward for a number of days
    public int Day, Diamond;
}

[Message(10191)]
public partial class CSGetFestLianXuChargeAwardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
