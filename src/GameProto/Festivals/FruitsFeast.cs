namespace net;

/// <summary>What removed fruits from the board: the player's line, a SHENDAN, an item, everything at once.</summary>
public enum FinStepType { FST_NORMAL = 0, FST_SHENDAN = 1, FST_ITEM = 2, FST_ALL = 3 }

public enum XianGuoFruitType
{
    FRUIT_TYPE_APPLE = 1,
    FRUIT_TYPE_PEACH = 2,
    FRUIT_TYPE_GRAPE = 3,
    FRUIT_TYPE_BANANA = 4,
    FRUIT_TYPE_LINGDAN = 5,
    FRUIT_TYPE_SHENDAN = 6,
}

public enum XianGuoScoreShowType
{
    XG_SHOW_TYPE_GOOD = 1,
    XG_SHOW_TYPE_EXCELLENT = 2,
    XG_SHOW_TYPE_PERFECT = 3,
    XG_SHOW_TYPE_PEERLESS = 4,
}

public enum XianGuoItemFuncType
{
    ITEM_FUNC_TYPE_CHANGE = 1,
    ITEM_FUNC_TYPE_SHUFFLE = 2,
    ITEM_FUNC_TYPE_CHOP = 3,
    ITEM_FUNC_TYPE_RANDOM_CHANGE = 4,
}

[Message(12901)]
public partial class CSNotifyXianGuoPlayerData
{
    public uint ActOpenTime; // server seconds
    public int CurSteps; // remaining steps
    public int HistorySteps; // steps played in the whole event
    public int MaxSteps; // limit up to which steps recover by themselves
    public uint NextRecoveryTime; // server seconds, 0: none recovers
    public int TodayBuyStepsCount, TodayMaxBuyStepsCount; // steps bought today, and the most that can be
    public int HistoryScore, TodayScore;
    public byte HaveItemBuyData;
    [Present(nameof(HaveItemBuyData))] public CSXianGuoPlayerItemBuyData ItemBuyData;
    public byte HaveFruitSceneData;
    [Present(nameof(HaveFruitSceneData))] public CSXianGuoFruitSceneData FruitSceneData;
    public CSXinaGuoStepAwardData StepAwardData;
    public CSXianGuoGiftBuyData GiftBuyData;
}

[Record]
public partial class CSXianGuoPlayerItemBuyData
{
    [Count<int>("Count", 50)] public List<CSXianGuoPlayerItemBuyEntry> Data;
}

/// <summary>An item's purchases, and in ItemCnt how many the player has.</summary>
[Record]
public partial class CSXianGuoPlayerItemBuyEntry { public int ItemID, TodayBuyCnt, HistoryBuyCnt, ItemCnt; }

/// <summary>The fruits on the board.</summary>
[Record]
public partial class CSXianGuoFruitSceneData
{
    [Count<int>("FruitCount", 100)] public List<CSXianGuoFruitEntry> FruitData;
}

[Record]
public partial class CSXianGuoFruitEntry
{
    public int FruitGID; // unique on the board
    public int FruitID; // `XianGuoFruitType`
    public float PosX, PosY;
}

[Record]
public partial class CSXinaGuoStepAwardData
{
    [Count<int>("Count", 30)] public List<CSXianGuoStepAwardEntry> Data;
}

/// <summary>A claimed reward for a number of steps.</summary>
[Record]
public partial class CSXianGuoStepAwardEntry
{
    public int Steps;
    public uint Time; // server seconds
}

[Record]
public partial class CSXianGuoGiftBuyData
{
    [Count<int>("Count", 50)] public List<CSXianGuoGiftBuyEntry> Data;
}

/// <summary>How often the player bought a gift.</summary>
[Record]
public partial class CSXianGuoGiftBuyEntry { public int GiftID, BuyCnt; }

[Message(12902)]
public partial class CSXianGuoFinStepReq
{
    public byte FinStepType; // `FinStepType`
    public CSXianGuoFruitSceneData FruitData; // fruits removed by the step
}

[Message(12903)]
public partial class CSXianGuoFinStepRes
{
    public ProtoResult Result;
    public byte FinStepType;
    public int Score;
    public byte ShowType; // `XianGuoScoreShowType`
}

[Message(12904)]
public partial class CSXianGuoItemUseReq { public uint ItemID; }

[Message(12905)]
public partial class CSXianGuoItemUseRes { public ProtoResult Result; public uint ItemID; }

[Message(12906)]
public partial class CSXianGuoItemBuyReq { public uint ItemID; }

[Message(12907)]
public partial class CSXianGuoItemBuyRes { public ProtoResult Result; public uint ItemID; }

[Message(12908)]
public partial class CSXianGuoBuyStepsReq { public int Count; }

[Message(12909)]
public partial class CSXianGuoBuyStepsRes { public ProtoResult Result; public int Count; }

[Message(12910)]
public partial class CSNotifyXianGuoAchieveData
{
    public byte bIsAll; // 1: the whole state, 0: only what changed
    [Count<int>("AchieveCnt", 128)] public List<CSXianGuoAchieveEntry> AchieveList;
}

[Record]
public partial class CSXianGuoAchieveEntry
{
    public uint AchieveID;
    public int Progress;
    public uint CompleteTime;
    public byte HaveDrawn;
    public int MaxProgress;
}

[Message(12911)]
public partial class CSGetXianGuoAcheveAwardReq { public uint AchieveID; }

[Message(12912)]
public partial class CSGetXianGuoAcheveAwardRes
{
    public ProtoResult Result;
    public uint AchieveID;
    public CSBootyAwardList BootyList;
}

[Message(12913)]
public partial class CSXianGuoStepsAwardReq { public int Steps; }

[Message(12914)]
public partial class CSXianGuoStepsAwardRes
{
    public ProtoResult Result;
    public int Steps;
    public CSBootyAwardList BootyList;
}

[Message(12915)]
public partial class CSXianGuoSaveSceneReq { public CSXianGuoFruitSceneData FruitSceneData; }

[Message(12916)]
public partial class CSXianGuoSaveSceneRes { public ProtoResult Result; }

[Message(12918)]
public partial class CSXianGuoBuyGiftReq { public int GiftID; }

[Message(12919)]
public partial class CSXianGuoBuyGiftRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
