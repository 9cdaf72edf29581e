/*
 * Carries the messages of a draw event: the configuration, the player's progress, the history of
 * draws, and request and response pairs for draws, claims and exchanges. Configuration and
 * progress come apart and are joined by key: DangCi for charge and consume tiers, TaskID for
 * tasks, DrawTimes for boxes, ExchangeID for exchanges. Progress and history arrive whole or as
 * additions, so IsTotal has to be read before their lists are merged. The claim responses hold a
 * result and awards but no key, so they don't tell by themselves which entry they answer.
 */
namespace net;

[Message(10376)]
public partial class CSNotifyAstrologyActCfg
{
    public uint ZeroTime;
    public int MoneyType; // currency of a draw
    public uint MultyDrawCnt; // number of draws of the multiple draw
    [Count<uint>("CellCfgCnt", 10)] public List<CSAstrologyCellCfgEntry> CellCfgList;
    /// <summary>
    /// Shares its entry type with ConsumeCfgList, so only the list tells whether a tier is measured
    /// by ChargeDiamond or by ConsumeDiamond. A DangCi has to be looked up in its own list.
    /// </summary>
    [Count<uint>("ChargeCfgCnt", 10)] public List<CSAstrologyActCumuCfgEntry> ChargeCfgList;
    [Count<uint>("ConsumeCfgCnt", 10)] public List<CSAstrologyActCumuCfgEntry> ConsumeCfgList;
    [Count<int>("TaskCfgCnt", 10)] public List<CSAstrologyTaskCfgEntry> TaskCfgList;
    [Count<uint>("BoxCfgCnt", 10)] public List<CSAstrologyBoxCfgEntry> BoxCfgList;
    /// <summary>
    /// The bound of 20 matches that of CreditDataList, so every exchange can have its count
    /// reported; the two should change together.
    /// </summary>
    [Count<uint>("CreditCfgCnt", 20)] public List<CSAstrologyCreditCfgEntry> CreditCfgList;
}

[Record]
public partial class CSAstrologyCellCfgEntry
{
    public uint CellID;
    public CSBootyAwardList BootyList;
    [Text(256)] public string ShowRate;
}

/// <summary>A tier of diamonds charged or spent.</summary>
[Record]
public partial class CSAstrologyActCumuCfgEntry
{
    public uint DangCi; // tier
    public CSBootyAwardList BootyAwardList;
    /// <summary>
    /// Accumulated amount of the tier. It is signed while the totals are uint; C# widens both to
    /// long in a comparison, but an assignment needs a cast.
    /// </summary>
    public int AccDiamond;
}

[Record]
public partial class CSAstrologyTaskCfgEntry
{
    public uint TaskID;
    public int SortNO;
    [Text(1024)] public string TaskDesc;
    /// <summary>
    /// Counterpart of Progress in the CSAstrologyTaskDataEntry with the same TaskID: 5 here and 2
    /// there leave 3 to do.
    /// </summary>
    public uint MaxProgress;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSAstrologyBoxCfgEntry { public uint DrawTimes; public CSBootyAwardList BootyList; }

[Record]
public partial class CSAstrologyCreditCfgEntry
{
    public uint ExchangeID, Credit;
    /// <summary>
    /// Set against ExchangeCnt of the same ExchangeID: a limit of 5 with 2 made leaves 3.
    /// </summary>
    public ushort LimitCnt;
    public CSBootyAwardList BootyList;
}

[Message(10377)]
public partial class CSNotifyAstrologyActData
{
    public byte IsTotal; // 1: the lists are the whole state, 0: additions
    public int MoneyCnt; // held
    public uint DrawnTimes, ChargeDiamond, ConsumeDiamond;
    /// <summary>
    /// With IsTotal 0 an empty list means that no tier was added; with 1 it means that none is
    /// claimed.
    /// </summary>
    [Count<uint>("RewardedChargeCnt", 10)] public List<uint> RewardedChargeList; // DangCi
    [Count<uint>("RewardedConsumeCnt", 10)] public List<uint> RewardedConsumeList; // DangCi
    [Count<uint>("TaskCnt", 10)] public List<CSAstrologyTaskDataEntry> TaskList;
    /// <summary>
    /// The box configuration has no id, so DrawTimes is the key, here and in the request; two boxes
    /// with equal DrawTimes couldn't be told apart.
    /// </summary>
    [Count<uint>("BoxDataCnt", 10)] public List<uint> BoxDataList; // DrawTimes of the opened boxes
    public uint Credit;
    [Count<uint>("CreditDataCnt", 20)] public List<CSAstrologyCreditDataEntry> CreditDataList;
}

[Record]
public partial class CSAstrologyTaskDataEntry
{
    public uint TaskID;
    public int Progress;
    public uint CompleteTime; // 0: not completed yet
    /// <summary>
    /// Read together with CompleteTime: a nonzero time with 0 here is a finished task whose reward
    /// is still to be taken.
    /// </summary>
    public byte IsAward;
}

/// <summary>How often the player made an exchange.</summary>
[Record]
public partial class CSAstrologyCreditDataEntry { public uint ExchangeID; public ushort ExchangeCnt; }

[Message(10378)]
public partial class CSNotifyAstrologyActDrawnRecord
{
    public byte IsTotal; // 1: the records are the whole list, 0: additions
    /// <summary>
    /// The bound of 20 is for one message; a reader that appends additions can come to hold more.
    /// </summary>
    [Count<uint>("RecordCnt", 20)] public List<CSAstrologyDrawnRecordEntry> RecordList;
}

[Record]
public partial class CSAstrologyDrawnRecordEntry { public uint Time; public CSBootyAwardList BootyList; }

[Message(10379)]
public partial class CSReceiveAstrologyRechargeReq { public uint DangCi; }

[Message(10380)]
public partial class CSReceiveAstrologyRechargeRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10381)]
public partial class CSReceiveAstrologyConsumeReq { public uint DangCi; }

[Message(10382)]
public partial class CSReceiveAstrologyConsumeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10383)]
public partial class CSReceiveAstrologyTaskReq { public uint TaskID; }

[Message(10384)]
public partial class CSReceiveAstrologyTaskRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10385)]
public partial class CSAstrologyActBoxRewardReq
{
    public uint Times; // DrawTimes of the box
}

[Message(10386)]
public partial class CSAstrologyActBoxRewardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10387)]
public partial class CSAstrologyActDrawReq { public byte DrawType; }

[Message(10388)]
public partial class CSAstrologyActDrawRes
{
    public ProtoResult Result;
    /// <summary>
    /// Only one cell is reported, even for a multiple draw, so the full winnings have to be taken
    /// from BootyAwardList.
    /// </summary>
    public uint LastHitCellID; // the cell the draw ends on
    public CSBootyAwardList BootyAwardList;
}

[Message(10461)]
public partial class CSAstrologyActExchangeReq { public uint ExchangeID, ExchangeCnt; }

[Message(10462)]
public partial class CSAstrologyActExchangeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
