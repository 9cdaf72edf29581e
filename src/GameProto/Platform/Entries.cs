namespace net;

[Message(10915)]
public partial class CSNotifyDouyinPushCardData
{
    [Count<int>("CardCount", 16)] public List<CSDouyinPushCardEntry> CardList;
}

[Record]
public partial class CSDouyinPushCardEntry
{
    public uint JumpID; // WayId of `GetGoodsWayConfig`
    [Text(64)] public string CardID;
}

/// <summary>Entries to the companion app; only the first is shown.</summary>
[Message(10925)]
public partial class CSNotifyBrannCfg
{
    [Count<int>("CfgCnt", 10)] public List<CSBrannCfgEntry> CfgList;
}

[Record]
public partial class CSBrannCfgEntry
{
    [Text(256)] public string EntranceName;
    [Text(128)] public string EntranceIcon;
    [Text(512)] public string BrannUrl; // URL that is shown in the game when the app isn't installed
    [Text(512)] public string OldSDKBrannUrl; // for old SDKs, which can't check whether the app is installed
    [Text(512)] public string PullBrannUrl; // URL that opens the app
    [Text(256)] public string BrannPkgName;
}
