namespace net;

[Message(10126)]
public partial class CSNotifyConsumeRankActCfg
{
    public int BootyEntryNum;
    [Count(nameof(BootyEntryNum), 64)] public CSConsumeRankActBootyEntry[] RankActBootyCfg;
}

[Message(10162)]
public partial class CSNotifyAllSvrConsumeRankActCfg
{
    public int BootyEntryNum;
    [Count(nameof(BootyEntryNum), 64)] public CSConsumeRankActBootyEntry[] RankActBootyCfg;
}

[Record]
public partial class CSConsumeRankActBootyEntry
{
    public int RankHigh, Ranklow; // last and first place
    public CSBootyAwardList BootyAwardList;
    public int MinConsume; // minimum for a place
}

[Message(10314)]
public partial class CSNotifyChargeRankActCfg
{
    public int BootyEntryNum;
    [Count(nameof(BootyEntryNum), 64)] public CSChargeRankActBootyEntry[] RankActBootyCfg;
}

[Message(10315)]
public partial class CSNotifyAllSvrChargeRankActCfg
{
    public int BootyEntryNum;
    [Count(nameof(BootyEntryNum), 64)] public CSChargeRankActBootyEntry[] RankActBootyCfg;
}

[Record]
public partial class CSChargeRankActBootyEntry
{
    public int RankHigh, Ranklow; // last and first place
    public CSBootyAwardList BootyAwardList;
    public int MinCharge; // minimum for a place
}
