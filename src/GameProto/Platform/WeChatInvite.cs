namespace net;

[Message(10447)]
public partial class CSNotifyWechatInviteCfg
{
    [Count<uint>("ShowCfgCnt", 32)] public List<CSWechatInviteShowCfgEntry> ShowCfgList;
}

[Record]
public partial class CSWechatInviteShowCfgEntry
{
    public int ID;
    public uint Type;
    [Text(64)] public string Desc, UrlID;
    [Text(256)] public string Url;
}

[Message(10448)]
public partial class CSNotifyWechatInviteData
{
    public byte IsAll; // 1: replaces all that was sent before
    public uint TodayShareCount;
    [Count<uint>("InvitePlayerCount", 100)] public List<CSWechatInvitePlayerEntry> InvitePlayerList;
    [Count<uint>("DailyTaskRewardCnt", 10)] public List<uint> DailyTaskRewardList; // the share counts whose reward is claimed
    [Count<uint>("InviteRewardCnt", 30)] public List<uint> InviteRewardList; // the invite counts whose reward is claimed
    [Count<uint>("FinChapterRewardCnt", 50)] public List<CSFinChapterRewardEntry> FinChapterRewardList;
}

[Record]
public partial class CSWechatInvitePlayerEntry { public int MaxChapter; }

/// <summary>A claimed reward for a number of friends who reached a chapter.</summary>
[Record]
public partial class CSFinChapterRewardEntry { public int ChapterID; public uint ReachNum; }

[Message(10449)]
public partial class CSWechatInviteShareSuccReq { public byte Reserve; }

[Message(10450)]
public partial class CSWechatInviteShareSuccRes { public ProtoResult Result; }

[Message(10451)]
public partial class CSWechatInviteTaskRewardReq { public uint ShareCount; }

[Message(10452)]
public partial class CSWechatInviteTaskRewardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10453)]
public partial class CSWechatInviteInviteRewardReq { public uint InviteCount; }

[Message(10454)]
public partial class CSWechatInviteInviteRewardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10455)]
public partial class CSWechatInviteChapterRewardReq { public uint ChapterID, ReachNum; }

[Message(10456)]
public partial class CSWechatInviteChapterRewardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

/// <summary>The reward for a number of shares on a day. No message contains it.</summary>
[Record]
public partial class CSWechatInviteDailyTaskCfgEntry
{
    public int ShareCount;
    public CSBootyAwardList BootyList;
}

/// <summary>The reward for a number of invited friends. No message contains it.</summary>
[Record]
public partial class CSWechatInviteInviteCfgEntry
{
    public int InviteCount;
    public CSBootyAwardList BootyList;
}

/// <summary>The reward for friends who have reached a chapter. No message contains it.</summary>
[Record]
public partial class CSWxInviteFinChapterCfgEntry
{
    public uint ReachNum;
    public int ChapterID;
    public CSBootyAwardList BootyList;
}
