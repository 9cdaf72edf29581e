namespace Q9Game;

/// <summary>State of the connection to the relay.</summary>
public enum RelayBattleStatus
{
    StatusInit = 0,
    StatusLogining = 1,

    /// <summary>The connection failed, and the player was informed.</summary>
    StatusLoadingErr = 2,

    /// <summary>Connected: the battle is being entered or runs.</summary>
    StatusLogined = 3,
}
