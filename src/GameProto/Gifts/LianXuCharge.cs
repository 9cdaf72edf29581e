namespace net;

/// <summary>Several amounts to spend on a day: rewards for each day, and for the number of such days.</summary>
[Message(10044)]
public partial class CSNotifyLianXuChargeActCfg
{
    [Count<int>("CfgCnt", 64)] public List<CSLianXuChargeActCfgEntry> LianXuChargeActCfgList;
    public int OpenTime, EndTime; // server seconds
    public int DelayTime; // seconds to claim after the end
}

[Record]
public partial class CSLianXuChargeActCfgEntry
{
    public int Diamond; // tier: amount to recharge on a day
    public int DayIdx; // day of a daily reward, or number of days of the other kind
    [Text(256)] public string DangweiDesc;
    public CSBootyAwardList BootyAwardList;
    public CSBootyAwardList DaysBootyAwardList;
}

[Message(10045)]
public partial class CSNotifyLianXuChargeActData
{
    public byte IsOpenNextCharge; // 1: recharges already count for the next day
    [Count<int>("DailyChargeRecordCnt", 16)] public List<CSDailyChargeRecordEntry> DailyChargeRecordList;
}

/// <summary>What the player recharged on a day.</summary>
[Record]
public partial class CSDailyChargeRecordEntry { public int Day, Diamond; }

/// <summary>The rewards already claimed.</summary>
[Message(10048)]
public partial class CSNotifyLianXuChargeAwardData
{
    [Count<int>("DailyAwardRecordCnt", 64)] public List<CSDailyChargeAwardRecordEntry> DailyChargeAwardRecordList;
    [Count<int>("TotalAwardRecordCnt", 64)] public List<CSTotalChargeAwardRecordEntry> TotalChargeAwardRecordList;
}

/// <summary>A day and the tier whose reward was claimed for it.</summary>
[Record]
public partial class CSDailyChargeAwardRecordEntry { public int Day, Diamond; }

/// <summary>A number of days and the tier whose reward was claimed for it.</summary>
[Record]
public partial class CSTotalChargeAwardRecordEntry { public int Day, Diamond; }

[Message(10046)]
public partial class CSGetLianXuChargeAwardReq
{
    public byte IsDaily; // 1: the daily reward, 0: the reward for a number of days
    public int Day, Diamond;
}

[Message(10047)]
public partial class CSGetLianXuChargeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
