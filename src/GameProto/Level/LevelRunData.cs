namespace net;

[Message(4129)]
public partial class CSReportLevelRunDataReq { public CSLevelReportActorRunData ActorRunData; }

[Record]
public partial class CSLevelReportActorRunData
{
    public int Hp;
    public long Mp; // raw fixed-point number
    public int AutoReliveNum, Shield, NoDeathCount; // left: revivals that need no request, damage that a shield takes, deaths that a buff prevents
    public int ActorLevel, ActorExp, ActorWave;
    public CSBootyAwardList BootyList;
    public int WjReRandSkillNum;
    [Count<int>("SkillCount", 50)] public List<int> SkillList;
}

[Message(4125)]
public partial class CSNotifyLearnSkill
{
    public ulong RoleID;
    [Count<int>("SkillCount", 50)] public List<int> SkillList;
    [Count<int>("SelectSkillCount", 50)] public List<int> SelectSkillList;
}

[Message(4123)]
public partial class CSNotifyLevelAttrKvData
{
    [Count<int>("PlayerCnt", 6)] public List<CSNotifyLevelAttrKvDataEntry> PlayerData;
}

[Record]
public partial class CSNotifyLevelAttrKvDataEntry
{
    public ulong RoleID;
    [Count<byte>("AttrItemNum", 64)] public List<CSLevelAttrKvItem> AttrItem;
    public CSLevelActorRunData ActorRunData;
}

[Record]
public partial class CSLevelAttrKvItem
{
    public int AttrID; // `ActorAttrDataType`
    public long Value; // a whole number
}

/// <summary>A player's data that changes during a battle.</summary>
[Record]
public partial class CSLevelActorRunData
{
    public int Hp;
    public long Mp; // raw fixed-point number
    public int AutoReliveNum, Shield, NoDeathCount; // left: revivals that need no request, damage that a shield takes, deaths that a buff prevents
    [Count<int>("ZhaoShiCount", 2)] public List<CSZhaoShiCdDataEntry> ZhaoShiCdDataList;
    [Count<int>("BianShenCount", 4)] public List<CSBianShenDataEntry> BianShenList;
    [Count<int>("BianShenSkillCount", 256)] public List<uint> BianShenSkillList;
    public int ZhaoShiTotalUseCount; // special moves that count towards the next transformation
    [Count<int>("FiveElemActiveSkillCount", 50)] public List<uint> FiveElemActiveSkillList;
    public int SummonUseIndex, SummonUseTime, SummonFightTime, WJReRandSkillCnt, ShenJiUseCnt;
    public int ShenJiUseTime;
    public int InvincibleDeathNum, TotalInvincibleDeathNum; // deaths that another buff prevents: left, and at its start
}

[Record]
public partial class CSZhaoShiCdDataEntry { public int ZhaoShiID, ZhaoShiCd; }

[Record]
public partial class CSBianShenDataEntry
{
    public int BianShenType;
    public int LeftBianShenCount, AddBianShenCount; // uses left, and those that buffs have added
}

/// <summary>An offer of skills to choose from.</summary>
[Record]
public partial class CSLevelEventData
{
    public uint EventGID;
    public int EventType;
    [Count<int>("SkillCount", 50)] public List<int> SkillList;
}
