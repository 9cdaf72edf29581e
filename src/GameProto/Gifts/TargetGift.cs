namespace net;

public enum TargetGiftType
{
    TARGET_GIFT_TYPE_ROLE_LEVEL = 1,
    TARGET_GIFT_TYPE_CHAPTER = 2,
    TARGET_GIFT_TYPE_LOSE_CHAPTER = 3,
    TARGET_GIFT_TYPE_NEWBIE_FASHION = 4,
    TARGET_GIFT_TYPE_GROWTH = 5,
    TARGET_GIFT_TYPE_RANK = 6,
    TARGET_GIFT_TYPE_MAX = 7,
}

[Message(4327)]
public partial class CSNotifyTargetGiftData
{
    public byte IsLogIn; // 1: sent when the player enters the game
    [Count<uint>("TypeCnt", 50)] public List<CSTargetGiftEntry> TargetGiftList;
    public byte IsTodayFirst;
}

[Record]
public partial class CSTargetGiftEntry
{
    public uint Type; // `TargetGiftType`
    public uint TargetParam; // role level or chapter
    public uint GoodID; // id of the product that is sold for money; 0: paid with the currency
    public uint ReachTime; // server seconds, 0: not reached
    public uint BuyTime; // 0: not bought
    public int DelayTime; // seconds after ReachTime during which it is offered
    public uint ExistTime;
    [Text(256)] public string Name;
    public uint GiftID;
    public uint CurrencyType, CurrencyCount; // price
    public CSBootyAwardList BootyList;
    public int DiscountRate; // percent
}

[Message(4337)]
public partial class CSBuyTargetGiftReq { public uint GiftID; }

[Message(4338)]
public partial class CSBuyTargetGiftRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
