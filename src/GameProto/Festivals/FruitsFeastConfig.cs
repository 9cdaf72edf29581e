namespace net;

[Message(12917)]
public partial class CSNotifyXianGuoConfigData
{
    public CSFruitBaseConfigData FruitBaseConfigData;
    public CSXianGuoScoreConfigData XianGuoScoreConfigData;
    public CSFruitProbConfigData FruitProbConfigData;
    public CSXianGuoItemConfigData XianGuoItemConfigData;
    public CSXianGuoStepAwardConfigData XianGuoStepCountAwardConfigData;
    public CSXianGuoAchieveConfigData XianGuoAchieveConfigData;
    public CSXianGuoRankBootyConfigData XianGuoRankBootyConfigData;
    public CSXianGuoParamConfigData XianGuoParamConfigData;
    public CSXianGuoLimitGiftConfigData GiftConfigData;
    public CSXianGuoShowConfigData ShowConfigData;
}

[Record]
public partial class CSFruitBaseConfigData
{
    [Count<int>("Count", 30)] public List<CSFruitBaseConfigEntry> Data;
}

[Record]
public partial class CSFruitBaseConfigEntry
{
    public short FruitType; // `XianGuoFruitType`
    [Text(128)] public string Icon;
    public int InitialGenNumber; // fruits on a new board
    public byte GenType; // 1: a very long line removes them all
    public int Param1; // line length that creates this fruit
    public int Param2; // LINGDAN that the line must hold as well
    public int BaseScore;
    public int ClearEffectID; // 0: none
    public int PermanentEffectID; // 0: none
}

[Record]
public partial class CSXianGuoScoreConfigData
{
    [Count<int>("Count", 30)] public List<CSXianGuoScoreConfigEntry> Data;
}

[Record]
public partial class CSXianGuoScoreConfigEntry
{
    public int LowNumber; // fruits in a line
    public int HighNumber;
    public float ScoreRation;
    [Text(256)] public string Title;
    public byte ShowType; // `XianGuoScoreShowType`
}

[Record]
public partial class CSFruitProbConfigData
{
    [Count<int>("Count", 30)] public List<CSFruitProbConfigEntry> Data;
}

/// <summary>Weight of a fruit for refilling the board, while the number of its kind on the board is in a range.</summary>
[Record]
public partial class CSFruitProbConfigEntry { public short FruitType; public int LowNumber, HighNumber, Weight; }

[Record]
public partial class CSXianGuoItemConfigData
{
    [Count<int>("Count", 50)] public List<CSXianGuoItemConfigEntry> Data;
}

[Record]
public partial class CSXianGuoItemConfigEntry
{
    public uint ItemID;
    [Text(128)] public string Icon;
    [Text(256)] public string Name;
    [Text(1024)] public string Desc;
    public byte FuncType; // `XianGuoItemFuncType`
    public int FuncParam; // fruits changed or removed
    public byte BuyCurrencyType;
    public int BuyCurrencyNumber; // price of one
    public int DailyMaxBuyCount;
}

[Record]
public partial class CSXianGuoStepAwardConfigData
{
    [Count<int>("Count", 30)] public List<CSXianGuoStepAwardConfigEntry> Data;
}

[Record]
public partial class CSXianGuoStepAwardConfigEntry
{
    public int StepCount, ModuleID;
    [Text(128)] public string Icon;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSXianGuoAchieveConfigData
{
    [Count<int>("Count", 50)] public List<CSXianGuoAchieveConfigEntry> Data;
}

[Record]
public partial class CSXianGuoAchieveConfigEntry
{
    public int AchieveID;
    public byte AchieveType;
    public CSXianGuoBehaviorRule Behavior;
    [Text(1024)] public string Desc;
    public uint MaxProgress;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSXianGuoBehaviorRule { public int ID, Type; [Fixed(3)] public int[] Param; }

[Record]
public partial class CSXianGuoRankBootyConfigData
{
    [Count<int>("Count", 20)] public List<CSXianGuoRankBootyConfigEntry> Data;
}

[Record]
public partial class CSXianGuoRankBootyConfigEntry
{
    public int RankMin, RankMax, MinScore;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSXianGuoParamConfigData
{
    [Count<int>("Count", 20)] public List<CSXianGuoParamConfigEntry> Data;
}

[Record]
public partial class CSXianGuoParamConfigEntry
{
    public uint FuncID; // `FruitsFeastParam`
    public float FuncParam;
}

/// <summary>Ids of the parameters: <c>FuncID</c> of <see cref="CSXianGuoParamConfigEntry"/>.</summary>
public enum FruitsFeastParam : uint
{
    StepCurrency = 2,
    StepPrice = 3,
    DailySteps = 4,
    StepItem = 7,
    FruitCount = 9,

    /// <summary>A chain of this length clears all normal fruits.</summary>
    AllClearLength = 10,
    IconSize = 11,
    LineSeconds = 14,
    ExitSeconds = 15,
    EntrySeconds = 16,
    FlightSeconds = 17,
    ChainSound = 18,
}

[Record]
public partial class CSXianGuoLimitGiftConfigData
{
    [Count<int>("Count", 50)] public List<CSXianGuoLimitGiftConfigEntry> Data;
}

[Record]
public partial class CSXianGuoLimitGiftConfigEntry
{
    public uint GiftID;
    public byte GiftType; // format of Discount: 1: currency discount, 2: percentage
    public int CurrencyType, CurrencyCnt; // price
    public uint GoodID; // id of the product that is sold for money; 0: paid with the currency
    public uint MaxBuyCnt;
    public int Discount; // below 1: none
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSXianGuoShowConfigData
{
    [Count<int>("Count", 30)] public List<CSXianGuoShowConfigEntry> Data;
}

/// <summary>Model and texts of the companion beside the board.</summary>
[Record]
public partial class CSXianGuoShowConfigEntry
{
    public int ModuleID; // model
    public byte TriggerType;
    public int TriggerParam; // HistorySteps from which it appears
    public byte ShowType; // 1 and 2: the companion, 3: what it says after a chain that clears all normal fruits
    public int ShowParam;
    [Text(1024)] public string ShowContent1, ShowContent2, ShowContent3;
    public float Scale, OffsetY;
}
