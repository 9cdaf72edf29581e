/*
 * Carries the royal battle mode between client and server as plain data. CSNotifyRoyalBattleData
 * brings the player's state, and the requests then list opponents, choose one, settle a fight,
 * draw idle income, buy challenges or change the defence lineup. Each request is answered by the
 * message with the next higher number, whose Result tells whether the other fields can be used.
 * The answers repeat little of the state, so counters and lineup come mainly from the
 * notification. CSRoyalBattleResultData has no message number and can travel only inside another
 * message.
 */
namespace net;

[Message(6520)]
public partial class CSNotifyRoyalBattleData
{
    public int Rank;
    /// <summary>
    /// IsBattle on a unit and ID on a slot of BattleList describe the same lineup from two sides,
    /// so code that changes one has to change the other.
    /// </summary>
    [Count<int>("UnlockUnitCnt", 50)] public List<CSUnlockUnitEntry> UnlockUnitList;
    [Count<int>("BattleCnt", 5)] public List<CSBattleUnitEntry> BattleList;
    public int TodayCanChallengeCnt; // challenges left
    public int TodayModifyBattleListCnt; // changes of the lineup left
    public uint LastFinLevelTime;
    public int HangCurrencyType, HangCurrencyCnt, TodayRefreshMatchCnt;
    public int LastDrawHangBootyTime; // server seconds
    /// <summary>
    /// Counts towards unlocks of type WUGUAN_UNLOCK_ROYAL_BATTLE: a slot with that type and an
    /// UnlockParam of 10 needs 10 here. Battles of the martial hall are counted apart, in
    /// WuGuanBattleCnt.
    /// </summary>
    public int RoyalBattleCnt; // total number of battles
    public int TodayCanBuyChallengeCnt; // purchases of challenges left
    public uint RoyalScore; // held
    public uint ActOpenTime, ActEndTime; // server seconds
    public uint StarMapBuffID; // season blessing; 0: none
    public int MinServerID, MaxServerID; // the servers that battle each other
}

[Message(6521)]
public partial class CSRoyalSetBattleSlotReq { [Fixed(5)] public CSBattleSlotEntry[] BattleList; }

[Message(6522)]
public partial class CSRoyalSetBattleSlotRes { public ProtoResult Result; }

[Message(6523)]
public partial class CSRoyalGetMatchListReq { public byte Reserve; }

[Message(6524)]
public partial class CSRoyalGetMatchListRes
{
    public ProtoResult Result;
    [Count<int>("MatchCnt", 6)] public List<CSRoyalMatchPlayerEntry> MatchList;
}

[Record]
public partial class CSRoyalMatchPlayerEntry
{
    public CSRoleBaseShowData ShowData;
    public int Rank;
    public byte IsRobot;
    public byte IsSaoDang; // 1: can be defeated without a battle
    public uint MapStarFightVal; // what the season blessing adds to FightVal
}

[Message(6525)]
public partial class CSRoyalSetBattleRivalReq { public ulong ullRoleID; public uint LevelID; }

[Message(6526)]
public partial class CSRoyalSetBattleRivalRes
{
    /// <summary>
    /// Repeats the level of the request, so the answer can be matched to the battle that was asked
    /// for; the opponent's role id has no field of its own here.
    /// </summary>
    public uint LevelID;
    public ProtoResult Result;
    public CSRoleBaseShowData ShowData;
}

[Message(6527)]
public partial class CSRoyalDrawHangBootyReq { public byte Reserve; }

[Message(6528)]
public partial class CSRoyalDrawHangBootyRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(6529)]
public partial class CSRoyalBuyChallengeCntReq { public int BuyCnt; }

[Message(6530)]
public partial class CSRoyalBuyChallengeCntRes
{
    public ProtoResult Result;
    /// <summary>
    /// The purchases left are not part of this answer; TodayCanBuyChallengeCnt arrives only with
    /// CSNotifyRoyalBattleData.
    /// </summary>
    public int TodayCanChallengeCnt; // challenges left
}

[Message(6531)]
public partial class CSRoyalSaoDangReq { public ulong ullRoleID; }

[Message(6532)]
public partial class CSRoyalSaoDangRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(6533)]
public partial class CSRoyalBattleRecordReq { public byte Reserve; }

[Message(6534)]
public partial class CSRoyalBattleRecordRes
{
    public ProtoResult Result;
    [Count<int>("BattleRecordCnt", 20)] public List<CSBattleRecordEntry> BattleRecordList;
}

[Message(6535)]
public partial class CSRoyalLastTopThreeReq { public byte Reserve; }

[Message(6536)]
public partial class CSRoyalLastTopThreeRes
{
    public ProtoResult Result;
    [Count<int>("LastTopCnt", 3)] public List<CSGlobalRoyalLastSeasonTopEntry> LastTopList;
}

[Record]
public partial class CSGlobalRoyalLastSeasonTopEntry
{
    public CSRoleBaseShowData ShowData;
    public byte IsRobot;
    public int Rank;
}

[Message(6537)]
public partial class CSRoyalQueryDefenseListReq { public ulong ullRoleID; }

[Message(6538)]
public partial class CSRoyalQueryDefenseListRes
{
    public ProtoResult Result;
    [Count<int>("BattleCnt", 5)] public List<CSBattleDefenseEntry> BattleList;
}

[Message(6539)]
public partial class CSRoyalUnlockUnitReq { public uint UnitID; }

[Message(6540)]
public partial class CSRoyalUnlockUnitRes { public ProtoResult Result; public uint UnitID; }

[Message(6541)]
public partial class CSRoyalUnlockSlotReq { public uint SlotID; }

[Message(6542)]
public partial class CSRoyalUnlockSlotRes { public ProtoResult Result; public uint SlotID; }

/// <summary>Highest role id of the bots.</summary>
[Message(6543)]
public partial class CSRoyalRobotMaxRoleIdNotify { public uint RobotMaxRoleID; }

/// <summary>Settles a battle without fighting it.</summary>
[Message(6544)]
public partial class CSRoyalQuickBattleReq { public ulong ullRoleID; public uint LevelID; }

[Message(6545)]
public partial class CSRoyalQuickBattleRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Record]
public partial class CSRoyalBattleResultData
{
    /// <summary>
    /// Neither value shows the outcome. A record in CSBattleRecordEntry, by contrast, holds the
    /// rank before and after the battle.
    /// </summary>
    public int Rank, RivalRank; // before the battle
    public byte IsContinueChatelainLevel; // 1: the city lord's next battle follows
    public byte IsTimeout;
}
