/*
 * Handles advertisements that are split into sub-types and that also fill a progress bar with
 * reward boxes. Configuration and player data arrive in separate messages and must be joined:
 * watch entries by AdType together with AdSubType, boxes by their Progress value. CSAdSaveParamReq
 * announces an advertisement when it starts, and CSAdVideoProgressAwardReq claims a box.
 */
namespace net;

[Message(12807)]
public partial class CSNotifyAdVideoWatchAwardCfg
{
    [Count<uint>("CfgNum", 10)] public List<CSAdVideoWatchAwardCfgEntry> CfgList;
}

[Message(12808)]
public partial class CSNotifyAdVideoProgressAwardCfg
{
    [Count<uint>("CfgNum", 10)] public List<CSAdVideoProgressAwardCfgEntry> CfgList;
}

/// <summary>A box that opens at a progress value.</summary>
[Record]
public partial class CSAdVideoProgressAwardCfgEntry
{
    /// <summary>
    /// Serves as both the threshold and the key of the box, so two boxes with the same value
    /// couldn't be told apart in CSAdVideoProgressAwardDataEntry.
    /// </summary>
    public uint Progress;
    [Text(128)] public string IconPath;
    public CSBootyAwardList BootyAwardList;
}

[Message(12809)]
public partial class CSNotifyAdVideoData
{
    public uint Progress;
    [Count<uint>("WatchDataNum", 10)] public List<CSAdVideoWatchDataEntry> WatchDataList;
    [Count<uint>("ProgressAwardDataNum", 10)] public List<CSAdVideoProgressAwardDataEntry> ProgressAwardDataList;
}

[Record]
public partial class CSAdVideoWatchDataEntry
{
    public int AdType;
    public byte AdSubType;
    public int DailyWatchCnt; // videos watched today
    public uint LastWatchTime; // server seconds; 0: never
}

[Record]
public partial class CSAdVideoProgressAwardDataEntry
{
    public uint Progress;
    public uint AwardTime; // server seconds; 0: not taken
}

/// <summary>The player starts an advertisement.</summary>
[Message(12805)]
public partial class CSAdSaveParamReq
{
    public int AdType;
    [Count<int>("ParamCnt", 10)] public List<int> Param; // sub-type of the advertisement
}

[Message(12806)]
public partial class CSAdSaveParamRes { public ProtoResult Result; }

[Record]
public partial class CSAdVideoWatchAwardCfgEntry
{
    public int AdType;
    public byte AdSubType;
    /// <summary>
    /// Runs from LastWatchTime: 5000 there and 300 here allow the next video at 5300. A
    /// LastWatchTime of 0 means that there is nothing to wait for.
    /// </summary>
    public int WatchCD; // cooldown in seconds
    public int DailyWatchNum; // limit of a day
    public CSBootyAwardList BootyAwardList;
}

[Message(12810)]
public partial class CSAdVideoProgressAwardReq
{
    public uint Progress; // advertisements watched
}

[Message(12811)]
public partial class CSAdVideoProgressAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
