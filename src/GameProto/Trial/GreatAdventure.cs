namespace net;

[Message(5900)]
public partial class CSJiangHuChessboardData
{
    public int ChessboardGridCnt;
    [Count(nameof(ChessboardGridCnt), 50)] public CSChessboardGridEntry[] ChessboardData;
    public uint CurStep; // grid where the piece stands, from 0
    public uint TotalStep; // in the whole event
    public uint TotalRound; // in the whole event
}

[Record]
public partial class CSChessboardGridEntry
{
    public CSBootyAwardList BootyList;
    public byte IsGet;
    public int TurnTo; // 1: the piece looks left, else right
}

[Message(5901)]
public partial class CSDiceRollReq { public int Cnt; }

[Message(5902)]
public partial class CSDiceRollRes
{
    public ProtoResult Result;
    public int RollCnt;
    [Count(nameof(RollCnt), 10)] public CSDiceRollResEnrty[] DiceValList;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSDiceRollResEnrty { public int RollVal; }

[Message(5903)]
public partial class CSGetRoundAwardReq { public int Round; }

[Message(5904)]
public partial class CSGetRoundAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(5905)]
public partial class CSSendJHExchangeShopCfg
{
    public int CommodityCnt;
    [Count(nameof(CommodityCnt), 100)] public CSJHExchangeShopCommodityCfg[] CommodityData;
}

[Record]
public partial class CSJHExchangeShopCommodityCfg
{
    public int floos; // the shop's tier
    public int ExchangeID;
    public int CurrencyType, CurrencyCnt; // price
    public CSBootyAwardList BootyList;
    public int LimitBuyCnt;
}

[Message(5906)]
public partial class CSSendJHEachBootyCfg
{
    public int EachBootyCnt;
    [Count(nameof(EachBootyCnt), 20)] public CSJHEachBootyEntry[] EachBootyData;
}

/// <summary>The reward for a number of rounds.</summary>
[Record]
public partial class CSJHEachBootyEntry { public int CompleteCnt; public CSBootyAwardList BootyList; }

[Message(5907)]
public partial class CSSendJHExchangeShopUnlockCfg
{
    public int FoolsCnt;
    [Count(nameof(FoolsCnt), 20)] public CSJHFoolsUnlockEntry[] FoolsUnlockData;
}

[Record]
public partial class CSJHFoolsUnlockEntry
{
    public int floos;
    public int UnlockCurFoolsBuyCnt; // purchases in the tier below
    public CSBootyAwardList BootyList; // the tier's extra award
    public int ExtraBootyNeedBuyCnt; // purchases in this tier
}

[Message(5908)]
public partial class CSSendJHActivityGiftCfg
{
    public int GiftCnt;
    [Count(nameof(GiftCnt), 50)] public CSJHActivityGiftCfg[] GiftData;
}

[Record]
public partial class CSJHActivityGiftCfg
{
    public int GiftID;
    public byte GiftType; // format of Discount: 1: text, 2: percentage
    public int CurrencyType, CurrencyCnt; // price
    public int CommodityID; // id of the product that is sold for money; 0 with `CurrencyType` 0: free
    public int LimitBuyCnt;
    public CSBootyAwardList BootyList;
    public int Discount;
}

[Message(5909)]
public partial class CSSendJHActivityTaskCfg
{
    public int TaskCnt;
    [Count(nameof(TaskCnt), 100)] public CSJHActivityTaskEntry[] TaskData;
}

[Record]
public partial class CSJHActivityTaskEntry
{
    public int TaskID;
    public byte TaskType; // 1: daily, 2: for the whole event
    [Text(256)] public string Desc;
    public CSBootyAwardList BootyList;
    public int TaskSubType; // the chain that the task belongs to
    public uint JumpWin; // window jump id; 0: none
    public CSBehaviorRule Event;
    public int MaxProgress;
}

/// <summary>The kind of progress that a task counts.</summary>
[Record]
public partial class CSBehaviorRule { public int ID, Type; [Fixed(3)] public int[] Param; }

[Message(5910)]
public partial class CSJiangHuExchangeShopData
{
    public byte bIsAll; // 1: the whole state, 0: only what changed
    public uint CommodityCnt;
    [Count(nameof(CommodityCnt), 50)] public CSJHExchangeShopCommodityEntry[] CommodityData;
    public uint CurUnlockFloos;
    [Count(nameof(CurUnlockFloos), 50)] public CSJHExchangeShopFloosEntry[] UnlockFloosData; // the last one is the highest
}

/// <summary>How often the player bought an article.</summary>
[Record]
public partial class CSJHExchangeShopCommodityEntry { public int ExchangeID, BuyCnt; }

[Record]
public partial class CSJHExchangeShopFloosEntry { public int Floos, IsGetExtraAward; }

[Message(5911)]
public partial class CSJiangHuActivityGiftData
{
    public byte bIsAll; // 1: the whole state, 0: only what changed
    public uint GiftCnt;
    [Count(nameof(GiftCnt), 50)] public CSJHActivityGiftEntry[] GiftData;
}

/// <summary>How often the player bought a gift.</summary>
[Record]
public partial class CSJHActivityGiftEntry { public int GiftID, BuyCnt; }

[Message(5912)]
public partial class CSJiangHuTaskData
{
    public byte bIsAll; // 1: the whole state, 0: only what changed
    public byte TaskType; // that of all its tasks
    public int TaskCnt;
    [Count(nameof(TaskCnt), 30)] public CSJiangHuTaskEntry[] TaskData;
}

[Record]
public partial class CSJiangHuTaskEntry
{
    public uint TaskID;
    public int Progress;
    public uint CompleteTime; // 0: not completed yet
    public byte IsGetAward;
    public int MaxProgress;
}

[Message(5913)]
public partial class CSJHExchangeCommodityReq { public int ExchangeID, ExchangeCnt; }

[Message(5914)]
public partial class CSJHExchangeCommodityRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(5915)]
public partial class CSGetJHTaskAwardReq { public uint TaskID; }

[Message(5916)]
public partial class CSGetJHTaskAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(5917)]
public partial class CSNotifyEachAwardData
{
    public uint EachAwardCnt;
    [Count(nameof(EachAwardCnt), 20)] public CSEachAwardEntry[] EachAwardData;
}

[Record]
public partial class CSEachAwardEntry
{
    public uint Each; // rounds, the award's CompleteCnt
    public byte IsGet;
}

[Message(5918)]
public partial class CSGetJHShopExtraAwardReq { public int Floos; }

[Message(5919)]
public partial class CSGetJHShopExtraAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(5920)]
public partial class CSUseCurrencyBuyGiftReq { public int GiftID; }

[Message(5921)]
public partial class CSUseCurrencyBuyGiftRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(5922)]
public partial class CSSendJiangHuAdventureParamCfg
{
    public int ParamCnt;
    [Count(nameof(ParamCnt), 50)] public CSJiangHuAdventureParamCfg[] ParamData;
}

[Record]
public partial class CSJiangHuAdventureParamCfg
{
    public int FuncVal; // id of the parameter; 1: the dice item, 4: the seconds that a step takes
    public float FuncParam;
}
