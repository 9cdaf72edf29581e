/*
 * Configures rewards for sharing an activity on a platform, and carries the share counts and the
 * claims. Each CSShareTextConfigEntry is one tier of an activity, chosen by comparing its
 * ShareTimes with SharedTimes in CSSharedData. A claim names only the activity and the platform,
 * not the tier.
 */
namespace net;

public enum SharePlatformType
{
    SHARE_PLATFORM_TYPE_FACEBOOK = 1,
    SHARE_PLATFORM_TYPE_DOUYIN = 2,
}

[Message(10500)]
public partial class CSShareTextConfigData
{
    [Count<int>("CfgCount", 16)] public List<CSShareTextConfigEntry> CfgList;
}

[Record]
public partial class CSShareTextConfigEntry
{
    public int ActivityID;
    [Text(256)] public string TitleName;
    /// <summary>
    /// With tiers of 3 and 10, two shares made select the first tier, and three select the second,
    /// since 3 is no longer fewer than 3.
    /// </summary>
    public int ShareTimes; // the tier applies while fewer shares were made
    [Text(1024)] public string Rules;
    /// <summary>
    /// Has four slots however many platforms are in use, so skip those whose PlatformID is 0.
    /// </summary>
    [Fixed(4)] public CSPlatformEntry[] PlatformList;
}

[Record]
public partial class CSPlatformEntry
{
    [Text(512)] public string URL;
    public uint AwardID;
    public int PlatformID; // `SharePlatformType`; 0: empty
    public CSBootyAwardList BootyList;
}

[Message(10501)]
public partial class CSSharePlatformConfigData
{
    [Count<int>("CfgCount", 10)] public List<CSInteractivePlatform> SharePlantformConfigList;
}

[Record]
public partial class CSInteractivePlatform { public int PlatformID; [Text(1024)] public string PlatformName; }

[Message(10504)]
public partial class CSSharedData { public uint ActivityID; public int SharedTimes; }

[Message(10502)]
public partial class CSShareAwardReq { public int ActivityID, PlatformID; }

[Message(10503)]
public partial class CSShareAwardRes
{
    public ProtoResult Result;
    public int PlatformID;
    public CSBootyAwardList BootyList;
}
