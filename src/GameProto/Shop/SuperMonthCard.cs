namespace net;

[Message(10437)]
public partial class CSNotifySuperMonthCardCfg
{
    [Count<int>("CardCnt", 3)] public List<CSNotifySuperMonthCardEntry> CardList;
    [Count<uint>("CardBootyCnt", 20)] public List<CSSuperMonthCardBootyCfg> CardBootyList;
}

[Record]
public partial class CSNotifySuperMonthCardEntry
{
    public int CardType;
    public int GoodsID; // id of the product that is sold for money
    public int ContinueDays;
    public uint PrivilegeType, PrivilegeParam;
}

/// <summary>A reward slot of a card.</summary>
[Record]
public partial class CSSuperMonthCardBootyCfg
{
    public uint CardType;
    public uint BootyType; // 1: on purchase, 2: daily
    public uint Field; // slot
    public byte IsOptional; // 1: the player chooses one
    [Count<uint>("BootyIDCnt", 8)] public List<CSChooseBootyEntry> BootyIDList;
}

[Message(10438)]
public partial class CSNotifySuperMonthCardData
{
    [Count<int>("MonthCardCnt", 3)] public List<CSSuperMonthCardDataEntry> MonthCardList;
    public byte IsClick;
    public uint ActEndTime; // server seconds
}

[Record]
public partial class CSSuperMonthCardDataEntry
{
    /// <summary>Start of the cards' day, in seconds after midnight UTC: midnight in China, whatever the server's time zone.</summary>
    public const long DayStart = 16 * 3600;

    public uint MonthCardType;
    public uint BuyMonthCardTime; // server seconds, 0: not bought
    public uint RecvDailyAwardTimestamp; // server seconds
    public int LastDays; // remaining days
    [Count<uint>("BuyBootyFieldCnt", 4)] public List<CSSuperMonthCardBootyEntry> BuyBootyFieldList;
    [Count<uint>("DailyBootyFieldCnt", 4)] public List<CSSuperMonthCardBootyEntry> DailyBootyFieldList;
    public byte IsFuncUpdateBuy;
}

/// <summary>The reward chosen for a slot.</summary>
[Record]
public partial class CSSuperMonthCardBootyEntry { public uint Field, BootyID; }

[Message(10439)]
public partial class CSRecvSuperMonthCardAwardReq { public int MonthCardType; }

[Message(10440)]
public partial class CSRecvSuperMonthCardAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10441)]
public partial class CSSuperMonthCardClickReq { public byte Reserve; }

[Message(10442)]
public partial class CSSuperMonthCardClickRes { public ProtoResult Result; }

[Message(10590, Member = "CSSuperMonthCardChooseBootyReq")]
public partial class CSSuperMonthCardChooseBootyReq { public uint MonthCardType, BootyType, Field, BootyID; }

[Message(10591, Member = "CSSuperMonthCardChooseBootyRes")]
public partial class CSSuperMonthCardChooseBootyRes { public ProtoResult Result; }

[Message(10592)]
public partial class CSSuperMonthCardScoreNotify
{
    public uint ScoreValue; // the new total
}
