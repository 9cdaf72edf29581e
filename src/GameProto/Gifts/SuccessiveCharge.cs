namespace net;

/// <summary>The same amount to spend on every day of a round; each such day earns the next reward.</summary>
[Message(10279)]
public partial class CSNotifyNewLianXuChargeActCfg
{
    [Count<int>("BootyCfgCnt", 20)] public List<CSNewLianXuChargeActCfgEntry> BootyCfgList;
    [Count<int>("ParamCfgCnt", 20)] public List<CSNewLianXuChargeActParamEntry> ParamCfgList;
}

[Record]
public partial class CSNewLianXuChargeActCfgEntry { public int Day; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSNewLianXuChargeActParamEntry
{
    public uint FuncID; // 101: amount to recharge on a day
    public uint FuncValue;
}

[Message(10280)]
public partial class CSNotifyNewLianXuChargeActData
{
    public byte IsCharge; // 1: today's target is reached
    public int ChargeRMB, ChargeDays; // recharged today, and days on which the target was reached
    public uint NextRoundTime; // server seconds
    [Count<int>("AwardCnt", 20)] public List<int> AwardList; // days already claimed
}

[Message(10281)]
public partial class CSGetNewLianXuChargeAwardReq { public int Day; }

[Message(10282)]
public partial class CSGetNewLianXuChargeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
