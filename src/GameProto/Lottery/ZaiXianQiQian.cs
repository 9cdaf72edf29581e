/*
 * Carries the messages of a prayer draw whose attempts are earned by time online. The
 * configuration lists the prayer levels and the online-time steps, and the player's data refers to
 * those steps by the same Times id. A claim sends that id and gets the new number of prayers back.
 * A prayer request names no prize, so the outcome is known only from its reply.
 */
namespace net;

[Message(10903, Member = "NotifyPrayCfg")]
public partial class CSNotifyPrayConfig
{
    public CSPrayLevelConfig PrayLevelConfig;
    public CSPrayTimesConfig PrayTimesConfig;
}

[Record]
public partial class CSPrayLevelConfig
{
    [Count<int>("Count", 10)] public List<CSPrayLevelConfigEntry> Data;
}

[Record]
public partial class CSPrayLevelConfigEntry
{
    public int PrayLevel;
    [Text(256)] public string PrayName;
    public int RewardCount; // prizes shown
    [Text(128)] public string GoodsBoardBackground, LevelTitleBackground;
}

[Record]
public partial class CSPrayTimesConfig
{
    [Count<uint>("Count", 10)] public List<CSPrayTimesConfigEntry> Data;
}

/// <summary>Time online that earns prayers.</summary>
[Record]
public partial class CSPrayTimesConfigEntry
{
    public uint Times; // id of the step in requests
    /// <summary>
    /// In seconds like TodayOnlineTime, so the two compare directly: with 600 here, 450 seconds
    /// online leave 150 to go.
    /// </summary>
    public uint OnlineTimeSeconds;
    public uint RewardTimes; // prayers earned
}

[Message(10900)]
public partial class CSNotifyPrayData
{
    public int TodayOnlineTime; // seconds
    public int PrayTimes; // prayers left
    [Count<int>("PrayListCount", 16)] public List<CSPrayEntry> PrayList;
    /// <summary>
    /// Entries carry the step's Times, so match them to CSPrayTimesConfigEntry by that id, not by
    /// position.
    /// </summary>
    [Count<int>("PrayTimesListCount", 10)] public List<CSPrayTimesEntry> PrayTimesList;
}

[Record]
public partial class CSPrayEntry
{
    public int PrayID, PrayLevel, MinLevel, MaxLevel, RewardID;
    public int EffectID; // common effect of the draw
    public CSBootyAwardList BootyList;
    public byte IsGet;
    public uint SettlementEffectID; // common effect when the draw is skipped
}

[Record]
public partial class CSPrayTimesEntry
{
    public uint Times;
    public byte IsGet; // 1: claimed
    public byte IsCan; // 1: reached
}

[Message(10906)]
public partial class CSPrayDataReq { public uint Reserve; }

[Message(10901)]
public partial class CSPrayReq { public uint Reserve; }

[Message(10902)]
public partial class CSPrayRes
{
    public ProtoResult Result;
    public int PrayID, PrayLevel;
    public CSBootyAwardList BootyList;
}

[Message(10904)]
public partial class CSPrayDrawTimesReq { public uint Times; }

[Message(10905)]
public partial class CSPrayDrawTimesRes
{
    public ProtoResult Result;
    /// <summary>
    /// A total that replaces PrayTimes, not an amount to add to it.
    /// </summary>
    public uint NewTimes; // prayers left
}
