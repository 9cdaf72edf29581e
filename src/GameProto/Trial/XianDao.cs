namespace net;

[Message(12330)]
public partial class CSNotifyXianDaoData
{
    public uint StartTime, EndTime; // server seconds
    public int RotateID;
    public int ActOpenTime; // next opening, server seconds
    public int TodayCanChallengeCnt, TodayPurchasedCnt; // challenges left, and challenges bought
    [Count<int>("RecordCount", 50)] public List<CSXianDaoLevelRecordEntry> RecordData;
}

/// <summary>The furthest stage reached in a level.</summary>
[Record]
public partial class CSXianDaoLevelRecordEntry { public int LevelID, StageID; }

[Message(12331)]
public partial class CSXianDaoBuyChallengeCntReq { public int BuyCnt; }

[Message(12332)]
public partial class CSXianDaoBuyChallengeCntRes { public ProtoResult Result; public int TodayCanChallengeCnt; }

[Message(12333)]
public partial class CSXianDaoWaveDataReport
{
    public int GoldCnt;
    public int WaveCnt; // stage id of the wave
    [Count<int>("LearnSkillCnt", 50)] public List<CSXianDaoLearnSkillEntry> LearnSkillList; // since the last report
}

[Record]
public partial class CSXianDaoLearnSkillEntry { public int SkillID, SkillLevel; }
