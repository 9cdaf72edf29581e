/*
 * Carries the player's sect state and sect actions as messages between client and server.
 * CSNotifyMenPaiData delivers the state in optional parts, while contribution and adventures come
 * in notifications of their own. An action is a Req message answered by the Res numbered one
 * higher, such as 4801 and 4802. The Res types repeat no id from the request, so the caller must
 * remember what it asked for. Names, prices and daily limits are looked up in the MenPai config
 * tables by the ids sent here.
 */
namespace net;

[Message(4800)]
public partial class CSNotifyMenPaiData
{
    /// <summary>
    /// A record with a Present attribute counts only if the Have byte named there is set; test that
    /// byte before using the record.
    /// </summary>
    public byte HaveBaseData;
    [Present(nameof(HaveBaseData))] public CSMenPaiBaseData MenPaiBaseData;
    public byte HaveDonateData;
    [Present(nameof(HaveDonateData))] public CSMenPaiDonateData MenPaiDonateData;
    public byte HaveXiuLianData;
    [Present(nameof(HaveXiuLianData))] public CSMenPaiXiuLianData MenPaiXiuLianData;
    public byte HaveFengLuData;
    [Present(nameof(HaveFengLuData))] public CSMenPaiFengluData MenPaiFengluData;
    public byte HaveTaskData;
    [Present(nameof(HaveTaskData))] public CSMenPaiTaskData MenPaiTaskData;
    public byte HaveNpcData;
    [Present(nameof(HaveNpcData))] public CSMenPaiNpcData MenPaiNpcData;
    public byte HaveEventData;
    [Present(nameof(HaveEventData))] public CSMenPaiEventData MenPaiEventData;
    public byte HaveShuangXiuRecordData;
    [Present(nameof(HaveShuangXiuRecordData))] public CSShuangXiuRecordData ShuangXiuRecordData;
    /// <summary>
    /// Has no Have byte, so its own count tells whether anything came. Adding a uint sect id needs
    /// a cast, which would cut ids above 65535.
    /// </summary>
    [Count<uint>("HistoryMenPaiCnt", 30)] public List<ushort> HistoryMenPaiList; // 16-bit sect ids only here
    public byte HaveMenPaiOfficeRecordData;
    [Present(nameof(HaveMenPaiOfficeRecordData))] public CSMenPaiOfficeRecordData MenPaiOfficeRecordData;
}

[Record]
public partial class CSMenPaiBaseData
{
    public uint MenPaiID; // 0: none
    /// <summary>
    /// Selects, together with MenPaiID, the MenPaiOfficeConfig row that holds the daily reward, the
    /// number of trainings and the merit for the next office.
    /// </summary>
    public uint OfficeLevel;
}

[Record]
public partial class CSMenPaiDonateData
{
    [Count<uint>("DonateRecordCnt", 16)] public List<CSMenPaiDonateEntry> MenPaiDonateList;
}

[Record]
public partial class CSMenPaiDonateEntry
{
    public byte DonateType; // row of `MenPaiDonateConfig`
    /// <summary>
    /// Compare with DailyDonateTimes of the row for DonateType, but test that limit for 0 first: 5
    /// donations against a limit of 0 still leave more open.
    /// </summary>
    public uint TodayDonateCnt;
}

[Record]
public partial class CSMenPaiXiuLianData
{
    /// <summary>
    /// Only the start is sent; XiuLianTime of MenPaiParamConfig gives the length in seconds. Test
    /// for 0 first, because 0 plus the length would look like a training that ended long ago.
    /// </summary>
    public uint StartXiuLianTime; // 0: none running
    public byte XiuLianType; // 1: alone, 2: with a master
    public uint TodayXiuLianCnt; // trainings of today
    public uint StartXiuLianRoleLv; // the hero's level at its start
}

[Record]
public partial class CSMenPaiFengluData
{
    public byte TodayFenglu; // 0: not yet taken today
}

[Record]
public partial class CSMenPaiTaskData
{
    public uint TaskID; // 0: none
    /// <summary>
    /// The task is due after TaskTime of its MenPaiTaskConfig row: started at 1000 with a TaskTime
    /// of 600, it ends at 1600.
    /// </summary>
    public uint StartTaskTime; // server seconds
}

[Record]
public partial class CSMenPaiNpcData
{
    /// <summary>
    /// Otherwise the list holds only some NPCs: merge them by MenPaiNpcID and keep the rest, since
    /// replacing the state would lose them.
    /// </summary>
    public byte IsTotal; // 1: the list is the whole state
    [Count<uint>("MenPaiNpcCnt", 300)] public List<CSMenPaiNpcEntry> MenPaiNpcList;
    /// <summary>
    /// Counts across NPCs, unlike those in the entries. A talk adds affinity only while
    /// TodayTalkCnt here is below DailyTalkCnt and the entry's own TodayTalkCnt is below
    /// DailyNpcTalkCnt.
    /// </summary>
    public uint TodayTalkCnt, TodayQingAnCnt, TodayShuangXiuCnt;
}

[Record]
public partial class CSMenPaiNpcEntry
{
    /// <summary>
    /// HaoGanDuLv and the NPC id select the MenPaiNpcHaoGanConfig row. Its NeedHaoGanDu is 0 at the
    /// top level, so a progress fraction must not divide by it unchecked.
    /// </summary>
    public uint MenPaiNpcID, HaoGanDuLv, HaoGanDu, TodaySendGiftCnt, TodayTalkCnt;
    public byte IsXiaLv, TodayShuangXiu;
    public uint LastShuangXiuTime;
    public uint LastSendGiftTimestamp; // server seconds
    [Count<uint>("HaoGanDuAwardListLen", 10)] public List<CSHaoGanDuAwardEntry> HaoGanDuAwardList; // affinity levels whose award is taken
}

[Record]
public partial class CSHaoGanDuAwardEntry { public uint HaoGaoDuLevel; }

[Record]
public partial class CSMenPaiEventData
{
    public byte IsTotal; // 1: the list is the whole log
    [Count<uint>("MenPaiEventCnt", 16)] public List<CSMenPaiEventEntry> MenPaiEventList;
}

[Record]
public partial class CSMenPaiEventEntry
{
    /// <summary>
    /// Read this first, as it decides what Param1 means: a Param1 of 2 is an office level for type
    /// 2 but a task id for type 3.
    /// </summary>
    public uint MenPaiEventType; // 1: welcome, 2: office, 3: task, 4, 5: talk, 6: gift
    public uint Time; // server seconds
    public uint Param1; // office level, or id of the task, talk or NPC
    public uint Param2; // the gift's item id
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSShuangXiuRecordData
{
    public byte IsTotal; // 1: the list is the whole log
    [Count<uint>("ShuangXiuRecordCnt", 16)] public List<CSShuangXiuRecordEntry> ShuangXiuRecordList;
}

[Record]
public partial class CSShuangXiuRecordEntry
{
    public uint Time, MenPaiNpcID, XiuWei;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSMenPaiOfficeRecordData
{
    [Count<uint>("OffRecordCnt", 30)] public List<CSMenPaiOfficeRecordEntry> OffRecordList;
}

[Record]
public partial class CSMenPaiOfficeRecordEntry { public uint MenPaiID, OfficeLevel; }

[Message(4801)]
public partial class CSJoinMenPaiReq { public uint MenPaiID; }

[Message(4802)]
public partial class CSJoinMenPaiRes { public ProtoResult Result; }

[Message(4803)]
public partial class CSLeaveMenPaiReq { public byte Reverse; }

[Message(4804)]
public partial class CSLeaveMenPaiRes { public ProtoResult Result; }

[Message(4805)]
public partial class CSMenPaiDonateReq { public byte DonateType; }

[Message(4806)]
public partial class CSMenPaiDonateRes { public ProtoResult Result; }

[Message(4807)]
public partial class CSMenPaiUpOfficeReq { public uint DesOfficeLv; }

[Message(4808)]
public partial class CSMenPaiUpOfficeRes { public ProtoResult Result; }

[Message(4809)]
public partial class CSMenPaiGetOfficeAwardReq { public byte Reverse; }

[Message(4810)]
public partial class CSMenPaiGetOfficeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4811)]
public partial class CSMenPaiStartXiuLianReq { public byte XiuLianType; }

[Message(4812)]
public partial class CSMenPaiStartXiuLianRes { public ProtoResult Result; }

[Message(4813)]
public partial class CSMenPaiFinishXiuLianReq { public byte Reverse; }

[Message(4814)]
public partial class CSMenPaiFinishXiuLianRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4815)]
public partial class CSMenPaiStartTaskReq { public uint TaskID; }

[Message(4816)]
public partial class CSMenPaiStartTaskRes { public ProtoResult Result; }

[Message(4817)]
public partial class CSMenPaiFinishTaskReq { public uint TaskID; public byte Reverse; }

[Message(4818)]
public partial class CSMenPaiFinishTaskRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4819)]
public partial class CSMenPaiSendNpcGiftReq { public uint ItemID, MenPaiNpcID, SendGiftCnt; }

[Message(4820)]
public partial class CSMenPaiSendNpcGiftRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

/// <summary>The player's contribution to the sect, after a change.</summary>
[Message(4821)]
public partial class CSNotifyMenPaiGongXian { public uint GongXian; }

[Message(4822)]
public partial class CSMenPaiNpcTalkReq { public uint MenPaiNpcID; }

[Message(4823)]
public partial class CSMenPaiNpcTalkRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyList;
    [Text(1024)] public string Text;
}

[Message(4824)]
public partial class CSMenPaiNpcQingAnReq { public uint MenPaiNpcID; }

[Message(4825)]
public partial class CSMenPaiNpcQingAnRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyList;
    [Text(1024)] public string Text;
}

[Message(4826)]
public partial class CSMakeXiaLvReq { public uint MenPaiNpcID; }

[Message(4827)]
public partial class CSMakeXiaLvRes { public ProtoResult Result; }

[Message(4832)]
public partial class CSNotifyMenPaiQiYu
{
    public byte IsTotal; // non-zero: the list is the whole state
    [Count<uint>("QiYuCnt", 256)] public List<CSMenPaiQiYuEntry> QiYuList;
}

[Record]
public partial class CSMenPaiQiYuEntry
{
    public uint QiYuID;
    /// <summary>
    /// Test for 0 before comparing with the clock, or an adventure without an end would look long
    /// expired.
    /// </summary>
    public uint ExpiredTime; // 0: never
    /// <summary>
    /// Matched by position with the two Options of the MenPaiQiYuConfig row for QiYuID, so keep the
    /// order and do not drop an empty entry.
    /// </summary>
    [Count<uint>("BootyCnt", 2)] public List<CSBootyAwardList> BootyList; // one for each option
}

[Message(4833)]
public partial class CSMenPaiQiYuSelectReq { public uint QiYuID, OptionID; }

[Message(4834)]
public partial class CSMenPaiQiYuSelectRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4835)]
public partial class CSMenPaiNpcAcquaintanceReq { public uint MenPaiNpcID; }

[Message(4836)]
public partial class CSMenPaiNpcAcquaintanceRes { public ProtoResult Result; }

[Message(4837)]
public partial class CSGetHaoGanDuAwardReq { public uint MenPaiNpcID, HaoGanDuLevel; }

[Message(4838)]
public partial class CSGetHaoGanDuAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4839)]
public partial class CSGetAllHaoGanDuAwardReq { public byte Reserve; }

[Message(4840)]
public partial class CSGetAllHaoGanDuAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4841)]
public partial class CSLeaveAndJoinMenPaiReq { public uint MenPaiID; }

[Message(4842)]
public partial class CSLeaveAndJoinMenPaiRes { public ProtoResult Result; }
