/*
 * Covers the choice of buffs, the rerolling of skills, the daily awards and a list of defeat
 * records. Message 8800 brings the state of the bosses and 8807 the player's best points of the
 * day. The two skill requests name an event by EventGID, not a boss: a reroll returns the event
 * data with a reroll number, and a confirmation returns a list of skills.
 */
namespace net;

/// <summary>Bosses that the player makes harder with buffs, for better awards.</summary>
[Message(8800)]
public partial class CSNotifyCustomBossData
{
    public byte IsTotal; // 1: the list is the whole state
    /// <summary>
    /// When IsTotal is not 1, the entries have to be merged into the known bosses by BossID. If
    /// three bosses are known and one arrives, replacing the state would lose the other two.
    /// </summary>
    [Count<uint>("BossCnt", 20)] public List<CSCustomBossEntry> BossList;
}

[Record]
public partial class CSCustomBossEntry
{
    public uint BossID;
    public byte IsWeak;
    public uint WeakEndTime;
}

[Message(8801)]
public partial class CSCustomBossCustomReq
{
    public uint BossID;
    [Count<ushort>("BuffCnt", 20)] public List<uint> BuffList;
}

[Message(8802)]
public partial class CSCustomBossCustomRes { public ProtoResult Result; }

[Message(8803)]
public partial class CSCustomBossReRandSkillReq { public uint EventGID; }

[Message(8804)]
public partial class CSCustomBossReRandSkillRes
{
    public ProtoResult Result;
    public CSLevelEventData EventData;
    public int ReRandNum;
}

[Message(8805)]
public partial class CSCustomBossConfirmSkillReq { public uint EventGID; }

[Message(8806)]
public partial class CSCustomBossConfirmSkillRes
{
    public ProtoResult Result;
    [Count<int>("SkillCount", 50)] public List<int> SkillList;
}

[Message(8807)]
public partial class CSNotifyCustomBossPlayerData
{
    public uint BestHardPointToday;
    /// <summary>
    /// An award is known by its HardPoint, the value that CSCustomBossAwardReq sends back, since it
    /// has no separate id.
    /// </summary>
    [Count<ushort>("AwardCnt", 100)] public List<CsCustomBossAwardEntry> AwardList;
}

[Record]
public partial class CsCustomBossAwardEntry { public uint HardPoint; }

[Message(8808)]
public partial class CSCustomBossAwardReq { public uint HardPoint; public byte IsAll; }

[Message(8809)]
public partial class CSCustomBossAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(8810)]
public partial class CSGetCustomBossRecordReq { public byte Reserve; }

[Message(8811)]
public partial class CSGetCustomBossRecordRes
{
    public ProtoResult Result;
    [Count<uint>("RecordCnt", 50)] public List<CsCustomBossGlobalRecord> RecordList;
}

[Record]
public partial class CsCustomBossGlobalRecord
{
    public uint BossID, DefeatTime;
    public ulong RoleID;
    [Text(64)] public string RoleName;
    public ushort BirthSvrID; // the role's home server
}
