namespace net;

[Message(5900)]
public partial class CSJiangHuChessboardData
{
    [Count<int>("ChessboardGridCnt", 50)] public List<CSChessboardGridEntry> ChessboardData;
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
    [Count<int>("RollCnt", 10)] public List<CSDiceRollResEnrty> DiceValList;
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
    [Count<int>("CommodityCnt", 100)] public List<CSJHExchangeShopCommodityCfg> CommodityData;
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
    [Count<int>("EachBootyCnt", 20)] public List<CSJHEachBootyEntry> EachBootyData;
}

/// <summary>The reward for a number of rounds.</summary>
[Record]
public partial class CSJHEachBootyEntry { public int CompleteCnt; public CSBootyAwardList BootyList; }

[Message(5907)]
public partial class CSSendJHExchangeShopUnlockCfg
{
    [Count<int>("FoolsCnt", 20)] public List<CSJHFoolsUnlockEntry> FoolsUnlockData;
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
    [Count<int>("GiftCnt", 50)] public List<CSJHActivityGiftCfg> GiftData;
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
    [Count<int>("TaskCnt", 100)] public List<CSJHActivityTaskEntry> TaskData;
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
    [Count<uint>("CommodityCnt", 50)] public List<CSJHExchangeShopCommodityEntry> CommodityData;
    [Count<uint>("CurUnlockFloos", 50)] public List<CSJHExchangeShopFloosEntry> UnlockFloosData; // the last one is the highest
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
    [Count<uint>("GiftCnt", 50)] public List<CSJHActivityGiftEntry> GiftData;
}

/// <summary>How often the player bought a gift.</summary>
[Record]
public partial class CSJHActivityGiftEntry { public int GiftID, BuyCnt; }

[Message(5912)]
public partial class CSJiangHuTaskData
{
    public byte bIsAll; // 1: the whole state, 0: only what changed
    public byte TaskType; // that of all its tasks
    [Count<int>("TaskCnt", 30)] public List<CSJiangHuTaskEntry> TaskData;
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
    [Count<uint>("EachAwardCnt", 20)] public List<CSEachAwardEntry> EachAwardData;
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
    [Count<int>("ParamCnt", 50)] public List<CSJiangHuAdventureParamCfg> ParamData;
}

[Record]
public partial class CSJiangHuAdventureParamCfg
{
    public int FuncVal; // id of the parameter; 1: the dice item, 4: the seconds that a step takes
    public float FuncParam;
}
