namespace Q9Game;

/// <summary>How far the session with the game server has come.</summary>
public enum GameClientStatus
{
    StatusInit = 0,
    StatusReconnect = 1,

    /// <summary>The connection failed or was lost.</summary>
    StatusClose = 2,

    /// <summary>Connected; nothing but the account's login may be sent.</summary>
    StatusLogin = 3,
    StatusEnter = 4,
}
