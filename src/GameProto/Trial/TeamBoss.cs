namespace net;

[Message(9300)]
public partial class CSNotifyTeamBossData
{
    public byte IsAll; // 1: the list is the whole state
    [Count<int>("LevelCnt", 50)] public List<CSTeamBossLevelEntry> LevelList;
}

[Record]
public partial class CSTeamBossLevelEntry { public int LevelID; public byte IsGetFirstPassAward, IsGetSelfAward; }

[Message(9301)]
public partial class CSTeamBossPassLevelAwardReq
{
    public int LevelID;
    public int AwardType; // 1: for the first team that beat the boss, 2: for everybody once a team has
}

[Message(9302)]
public partial class CSTeamBossPassLevelAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

/// <summary>Which levels anybody on the server has passed.</summary>
[Message(9304)]
public partial class CSNotifyGlobalTeamBossData
{
    [Count<int>("LevelCnt", 50)] public List<CSGlobalTeamBossLevelEntry> LevelList;
}

[Record]
public partial class CSGlobalTeamBossLevelEntry
{
    public int LevelID;
    public byte IsHadPlayerPass;
    public byte IsFirstPassPlayer; // 1: the player was among the first
}

[Message(9305)]
public partial class CSNotifyTeamBossLevelFirstPass { public int LevelID; }

[Message(9306)]
public partial class CSNotifyTeamBossCfg { public int TeamBossPlayerNum; }

[Message(4190)]
public partial class CSHellLevelRedoubleReq { public ChapterInfo Chapter; }

[Message(4191)]
public partial class CSHellLevelRedoubleRes
{
    public ProtoResult Result;
    public ChapterInfo Chapter;
    public int RedoubleCnt;
}

[Record]
public partial class ChapterInfo
{
    public int ChapterID;
    public int Difficult; // `LevelDifficultType`
}
