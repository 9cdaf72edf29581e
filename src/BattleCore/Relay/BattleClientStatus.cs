namespace BattleCore;

public enum BattleClientStatus
{
    StatusInit = 0,
    StatusConnecting = 1,
    StatusConnected = 2,

    /// <summary>Asks the relay to be readied.</summary>
    StatusWaitBattle = 3,

    /// <summary>Accepted, and catching up with the relay.</summary>
    StatusWaitTraceReady = 4,
    StatusBattle = 5,

    /// <summary>Only the player decides whether to try again.</summary>
    StatusOffline = 6,
    StatusFinish = 7,
}
