namespace Q9Game;

/// <summary>Result of a web request.</summary>
public enum CSMsgResult
{
    NoError = 0,
    NetworkError = 1,
    InternalError = 2,
    MsgTimeOut = 3,
    PingTimeOut = 4,
}
