/*
 * Tells the client the reward bands of the consumption and charge rankings. Each kind has two
 * messages with the same entry type and list, so only the message type tells the all-server bands
 * from the others.
 */
namespace net;

[Message(10126)]
public partial class CSNotifyConsumeRankActCfg
{
    [Count<int>("BootyEntryNum", 64)] public List<CSConsumeRankActBootyEntry> RankActBootyCfg;
}

[Message(10162)]
public partial class CSNotifyAllSvrConsumeRankActCfg
{
    [Count<int>("BootyEntryNum", 64)] public List<CSConsumeRankActBootyEntry> RankActBootyCfg;
}

[Record]
public partial class CSConsumeRankActBootyEntry
{
    /// <summary>
    /// High and low go by number, not by merit: the band for places 4 to 10 has Ranklow 4 and
    /// RankHigh 10.
    /// </summary>
    public int RankHigh, Ranklow; // last and first place
    public CSBootyAwardList BootyAwardList;
    public int MinConsume; // minimum for a place
}

[Message(10314)]
public partial class CSNotifyChargeRankActCfg
{
    [Count<int>("BootyEntryNum", 64)] public List<CSChargeRankActBootyEntry> RankActBootyCfg;
}

[Message(10315)]
public partial class CSNotifyAllSvrChargeRankActCfg
{
    [Count<int>("BootyEntryNum", 64)] public List<CSChargeRankActBootyEntry> RankActBootyCfg;
}

[Record]
public partial class CSChargeRankActBootyEntry
{
    public int RankHigh, Ranklow; // last and first place
    public CSBootyAwardList BootyAwardList;
    public int MinCharge; // minimum for a place
}
