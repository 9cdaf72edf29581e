/*
 * Carries card draws, the activation of bonds between cards, and the resolving of cards into
 * rewards. Draw state is kept for each TakeCardType and comes on request or with the reply to a
 * draw. Active bonds, owned cards and the chip total arrive as notifications.
 */
namespace net;

[Message(5101)]
public partial class CSTakeCardDataReq { public byte Reserve; }

[Message(5102)]
public partial class CSTakeCardDataRes
{
    [Count<byte>("TakeCardCount", 2)] public List<CSTakeCardBaseData> TakeCardDataList;
}

[Record]
public partial class CSTakeCardBaseData
{
    public byte TakeCardType; // `TakeCardType`
    public byte RemainFreeCount; // 0: no free draw, whatever GetTime says
    /// <summary>
    /// A free draw needs both this time reached and RemainFreeCount above 0: with 5000 here and a
    /// count of 1, it is there at 5000 but not at 4999.
    /// </summary>
    public uint GetTime; // server seconds from which on there is a free draw; 0: none
    public uint TodayTakeCardCnt; // paid draws
}

[Message(5103)]
public partial class CSTakeCardTakeReq
{
    public byte TakeCardType; // `TakeCardType`
    public uint TakeCnt; // 1 or TakeCardConfig.MultyTakeCnt
}

[Message(5104)]
public partial class CSTakeCardTakeRes
{
    public ProtoResult Result;
    public byte TakeCardType;
    /// <summary>
    /// State of the drawn type, so its counters and free time can be refreshed without another
    /// CSTakeCardDataReq.
    /// </summary>
    public CSTakeCardBaseData TakeCardBaseData;
    public CSBootyAwardList AwardList;
}

[Message(5201)]
public partial class CSCardActivateReq { public uint YuanfenId; }

[Message(5202)]
public partial class CSCardActivateRes { public ProtoResult Result; public uint YuanfenId; }

[Message(5204)]
public partial class CSNotifyCardActivatedData
{
    public byte SendTotal; // 1: the list is the whole state
    /// <summary>
    /// When SendTotal isn't 1, add these ids to the known ones instead of replacing them.
    /// </summary>
    [Count<short>("ActivateNum", 1500)] public List<uint> YuanfenList;
}

[Message(5206)]
public partial class CSNotifyCardBagCardData
{
    public byte SendTotal;
    [Count<short>("CardNum", 200)] public List<CSCardData> CardData;
}

[Record]
public partial class CSCardData { public uint CardId; public short CardNum; }

[Message(5209)]
public partial class CSCardResolveReq { public CSBagCardData ResolveCardData; }

[Record]
public partial class CSBagCardData { [Count<short>("CardNum", 200)] public List<CSCardData> CardData; }

[Message(14010)]
public partial class CSCardResolveRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(14011)]
public partial class CSNotifyCardChip { public int CardChipNum; }
