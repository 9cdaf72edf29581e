/*
 * Carries the rules and the watch counters of rewarded videos to the player, and the player's
 * claims and step reports back. AdType joins the two: a CSAdConfigEntry holds the limits of a
 * type, and the CSAdTypeDataEntry with the same number holds how much of them is used.
 */
namespace net;

public enum AdType
{
    /// <summary>
    /// Members without a number count on from the one before, so AD_TYPE_BOX is 8 and AD_TYPE_H5 is
    /// 13. The messages carry these numbers as int, so add new types at the end.
    /// </summary>
    AD_TYPE_DEATH = 1, AD_TYPE_STMA, AD_TYPE_GOLD, AD_TYPE_SAODANG, AD_TYPE_BOSS, AD_TYPE_HUNT,
    AD_TYPE_ACTIVITY = 7, AD_TYPE_BOX, AD_TYPE_SIGN, AD_TYPE_NORMAL_BATTLE_SETTLEMENT,
    AD_TYPE_ELITE_BATTLE_SETTLEMENT = 11, AD_TYPE_VIDEO, AD_TYPE_H5,
}

[Message(12800)]
public partial class CSNotifyAdData
{
    [Count<int>("AdTypeCount", 20)] public List<CSAdTypeDataEntry> AdTypeDataList;
}

[Record]
public partial class CSAdTypeDataEntry
{
    /// <summary>
    /// Inside this class the name means this int field; the enum must be written as net.AdType.
    /// </summary>
    public int AdType;
    public int DailyWatchNum; // videos watched today
    public uint LastWatchTime; // server seconds
}

[Message(12801)]
public partial class CSNotifyAdConfig
{
    [Count<int>("AdTypeCount", 20)] public List<CSAdConfigEntry> AdTypeConfigList;
}

[Record]
public partial class CSAdConfigEntry
{
    public int AdType;
    public int OpenType; // 0: everywhere, 1: Android only, 2: everywhere but Android
    public int DailyMaxWatchNum;
    /// <summary>
    /// Counts from LastWatchTime: with 1000 there and 60 here, the next video is due at 1060.
    /// </summary>
    public int WatchInterval; // seconds between two videos of the type
    public int FreeAdItemId; // item that replaces a video
    [Fixed(2)] public int[] ActiveParam;
    [Fixed(3)] public int[] BootyParam;
    public CSBootyAwardList BootyList;
    public byte IsClose;
    [Fixed(16), Text(1024)] public string[] ShowAdParam;
}

[Message(12802)]
public partial class CSWatchAdRewardReq
{
    public int AdType;
    public byte IsUseTicket;
    [Count<int>("ParamCnt", 10)] public List<int> Param;
}

[Message(12803)]
public partial class CSWatchAdRewardRes
{
    public int AdType;
    public ProtoResult Result;
    public CSBootyAwardList BootyList;
}

[Message(12804)]
public partial class CSWatchAdLogReq
{
    public int AdType;
    public int ActionType; // `WatchAdActionType`
}

public enum WatchAdActionType
{
    WATCH_AD_TYPE_FIN = 0,
    WATCH_AD_TYPE_BEGIN = 1,
    WATCH_AD_TYPE_CLICK = 2,
    WATCH_AD_TYPE_CLOSE = 3,
}
