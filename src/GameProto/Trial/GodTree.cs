/*
 * Carries the player's God Tree state and requests as plain data, with no logic here. Each message
 * has its own number from 6300 to 6318, while the record types have none and travel inside a
 * message's list. Requests are paired with a response that holds a ProtoResult, plus a booty list
 * where an award is claimed. Responses hold no achievement, skill or ShenJi state, which has its
 * own data messages.
 */
namespace net;

[Message(6300)]
public partial class CSGodTreeAchieveData
{
    /// <summary>
    /// With 0, merge AchieveList by AchieveID and keep the entries it lacks: a list holding only
    /// achievement 7 says nothing about achievement 8.
    /// </summary>
    public byte bIsAll; // 1: the whole state, 0: only what changed
    [Count<int>("AchieveCnt", 128)] public List<CSGodTreeAchieveEntry> AchieveList;
    /// <summary>
    /// These totals stand outside the list, so they have no entry to be merged by.
    /// </summary>
    public uint HistoryAchieveVal, AchieveVal, AchieveLevel;
}

[Record]
public partial class CSGodTreeAchieveEntry
{
    public uint AchieveID;
    public int Progress;
    public uint CompleteTime; // 0: not completed yet
    /// <summary>
    /// Separate from CompleteTime: a nonzero CompleteTime with 0 here means completed but not yet
    /// claimed.
    /// </summary>
    public byte IsGetAward;
    /// <summary>
    /// Signed here, but unsigned in `GodTreeAchieveConfig`, so assigning one to the other needs a
    /// cast.
    /// </summary>
    public int MaxProgress;
}

[Message(6301)]
public partial class CSGodTreeBattleShenJiData
{
    [Count<uint>("ShenJiCnt", 4)] public List<CSGodTreeBattleShenjiEntry> ShenJiData;
}

[Record]
public partial class CSGodTreeBattleShenjiEntry { public uint ShenJiID; }

[Message(6302)]
public partial class CSGodTreeBattleSkillData
{
    [Count<uint>("SkillCnt", 4)] public List<CSGodTreeBattleSkillEntry> SkillData;
}

[Record]
public partial class CSGodTreeBattleSkillEntry { public uint SkillID; }

[Message(6303)]
public partial class CSGodTreeAchieveLevelAwardData
{
    [Count<int>("AchieveLevelAwardCnt", 32)] public List<CSGodTreeAchieveLevelAwardEntry> AchieveLevelAwardData;
}

[Record]
public partial class CSGodTreeAchieveLevelAwardEntry { public uint AchieveLevel; public byte IsGetAward; }

/// <summary>What was bought today.</summary>
[Message(6304)]
public partial class CSGodTreeData { public int SelectSkillCnt, BuyAwardTicketCnt; }

[Message(6305)]
public partial class CSGetGodTreeAcheveLevelAwardReq { public uint Level; }

[Message(6306)]
public partial class CSGetGodTreeAcheveLevelAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(6307)]
public partial class CSGodTreeSelectSkillReq { public uint SkillID; public int Pos; }

[Message(6308)]
public partial class CSGodTreeSelectSkillRes { public ProtoResult Result; }

[Message(6309)]
public partial class CSGodTreeSelectShenJiReq { public uint ShenJiID; public int Pos; }

[Message(6310)]
public partial class CSGodTreeSelectShenJiRes { public ProtoResult Result; }

[Message(6311)]
public partial class CSGetGodTreeAcheveAwardReq { public byte IsGetAll; public uint AchieveID; }

[Message(6312)]
public partial class CSGetGodTreeAcheveAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(6313)]
public partial class CSEnterGodTreeLevelInfoReq { public uint UseTicketCnt; }

[Message(6314)]
public partial class CSEnterGodTreeLevelInfoRes { public ProtoResult Result; }

[Message(6315)]
public partial class CSNotifyGodTreeInfo { public uint CurActMapID, CurActShenJiLibraryID, CurActPlanID; }

[Message(6316)]
public partial class CSGodTreeBuyAwardTicketReq { public byte Reserve; }

[Message(6317)]
public partial class CSGodTreeBuyAwardTicketRes { public ProtoResult Result; }

[Message(6318)]
public partial class CSSendGodTreeActOpenTime
{
    public uint ActOpenTime; // server seconds
}
