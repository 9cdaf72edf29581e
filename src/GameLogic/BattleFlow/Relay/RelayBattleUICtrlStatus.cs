namespace Q9Game;

/// <summary>Which of the relay's screens is up.</summary>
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
