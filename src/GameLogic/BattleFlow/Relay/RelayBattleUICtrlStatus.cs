namespace Q9Game;

/// <summary>The screen that is shown about the relay connection.</summary>
public enum RelayBattleUICtrlStatus
{
    RelayUiIdle = 0,
    RelayWaitOtherReady = 1,
    RelayTraceReady = 2, // catching up with the other players
    RelayOffline = 3,
    RelayOfflineAutoConnect = 4,
    RelayTryReady = 5, // joining the battle
    RelayBattleFinish = 6, // the relay has closed the room
    RelayUiStatusCount = 7,
}
