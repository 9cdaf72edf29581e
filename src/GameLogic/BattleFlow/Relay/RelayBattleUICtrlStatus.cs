namespace Q9Game;

/// <summary>The screen that is shown about the relay connection.</summary>
public enum RelayBattleUICtrlStatus
{
    RelayUiIdle = 0,
    RelayWaitOtherReady = 1,
    RelayTraceReady = 2,
    RelayOffline = 3,
    RelayOfflineAutoConnect = 4,
    RelayTryReady = 5,
    RelayBattleFinish = 6,
    RelayUiStatusCount = 7,
}
