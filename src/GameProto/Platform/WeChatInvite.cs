namespace net;

[Message(10447)]
public partial class CSNotifyWechatInviteCfg
{
    public uint ShowCfgCnt;
    [Count(nameof(ShowCfgCnt), 32)] public CSWechatInviteShowCfgEntry[] ShowCfgList;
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
    public uint TodayShareCount, InvitePlayerCount;
    [Count(nameof(InvitePlayerCount), 100)] public CSWechatInvitePlayerEntry[] InvitePlayerList;
    public uint DailyTaskRewardCnt;
    [Count(nameof(DailyTaskRewardCnt), 10)] public uint[] DailyTaskRewardList; // the share counts whose reward is claimed
    public uint InviteRewardCnt;
    [Count(nameof(InviteRewardCnt), 30)] public uint[] InviteRewardList; // the invite counts whose reward is claimed
    public uint FinChapterRewardCnt;
    [Count(nameof(FinChapterRewardCnt), 50)] public CSFinChapterRewardEntry[] FinChapterRewardList;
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
