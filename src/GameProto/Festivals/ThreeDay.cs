/*
 * Carries the player's side of an event with a board of nine cells, tasks, recharge tiers,
 * exchanges and rewards for spending. One notification holds the whole set of progress lists, and
 * the request and answer pairs after it each act on one cell, line, task or tier. The answers hold
 * a result and mostly rewards, but no new progress, which has to be read from the notification.
 * Its lists hold ids and counts, while prices and rewards come from `CSNotifyThreeDayActConfig`.
 */
namespace net;

[Message(10702)]
public partial class CSNotifyThreeDayActData
{
    public int ChargeDiamond; // charged during the event
    /// <summary>
    /// `GridList` has no layer of its own, so read it together with this; `MaxTier` in the
    /// configuration is the upper end.
    /// </summary>
    public int Tier; // the board's layer
    /// <summary>
    /// Holds `GridID` values from 1, row by row, so the row is (id - 1) / 3 and the column (id - 1)
    /// % 3, both from 0: cell 6 is in row 1, column 2.
    /// </summary>
    [Count<int>("GridCnt", 9)] public List<int> GridList; // lit cells
    /// <summary>
    /// Holds `DisplayID` values. A line with cells 4, 5 and 6 is full once all three are in
    /// `GridList`, and its award is still open while its id is missing here.
    /// </summary>
    [Count<int>("ConnectCnt", 7)] public List<int> ConnectList; // lines whose award was taken
    [Count<int>("TaskCnt", 128)] public List<CSThreeDayActTaskEntry> TaskList;
    [Count<int>("ChargeCnt", 32)] public List<CSThreeDayActChargeEntry> ChargeList;
    [Count<int>("ExchangeCnt", 32)] public List<CSThreeDayActExchangeEntry> ExchangeList;
    /// <summary>
    /// Compared with the spending tiers of the same currency: 500 spent reaches a tier with
    /// `CurrencyNum` 300.
    /// </summary>
    [Count<int>("ConsumeRecordCnt", 10)] public List<CSConsumeRecordEntry> ConsumeRecordList;
    /// <summary>
    /// Lists claimed tiers only, so there is no flag to test: a tier without an entry is unclaimed.
    /// </summary>
    [Count<int>("AwardRecordCnt", 20)] public List<CSAwardRecordEntry> AwardRecordList;
}

[Record]
public partial class CSThreeDayActTaskEntry
{
    public int TaskID, Progress;
    public int CompleteTime; // 0: not completed yet
    public byte IsGetAward;
}

[Record]
public partial class CSThreeDayActChargeEntry
{
    public int DangWei;
    public byte IsGetAward;
    /// <summary>
    /// Each pick pairs a box with one of that box's contents, so find it by `ItemBoxID` and not by
    /// its place in the tier's `ItemBoxList`.
    /// </summary>
    [Count<int>("OptBoxCnt", 4)] public List<CSThreeDayActChargeBootyEntry> OptBoxList; // the player's picks
}

[Record]
public partial class CSThreeDayActChargeBootyEntry { public int ItemBoxID, BootyID; }

/// <summary>How often the player made the exchange of a tier.</summary>
[Record]
public partial class CSThreeDayActExchangeEntry { public int DangWei, ExchangeCnt; }

/// <summary>What the player spent of a currency.</summary>
[Record]
public partial class CSConsumeRecordEntry { public byte CurrencyType; public int CurrencyNum; }

/// <summary>A tier whose reward was claimed, and when, in server seconds.</summary>
[Record]
public partial class CSAwardRecordEntry { public int DangWei, AwardTime; }

[Message(10703)]
public partial class CSThreeDayActLightGridReq { public int GridID; }

[Message(10704)]
public partial class CSThreeDayActLightGridRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10705)]
public partial class CSThreeDayActConnectAwardReq { public int DisplayID; }

[Message(10706)]
public partial class CSThreeDayActConnectAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10707)]
public partial class CSThreeDayActTaskAwardReq { public int TaskID; }

[Message(10708)]
public partial class CSThreeDayActTaskAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10709)]
public partial class CSThreeDayActQuickCompleteReq { public int TaskID; }

[Message(10710)]
public partial class CSThreeDayActQuickCompleteRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10711)]
public partial class CSThreeDayActChargeAwardReq { public int DangWei; }

[Message(10712)]
public partial class CSThreeDayActChargeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10713)]
public partial class CSThreeDayActChangeBootyReq { public int DangWei, ItemBoxID, BootyID; }

[Message(10714)]
public partial class CSThreeDayActChangeBootyRes { public ProtoResult Result; }

[Message(10715)]
public partial class CSThreeDayActExchangeReq { public int DangWei, Count; }

[Message(10716)]
public partial class CSThreeDayActExchangeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10717)]
public partial class CSThreeDayActGetConsumeAwardReq { public int DangWei; }

[Message(10718)]
public partial class CSThreeDayActGetConsumeAwardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
