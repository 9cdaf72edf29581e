namespace BattleCore;

/// <summary>How the join ended.</summary>
public enum ClientSocketEventType
{
    EventConnected = 0,

    /// <summary>Goes with the id of a text that tells the player why.</summary>
    EventConnectFail = 1,
    EventConnectTimeout = 2,
}
