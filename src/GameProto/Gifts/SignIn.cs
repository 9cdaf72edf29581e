/*
 * Carries two sign-in activities: a daily one with an extra track for the total of signed days,
 * and a festival one. The daily state is requested, and its answer holds rewards and claim states
 * together in the same entries. The festival activity gets its rewards and its states in two
 * separate notifications, which have to be joined by Days. Every claim names a day, and its answer
 * repeats that day beside the result and the booty.
 */
namespace net;

/// <summary>The state of a day's reward: claimed, ready, not yet due.</summary>
public enum SignInStateType { SIGNIN_STATE_DONE = 1, SIGNIN_STATE_CAN = 2, SIGNIN_STATE_CANNOT = 3 }

[Message(10765)]
public partial class CSGetDailySignActDataReq { public byte Reserved; }

[Message(10766)]
public partial class CSGetDailySignActDataRes
{
    public int ActivityID;
    public int SignDay; // days signed in this round
    public int RefreshTime; // next round, server seconds
    [Count<int>("SignCnt", 30)] public List<CSSignActAwardDataEntry> SignAwardBootyList;
    /// <summary>
    /// Shares the entry type of the list above, but Day is a threshold here: an entry with Day 7
    /// belongs to seven signed days in total, not to the seventh day of the round. Its count is a
    /// short, while the other list uses an int.
    /// </summary>
    [Count<short>("TotalSignAwardCnt", 10)] public List<CSSignActAwardDataEntry> TotalSignAwardBootyList;
}

[Record]
public partial class CSSignActAwardDataEntry
{
    public short Day; // day, or number of signed days
    public byte State; // `SignInStateType`
    public CSBootyAwardList BootyAwardList;
}

[Message(10769)]
public partial class CSDailySignActSignReq { public int SignDay; }

[Message(10770)]
public partial class CSDailySignActSignRes
{
    public int SignDay;
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10773)]
public partial class CSSignTotalLoginAwardReq { public int Day; }

[Message(10774)]
public partial class CSSignTotalLoginAwardRes
{
    public int Day;
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10054)]
public partial class CSNotifyFestivalSignActCfg
{
    [Count<int>("ConfigCnt", 30)] public List<CSFestivalSignActCfgEntry> ConfigList;
}

[Record]
public partial class CSFestivalSignActCfgEntry
{
    public uint Days;
    public CSBootyAwardList BootyAwardList;
    [Text(64)] public string Title;
}

[Message(10055)]
public partial class CSNotifyFestivalSignActData
{
    /// <summary>
    /// Holds no rewards; title and booty come from the ConfigList entry with the same Days.
    /// </summary>
    [Count<int>("GiftCnt", 30)] public List<CSFestivalSignActGiftEntry> FestivalSignActGiftList;
}

[Record]
public partial class CSFestivalSignActGiftEntry
{
    public uint Days;
    public byte State; // `SignInStateType`
}

[Message(10056)]
public partial class CSFestivalSignActSignReq { public int SignDay; }

[Message(10057)]
public partial class CSFestivalSignActSignRes
{
    public int SignDay;
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
