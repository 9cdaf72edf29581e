/*
 * Carries the ladder: the player's own rank and box, the holders of ranks, battle records, gifts
 * and the battles themselves. A place on the ladder is always the pair of XianYuanID and
 * XianYuanRank, as a rank alone does not tell which ladder it belongs to. Starting a battle sends
 * that pair and gets only a result. Skills offered in battle are drawn again or confirmed by
 * EventGID, and the box, the gifts and extra battles have requests of their own.
 */
namespace net;

/// <summary>A ladder of ranks that are taken from their holders in battle.</summary>
[Message(9100)]
public partial class CSNotifyXianYuanData
{
    public uint XianYuanID, XianYuanRank, LeftBattleNum, XianJing, BoxCumuStorageTime, BoxCumuStorageCnt;
    public uint BoxStartStorageTime, LastAwardBoxTime;
    /// <summary>
    /// Two separate markers; CSXianYuanClearRedNodeReq clears one at a time, chosen by RedNodeType.
    /// </summary>
    public byte RecordRedNode, WeekResetRedNode;
}

[Message(9101)]
public partial class CSNotifyXianYuanGiftCfg
{
    /// <summary>
    /// Two gifts at most, the same limit as BuyGiftList, so that every gift on offer can also be
    /// listed as bought.
    /// </summary>
    [Count<uint>("CfgCnt", 2)] public List<CSXianYuanGiftCfgEntry> CfgList;
}

[Record]
public partial class CSXianYuanGiftCfgEntry
{
    public uint GiftID, MoneyType, MoneyCnt;
    public CSBootyAwardList BootyAwardList;
}

[Message(9102)]
public partial class CSNotifyXianYuanGiftData
{
    public uint GiftEndTime;
    [Count<uint>("BuyGiftCnt", 2)] public List<uint> BuyGiftList; // the GiftIDs bought
}

[Message(9106)]
public partial class CSNotifyGlobalXianYuanData
{
    public uint XianYuanID;
    /// <summary>
    /// The limit bounds how wide a range is worth asking for: ranks 1 to 200 are 200 entries and
    /// just fit, while 1 to 201 would not.
    /// </summary>
    [Count<uint>("DataCnt", 200)] public List<CSXianYuanGlobalDataEntry> DataList;
}

/// <summary>The holder of a rank.</summary>
[Record]
public partial class CSXianYuanGlobalDataEntry
{
    /// <summary>
    /// The ladder's XianYuanID is given once in the enclosing message, so an entry taken out of its
    /// list loses that half of its key.
    /// </summary>
    public uint XianYuanRank, FightVal;
    public ulong RoleID;
    [Text(64)] public string Name;
    public ushort Head;
    public int HeadFrame;
    public byte HeadSex;
}

[Message(9103)]
public partial class CSGetXianYuanRecordReq { public byte Reserve; }

[Message(9104)]
public partial class CSGetXianYuanRecordRes
{
    public ProtoResult Result;
    [Count<uint>("RecordCnt", 10)] public List<CSXianYuanBattleRecordEntry> RecordList;
}

[Record]
public partial class CSXianYuanBattleRecordEntry
{
    /// <summary>
    /// Unlike the rank holders, a record carries its own XianYuanID, so one list can mix battles
    /// from several ladders.
    /// </summary>
    public uint RecordTime, XianYuanID, XianYuanRank;
    [Text(64)] public string Name;
    public int Status;
}

/// <summary>Asks for the holders of some ranks; the push of the same name answers.</summary>
[Message(9105)]
public partial class CSNotifyGlobalXianYuanDataReq { public uint XianYuanID, MinXianYuanRank, MaxXianYuanRank; }

[Message(9107)]
public partial class CSXianYuanAwardBoxReq { public byte Reserve; }

[Message(9108)]
public partial class CSXianYuanAwardBoxRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(9109)]
public partial class CSXianYuanBuyGiftReq { public uint GiftID; }

[Message(9110)]
public partial class CSXianYuanBuyGiftRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(9111)]
public partial class CSBuyXianYuanBattleCountReq { public byte Reserve; }

[Message(9112)]
public partial class CSBuyXianYuanBattleCountRes { public ProtoResult Result; }

[Message(9113)]
public partial class CSXianYuanReRandSkillReq { public uint EventGID; }

[Message(9114)]
public partial class CSXianYuanReRandSkillRes
{
    public ProtoResult Result;
    /// <summary>
    /// Carries the whole event after the new draw, so the earlier offer is replaced, not added to.
    /// </summary>
    public CSLevelEventData EventData;
    public int ReRandNum;
}

[Message(9115)]
public partial class CSXianYuanConfirmSkillReq { public uint EventGID; }

[Message(9116)]
public partial class CSXianYuanConfirmSkillRes
{
    public ProtoResult Result;
    [Count<int>("SkillCount", 50)] public List<int> SkillList;
}

[Message(9117)]
public partial class CSXianYuanBattleReq { public uint XianYuanID, XianYuanRank; }

[Message(9118)]
public partial class CSXianYuanBattleRes { public ProtoResult Result; }

[Message(9119)]
public partial class CSXianYuanClearRedNodeReq { public byte RedNodeType; }
