namespace Q9Game;

/// <summary>The state of a connection to the game server.</summary>
public enum GameClientConnState
{
    StatusInit = 0,

    /// <summary>The connection has ended.</summary>
    StatusClosed = 2,

    /// <summary>The connection is being established.</summary>
    StatusConnect = 3,
    StatusConnectFail = 4,
    StatusConnected = 5,
}
