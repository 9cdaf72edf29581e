/*
 * Groups small, independent message sets for gifts: for a store channel, for downloading the whole
 * game, for a store review and for binding an account, along with the notices of a service page.
 * The sets share no state, only the common result and award types. Each claim is answered with a
 * ProtoResult and the awards, and a request that needs no arguments carries a single reserved
 * byte.
 */
namespace net;

/// <summary>The gift of one store's channel.</summary>
[Message(10108)]
public partial class CSYYBPrivilegeData { public byte State; }

[Message(10109)]
public partial class CSYYBPrivilegeOpReq { public byte Op; }

[Message(10110)]
public partial class CSYYBPrivilegeOpRes { public ProtoResult Result; public CSBootyAwardList Booty; }

[Message(10111)]
public partial class CSYYBPrivilegeConfigReq { public byte Reserved; }

[Message(10112)]
public partial class CSYYBPrivilegeConfigRes
{
    public byte IsOpen;
    /// <summary>
    /// Describes the gift as configured. The awards handed out by an operation come in
    /// CSYYBPrivilegeOpRes, next to a ProtoResult that this message does not have.
    /// </summary>
    public CSBootyAwardList Booty;
    [Text(700)] public string Url;
    public uint ResidenceTime;
}

/// <summary>The gift for downloading the whole game.</summary>
[Message(10427)]
public partial class CSNotifyDownloadPackActCfg { public CSBootyAwardList BootyAwardList; }

[Message(10428)]
public partial class CSNotifyDownloadPackActData { public byte IsReward; }

[Message(10429)]
public partial class CSDownloadRackRewardReq { public byte Reserve; }

[Message(10430)]
public partial class CSDownloadRackRewardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

/// <summary>The gift for a review in the store.</summary>
[Message(10078)]
public partial class CSGetPingLunActAwardReq { public byte Reserved; }

[Message(10079)]
public partial class CSGetPingLunActAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10083)]
public partial class CSGetAccountBindActAwardReq { public byte Reserved; }

[Message(10084)]
public partial class CSGetAccountBindActAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10068)]
public partial class CSNotifyVipServiceCfg
{
    public uint QQ;
    [Text(512)] public string Url;
    /// <summary>
    /// An entry has no id, so one notice can be told from another only by its position or its
    /// content.
    /// </summary>
    [Count<int>("NoticeCnt", 5)] public List<CSVipServiceNoticeEntry> NoticeList;
}

[Record]
public partial class CSVipServiceNoticeEntry { [Text(256)] public string Title; [Text(1024)] public string ShowText; }
