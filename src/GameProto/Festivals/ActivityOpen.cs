namespace net;

/// <summary>The schedule of all activities.</summary>
[Message(4702)]
public partial class CSNotifyActivityOpenConfig
{
    [Count<int>("ActivityCount", 64)] public List<CSActivityOpenEntry> ActivityList;
}

[Record]
public partial class CSActivityOpenEntry
{
    public int ActivityID;
    public int ActivityType; // `ActivityType`
    public int ActivityTypeParam;
    public uint OpenTime; // server seconds, 0: always open
    public uint EndTime; // server seconds
    public uint DelayTime; // seconds after EndTime during which rewards can be claimed
}

[Message(10700)]
public partial class CSNotifyTimelimitBootyCfg
{
    public uint ActivityID;
    [Text(256)] public string ActivityNameUp, ActivityNameDown;
    [Text(1024)] public string ActivityDesc;
    public uint JumpID; // WayId of `GetGoodsWayConfig`
    public CSBootyAwardList BootyAwardList;
}

/// <summary>Asks for the award of an activity that has ended.</summary>
[Message(11001)]
public partial class CSGetOverdueActivityAwardReq { public int ActivityID; }

[Message(11002)]
public partial class CSGetOverdueActivityAwardRes { public ProtoResult Result; public int ActivityID; }
