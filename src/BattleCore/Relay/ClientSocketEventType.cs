namespace BattleCore;

/// <summary>Result of joining a room.</summary>
public enum ClientSocketEventType
{
    EventConnected = 0,

    /// <summary>Failed; the parameter is the id of a text with the reason.</summary>
    EventConnectFail = 1,
    EventConnectTimeout = 2,
}
