using System.Diagnostics.CodeAnalysis;
using net;

namespace PracticeServer;

/// <summary>Thrown to reject a request. The hero's changes are rolled back and the reply carries the reason.</summary>
/// <param name="reason">Id of the reason in the client's text table.</param>
/// <param name="values">Values for the text's placeholders. The client only fills them in when there are exactly as many.</param>
public sealed class Refusal(RefusalReason reason, params object[] values) : Exception(reason.ToString())
{
    public RefusalReason Reason => reason;

    public void FillResult(ProtoResult result)
    {
        result.Ret = (int)reason;
        result.Params = [.. values.Select(static value => $"{value}")];
    }

    public static void Unless([DoesNotReturnIf(false)] bool isFine, RefusalReason reason)
    {
        if (!isFine)
            throw new Refusal(reason);
    }
}

/// <summary>Reasons for a refusal. The values are ids of the client's text table.</summary>
public enum RefusalReason
{
    HighestLevel = 20010018,
    OtherVersion = 20080053,
    BagFull = 20100072,
    Yourself = 20240019,
    NoMoreToday = 20490007,
    SlotFirst = 20690021,
    FilledSlotFirst = 20690022,
    LastOneToday = 20740010,
    WishTooLate = 20770013,
    NoOtherWares = 21180132,
    NoTriesLeft = 21180175,
    HeroLevelFirst = 21180384,
    NothingChosen = 21310011,
    NotLoggedIn = 900001,
    NameTaken = 900002,
    NameUnfit = 900003,
    HasRole = 900004,
    ServerFault = 900005,
    CannotSave = 900050,
    NotEnough = 900006,
    NotOwned = 900007,
    TooMany = 900008,
    NoSuchCode = 900009,
    NoSuchRole = 900010,
    LevelClosed = 900011,
    BattleOver = 900012,
    BattleUnsound = 900013,
    NotYet = 900014,
    DoneAlready = 900015,
    NoSuchThing = 900016,
    SignUnfit = 900017,
    NotesLacking = 900018,
    NothingSoldOut = 900019,
    FriendFirst = 900021,
    CompanionsAlready = 900022,
    EventOver = 900036,
    AdvanceFirst = 921001,
    FriendsAlready = 926001,
    Blocked = 926002,
    NotCaptain = 926003,
    TeamFull = 926004,
    InvitationOver = 926005,
    MateFighting = 926006,
    StillFriends = 926007,
    TeamsLater = 926008,
    FarApart = 926009,
    MateTired = 926010,
    MateBehind = 926011,
    MateLate = 926012,
    GrottoBottom = 929001,
    OthersFirst = 929002,
    BossTimeUp = 930001,
}
