/*
 * Carries rewarded advertisements: one request announces an advertisement by type and parameters,
 * another claims the award for a number of watched ones, and both are answered with a result code.
 */
namespace net;

/// <summary>The player starts an advertisement.</summary>
[Message(12805)]
public partial class CSAdSaveParamReq
{
    public int AdType;
    public int ParamCnt;
    /// <summary>
    /// ParamCnt is the count for this array, so set both together.
    /// </summary>
    [Count(nameof(ParamCnt), 10)] public int[] Param; // its sub-type
}

[Message(12806)]
public partial class CSAdSaveParamRes { public ProtoResult Result; }

[Record]
public partial class CSAdVideoWatchAwardCfgEntry
{
    public int AdType;
    public byte AdSubType;
    public int WatchCD; // seconds between two
    public int DailyWatchNum;
    public CSBootyAwardList BootyAwardList;
}

[Message(12810)]
public partial class CSAdVideoProgressAwardReq
{
    public uint Progress; // advertisements watched
}

[Message(12811)]
public partial class CSAdVideoProgressAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
