namespace Q9Game;

/// <summary>State of the connection to the game server.</summary>
public enum GameClientStatus
{
    StatusInit = 0,
    StatusReconnect = 1,

    /// <summary>The connection failed or was lost.</summary>
    StatusClose = 2,

    /// <summary>Connected; only the account's login may be sent.</summary>
    StatusLogin = 3,

    /// <summary>Logged in; all requests may be sent.</summary>
    StatusEnter = 4,
}
