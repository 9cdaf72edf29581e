namespace ResDef;

/// <summary>One row per hero card.</summary>
[Record]
public partial class CardConfig
{
    public uint CardId; // id of the row
    [Text(256)] public string CardName;
    public byte Quality;
    [Text(128)] public string CardIcon;
    public int SortId; // nothing reads it
    public int ResolveGot; // chips for each card resolved
    [Fixed(3)] public uint[] CardSkillIDList; // 0: none
    [Text(1024)] public string PeomDesc;
    [Text(1024)] public string Biography; // text shown to players
    [Fixed(100)] public uint[] YuanfenIDList; // bonds that ask for the card; 0: none
}

/// <summary>A chapter of bonds.</summary>
[Record]
public partial class CardCombineConfig
{
    public uint CombineID;
    public uint UnlockType; // 1: by the chapter reached, 2: by role level
    public uint UnlockTypeParam; // required chapter or player level
    public uint SortID;
    [Text(256)] public string CombineName;
    public byte YuanfenGroupNum; // nothing reads it
    [Text(256)] public string ChapterIcon;
    [Fixed(5)] public ResAttrImpactData[] ChapterAttrList; // once every bond of the chapter is active
}

/// <summary>A bond between cards.</summary>
[Record]
public partial class CardYuanfenConfig
{
    public uint YuanfenID;
    [Text(256)] public string Name;
    public uint CombineID, SortIndex;
    public byte Quality;
    public uint Score; // points for the ranking
    [Text(1024)] public string AttrDesc; // nothing reads it
    [Fixed(5)] public uint[] PreYuanfenIdList; // bonds that come before this one; nothing reads it
    [Fixed(9)] public YuanFenNeedCardEntry[] YuanFenNeedCardList;
    [Fixed(5)] public ResAttrImpactData[] YuanfenAttrList;
}

[Record]
public partial class YuanFenNeedCardEntry
{
    public uint CardID; // 0: none
    public uint NeedCnt;
}

[Record]
public partial class TakeCardConfig
{
    public byte TakeCardType; // `TakeCardType`
    public byte MoneyType;
    public int MultyTakeCnt; // number of draws of the multiple draw
    [Text(256)] public string TakeCardName, NextTakeDesc; // nothing reads it
    public uint MoneyValOnce; // price of one draw when it isn't paid with an item
    public uint MoneyValMulty; // price of the multiple draw; nothing reads it
    public uint CostItemID; // item that pays for a draw instead of money
    public uint FreeTime, FirstAwardID; // time between free draws, and reward of the first draw; nothing reads them
    public int MaxFreeNumDaily; // nothing reads it
    public int MaxNumDaily; // maximum number per day
    public int AddCardChipNum; // given with each draw
    public uint AwardID; // reward of a draw; nothing reads it
}

public enum TakeCardType
{
    TAKE_CARD_TYPE_LOW = 1,
    TAKE_CARD_TYPE_HIGH = 2,
}
