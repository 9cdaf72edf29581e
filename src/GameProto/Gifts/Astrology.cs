namespace net;

[Message(10376)]
public partial class CSNotifyAstrologyActCfg
{
    public uint ZeroTime;
    public int MoneyType; // currency of a draw
    public uint MultyDrawCnt; // number of draws of the multiple draw
    public uint CellCfgCnt;
    [Count(nameof(CellCfgCnt), 10)] public CSAstrologyCellCfgEntry[] CellCfgList;
    public uint ChargeCfgCnt;
    [Count(nameof(ChargeCfgCnt), 10)] public CSAstrologyActCumuCfgEntry[] ChargeCfgList;
    public uint ConsumeCfgCnt;
    [Count(nameof(ConsumeCfgCnt), 10)] public CSAstrologyActCumuCfgEntry[] ConsumeCfgList;
    public int TaskCfgCnt;
    [Count(nameof(TaskCfgCnt), 10)] public CSAstrologyTaskCfgEntry[] TaskCfgList;
    public uint BoxCfgCnt;
    [Count(nameof(BoxCfgCnt), 10)] public CSAstrologyBoxCfgEntry[] BoxCfgList;
    public uint CreditCfgCnt;
    [Count(nameof(CreditCfgCnt), 20)] public CSAstrologyCreditCfgEntry[] CreditCfgList;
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
    public int AccDiamond;
}

[Record]
public partial class CSAstrologyTaskCfgEntry
{
    public uint TaskID;
    public int SortNO;
    [Text(1024)] public string TaskDesc;
    public uint MaxProgress;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSAstrologyBoxCfgEntry { public uint DrawTimes; public CSBootyAwardList BootyList; }

[Record]
public partial class CSAstrologyCreditCfgEntry
{
    public uint ExchangeID, Credit;
    public ushort LimitCnt;
    public CSBootyAwardList BootyList;
}

[Message(10377)]
public partial class CSNotifyAstrologyActData
{
    public byte IsTotal; // 1: the lists are the whole state, 0: additions
    public int MoneyCnt; // held
    public uint DrawnTimes, ChargeDiamond, ConsumeDiamond;
    public uint RewardedChargeCnt;
    [Count(nameof(RewardedChargeCnt), 10)] public uint[] RewardedChargeList; // DangCi
    public uint RewardedConsumeCnt;
    [Count(nameof(RewardedConsumeCnt), 10)] public uint[] RewardedConsumeList; // DangCi
    public uint TaskCnt;
    [Count(nameof(TaskCnt), 10)] public CSAstrologyTaskDataEntry[] TaskList;
    public uint BoxDataCnt;
    [Count(nameof(BoxDataCnt), 10)] public uint[] BoxDataList; // DrawTimes of the opened boxes
    public uint Credit;
    public uint CreditDataCnt;
    [Count(nameof(CreditDataCnt), 20)] public CSAstrologyCreditDataEntry[] CreditDataList;
}

[Record]
public partial class CSAstrologyTaskDataEntry
{
    public uint TaskID;
    public int Progress;
    public uint CompleteTime; // 0: not completed yet
    public byte IsAward;
}

/// <summary>How often the player made an exchange.</summary>
[Record]
public partial class CSAstrologyCreditDataEntry { public uint ExchangeID; public ushort ExchangeCnt; }

[Message(10378)]
public partial class CSNotifyAstrologyActDrawnRecord
{
    public byte IsTotal; // 1: the records are the whole list, 0: additions
    public uint RecordCnt;
    [Count(nameof(RecordCnt), 20)] public CSAstrologyDrawnRecordEntry[] RecordList;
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
    public uint LastHitCellID; // the cell the draw ends on
    public CSBootyAwardList BootyAwardList;
}

[Message(10461)]
public partial class CSAstrologyActExchangeReq { public uint ExchangeID, ExchangeCnt; }

[Message(10462)]
public partial class CSAstrologyActExchangeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
