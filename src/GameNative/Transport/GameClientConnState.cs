namespace Q9Game;

public enum GameClientConnState
{
    StatusInit = 0,
    StatusClosed = 2,
    StatusConnect = 3,
    StatusConnectFail = 4,
    StatusConnected = 5,
}
