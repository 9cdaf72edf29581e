/*
 * Carries a dungeon that is explored floor by floor. There are two views of a floor: the show
 * data, with its boss and possible awards, and the player's own data, with events, buffs and boss
 * state. Exploring names an event by its place in the list and returns that event; where an event
 * offers skills, the player may draw them again or confirm, now by EventGID. Moving to the next
 * floor and claiming the final boss award are separate requests that take no parameters.
 */
namespace net;

[Message(8900)]
public partial class CSGetWXDungeonFloorShowDataReq { public byte Reserve; }

[Message(8901)]
public partial class CSNotifyWXDungeonFloorShowData
{
    public int CurrFloorID, BossID;
    /// <summary>
    /// Uses the same entry type as EventList in the floor data, so a change to
    /// CSWuXingDungeonEventData affects both views and the explore response.
    /// </summary>
    [Count<int>("ShowEventCount", 20)] public List<CSWuXingDungeonEventData> ShowEventList;
    public CSBootyAwardList BossBootyList;
    [Text(1024)] public string BossDesc;
}

[Message(8902)]
public partial class CSGetWXDungeonFloorDataReq { public byte Reserve; }

[Message(8903)]
public partial class CSNotifyWXDungeonFloorData
{
    public int CurrFloorID, HeZuiChu;
    public byte IsExplore, BossState, IsAwardFinalBoss;
    /// <summary>
    /// The order matters, because CSExploreWXDungeonReq identifies an event by its place here;
    /// sorting the list for display would send the wrong index.
    /// </summary>
    [Count<int>("EventCount", 20)] public List<CSWuXingDungeonEventData> EventList;
    [Count<int>("BuffCount", 20)] public List<int> BuffList;
    [Count<int>("SpiritBuffCount", 20)] public List<int> SpiritBuffList;
}

[Record]
public partial class CSWuXingDungeonEventData
{
    public byte EventType;
    public int EventVal;
    public CSBootyAwardList BootyAwardList;
    [Text(128)] public string Icon;
    [Text(1024)] public string Desc;
}

[Message(8904)]
public partial class CSExploreWXDungeonReq
{
    public int EventIndex; // its place in the floor's list
}

[Message(8905)]
public partial class CSExploreWXDungeonRes
{
    public ProtoResult Result;
    /// <summary>
    /// Repeats the index from the request, so the returned Event can be stored in the right place
    /// without remembering what was asked.
    /// </summary>
    public int EventIndex;
    public CSWuXingDungeonEventData Event;
}

[Message(8906)]
public partial class CSWXDungeonReRandSkillReq { public uint EventGID; }

[Message(8907)]
public partial class CSWXDungeonReRandSkillRes
{
    public ProtoResult Result;
    /// <summary>
    /// Holds the event after the new draw, so it replaces the one shown before.
    /// </summary>
    public CSLevelEventData EventData;
    public int ReRandNum;
}

[Message(8908)]
public partial class CSWXDungeonConfirmSkillReq { public uint EventGID; }

[Message(8909)]
public partial class CSWXDungeonConfirmSkillRes
{
    public ProtoResult Result;
    /// <summary>
    /// Confirming returns a list of skills, not just the chosen one, with room for 50.
    /// </summary>
    [Count<int>("SkillCount", 50)] public List<int> SkillList;
}

[Message(8910)]
public partial class CSEnterWXDungeonNextFloorReq { public byte Reserve; }

[Message(8911)]
public partial class CSEnterWXDungeonNextFloorRes { public ProtoResult Result; }

[Message(8912)]
public partial class CSBuyWXDungeonExploreItemReq { public int BuyCount; }

[Message(8913)]
public partial class CSBuyWXDungeonExploreItemRes { public ProtoResult Result; }

[Message(8914)]
public partial class CSAwardWXDungeonFinalBossReq { public byte Reserve; }

[Message(8915)]
public partial class CSAwardWXDungeonFinalBossRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(8916)]
public partial class CSGetWXDungeonRecordReq { public byte Reserve; }

[Message(8917)]
public partial class CSGetWXDungeonRecordRes
{
    public ProtoResult Result;
    public int CurrFloorID, CurrFloorPlayerCnt;
    [Count<uint>("RecordCnt", 20)] public List<CSWuXingDungeonRecord> RecordList;
}

/// <summary>The defeat of a boss.</summary>
[Record]
public partial class CSWuXingDungeonRecord
{
    public uint DefeatTime;
    public int BossID;
    [Text(1024)] public string BossName;
    /// <summary>
    /// The name is stored beside the id, so a record can be shown without looking the role up.
    /// </summary>
    public ulong RoleID;
    [Text(64)] public string RoleName;
    public ushort BirthSvrID; // the role's home server
    public CSBootyAwardList BootyAwardList;
}

[Message(8918)]
public partial class CSWXDungeonBeginExploreReq { public byte Reserve; }

[Message(8919)]
public partial class CSWXDungeonBeginExploreRes { public ProtoResult Result; }

[Message(8920)]
public partial class CSNotifyWXDungeonGiftData
{
    /// <summary>
    /// An entry carries both the limit and the number bought, so what is left is LimitCnt minus
    /// BuyCnt: a limit of 5 with 2 bought leaves 3.
    /// </summary>
    [Count<uint>("GiftCnt", 20)] public List<CSWuXingDungeonGiftData> GiftList;
}

[Record]
public partial class CSWuXingDungeonGiftData { public uint GoodsID; public int LimitCnt, BuyCnt; }
