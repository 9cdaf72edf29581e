namespace BattleCore;

public enum BattleClientStatus
{
    StatusInit = 0,
    StatusConnecting = 1,
    StatusConnected = 2,

    /// <summary>Sending ready requests to the relay.</summary>
    StatusWaitBattle = 3,

    /// <summary>Accepted; catching up with the relay.</summary>
    StatusWaitTraceReady = 4,
    StatusBattle = 5,

    /// <summary>Offline. Only the player can start another attempt.</summary>
    StatusOffline = 6,
    StatusFinish = 7,
}
