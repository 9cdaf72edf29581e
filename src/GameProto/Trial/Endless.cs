namespace net;

[Message(4140)]
public partial class CSXyConfirmSelectSkillReq { public uint EventGID; }

[Message(4141)]
public partial class CSXyConfirmSelectSkillRes
{
    public ProtoResult Result;
    public int SkillCount;
    [Count(nameof(SkillCount), 50)] public int[] SkillList;
}

[Message(4143)]
public partial class CSXyResetStageReq { public uint EventGID; }

[Message(4144)]
public partial class CSXyResetStageRes { public ProtoResult Result; }

[Message(4184)]
public partial class CSItemChallengeXyNumNotify { public uint DailyChallengeNum; }

[Message(4185)]
public partial class CSBuyChallengeXyNumReq { public byte Type; }
