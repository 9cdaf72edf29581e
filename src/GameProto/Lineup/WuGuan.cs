/*
 * Carries the martial hall mode between client and server: the player's state in
 * CSNotifyWuGuanData, then pairs of request and answer for the lineup, opponents, idle income,
 * purchases, records and unlocks. An answer has the number of its request plus one, and its Result
 * comes before any use of the rest. The flow matches the royal battle's, but the types are
 * separate and the limits differ, with six defence slots and five opponents here against five and
 * six there. Slot, unlock and record entries are shared, so changing one of them affects both
 * modes.
 */
namespace net;

[Message(5529)]
public partial class CSNotifyWuGuanData
{
    public int WuGuanRank;
    [Count<int>("UnlockUnitCnt", 50)] public List<CSUnlockUnitEntry> UnlockUnitList;
    /// <summary>
    /// The limit has to agree with the fixed array of six in CSWuGuanSetBattleSlotReq. That request
    /// holds the whole lineup rather than one change, so a slot without a unit is sent with ID 0.
    /// </summary>
    [Count<int>("BattleCnt", 6)] public List<CSBattleUnitEntry> BattleList;
    public int TodayCanChallengeCnt; // challenges left
    public int TodayModifyBattleListCnt; // changes of the lineup left
    public uint LastFinLevelTime;
    public int HangCurrencyType, HangCurrencyCnt, TodayRefreshMatchCnt;
    public int LastDrawHangBootyTime; // server seconds
    /// <summary>
    /// Counts towards unlocks of type WUGUAN_UNLOCK_BATTLE: a slot with an UnlockParam of 20 stays
    /// locked while this is 19.
    /// </summary>
    public int WuGuanBattleCnt; // total number of battles
    public int TodayCanBuyChallengeCnt; // purchases of challenges left
    public uint WuGuanScore; // held
}

[Message(5530)]
public partial class CSWuGuanSetBattleSlotReq { [Fixed(6)] public CSBattleSlotEntry[] BattleList; }

[Message(5531)]
public partial class CSWuGuanSetBattleSlotRes { public ProtoResult Result; }

[Message(5532)]
public partial class CSWuGuanGetMatchListReq { public byte Reserve; }

[Message(5533)]
public partial class CSWuGuanGetMatchListRes
{
    public ProtoResult Result;
    [Count<int>("MatchCnt", 5)] public List<CSWuGuanMatchPlayerEntry> MatchList;
}

[Record]
public partial class CSWuGuanMatchPlayerEntry
{
    public CSRoleBaseShowData ShowData;
    public int Rank;
    public byte IsRobot;
    public byte IsSaoDang; // 1: can be defeated without a battle
}

[Message(5534)]
public partial class CSWuGuanSetBattleRivalReq { public ulong ullRoleID; }

[Message(5535)]
public partial class CSWuGuanSetBattleRivalRes
{
    public ProtoResult Result;
    /// <summary>
    /// The opponent's role id is repeated here, which the royal battle's answer does not do; that
    /// one repeats the level instead.
    /// </summary>
    public ulong ullRoleID;
    public CSRoleBaseShowData ShowData;
}

[Message(5536)]
public partial class CSWuGuanDrawHangBootyReq { public byte Reserve; }

[Message(5537)]
public partial class CSWuGuanDrawHangBootyRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(5538)]
public partial class CSWuGuanBuyChallengeCntReq { public int BuyCnt; }

[Message(5539)]
public partial class CSWuGuanBuyChallengeCntRes
{
    public ProtoResult Result;
    /// <summary>
    /// This is the new total, not the number bought, so it replaces the old value: with 2 left and
    /// a BuyCnt of 3, it is 5.
    /// </summary>
    public int TodayCanChallengeCnt; // challenges left
}

[Message(5540)]
public partial class CSWuGuanBuyRefreshMatchCntReq { public byte Reserve; }

[Message(5541)]
public partial class CSWuGuanBuyRefreshMatchCntRes { public ProtoResult Result; public int TodayRefreshMatchCnt; }

[Message(5542)]
public partial class CSWuGuanSaoDangReq { public ulong ullRoleID; }

[Message(5543)]
public partial class CSWuGuanSaoDangRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(5544)]
public partial class CSWuGuanBattleRecordReq { public byte Reserve; }

[Message(5545)]
public partial class CSWuGuanBattleRecordRes
{
    public ProtoResult Result;
    /// <summary>
    /// Holds attacks and defences in one list; IsActiveBattle tells them apart.
    /// </summary>
    [Count<int>("BattleRecordCnt", 20)] public List<CSBattleRecordEntry> BattleRecordList;
}

[Message(5546)]
public partial class CSWuGuanLastTopThreeReq { public byte Reserve; }

[Message(5547)]
public partial class CSWuGuanLastTopThreeRes
{
    public ProtoResult Result;
    [Count<int>("LastTopCnt", 3)] public List<CSGlobalLastSeasonTopEntry> LastTopList;
}

[Record]
public partial class CSGlobalLastSeasonTopEntry
{
    public CSRoleBaseShowData ShowData;
    public byte IsRobot;
    /// <summary>
    /// The place is sent explicitly, so a reader need not derive it from the position in the list.
    /// </summary>
    public int Rank;
}

[Message(5548)]
public partial class CSWuGuanQueryDefenseListReq { public ulong ullRoleID; }

[Message(5549)]
public partial class CSWuGuanQueryDefenseListRes
{
    public ProtoResult Result;
    /// <summary>
    /// These entries have no IsUnlock, unlike those of the player's own lineup, so a locked slot
    /// can't be told from them.
    /// </summary>
    [Count<int>("BattleCnt", 6)] public List<CSBattleDefenseEntry> BattleList;
}

[Message(5550)]
public partial class CSWuGuanUnlockUnitReq { public uint UnitID; }

[Message(5551)]
public partial class CSWuGuanUnlockUnitRes { public ProtoResult Result; public uint UnitID; }

[Message(5552)]
public partial class CSWuGuanUnlockSlotReq { public uint SlotID; }

[Message(5553)]
public partial class CSWuGuanUnlockSlotRes { public ProtoResult Result; public uint SlotID; }

/// <summary>Highest role id of the bots.</summary>
[Message(5554)]
public partial class CSWuGuanRobotMaxRoleIdNotify { public uint RobotMaxRoleID; }

/// <summary>Settles a battle without fighting it.</summary>
[Message(5555)]
public partial class CSWuGuanQuickBattleReq { public ulong ullRoleID; public uint LevelID; }

[Message(5556)]
public partial class CSWuGuanQuickBattleRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
