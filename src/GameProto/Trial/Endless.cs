namespace net;

[Message(4272)]
public partial class CSNotifyWuJingData
{
    public int DailyBuyChallengeNum; // purchased challenges today
    public int DailyChallengeNum; // challenges made today
    public int DailyCanChallengeNum; // challenges allowed today
    public int DailyBestWave;
    public int HistoryBestWave;
    public int MaxReceiveWave; // highest wave whose reward was claimed
    public int RecordWave; // wave from which a run can start
}

[Message(4270)]
public partial class CSBuyChallengeWJNumReq { public byte Reserve; }

[Message(4271)]
public partial class CSBuyChallengeWJNumRes { public ProtoResult Result; }

[Message(4186)]
public partial class CSBuyChallengeXyNumRes { public ProtoResult Result; }

[Message(4280)]
public partial class CSWuJingSaoDangReq { public byte Reserve; }

[Message(4281)]
public partial class CSWuJingSaoDangRes { public CSBootyAwardList BootyAwardList; public ProtoResult Result; }

[Message(4282)]
public partial class CSWuJingGetWaveBootyReq { public byte Reserve; }

[Message(4283)]
public partial class CSWuJingGetWaveBootyRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(4284)]
public partial class CSWuJingSetBeginWaveTypeReq
{
    public byte Type; // 1: from the recorded wave, 2: by the fight value
}

[Message(4285)]
public partial class CSWuJingSetBeginWaveTypeRes { public ProtoResult Result; }

[Message(4258)]
public partial class CSWjReRandQuickLearnedSkillReq { public byte Reserve; }

/// <summary>Tells the number of re-rolls made.</summary>
[Message(4259)]
public partial class CSWjReRandQuickLearnedSkillRes { public ProtoResult Result; public int ReRandNum; }

/// <summary>News for the player in an endless level.</summary>
[Message(4152)]
public partial class CSNotifyXyRankChangeEvent
{
    public uint EventType; // 1: the player passed OverRole, 2: is first now, 3: passed a stage
    public CSRoleBaseShowData OverRole;
    public int Rank;
}

[Message(4278)]
public partial class CSReRandLearnedSkillReq { public int LevelID; }

/// <summary>Tells the number of re-rolls made.</summary>
[Message(4279)]
public partial class CSReRandLearnedSkillRes { public ProtoResult Result; public int ReRandNum; }

[Message(4140)]
public partial class CSXyConfirmSelectSkillReq { public uint EventGID; }

[Message(4141)]
public partial class CSXyConfirmSelectSkillRes
{
    public ProtoResult Result;
    [Count<int>("SkillCount", 50)] public List<int> SkillList;
}

[Message(4143)]
public partial class CSXyResetStageReq { public uint EventGID; }

[Message(4144)]
public partial class CSXyResetStageRes { public ProtoResult Result; }

[Message(4184)]
public partial class CSItemChallengeXyNumNotify { public uint DailyChallengeNum; }

[Message(4185)]
public partial class CSBuyChallengeXyNumReq { public byte Type; }
