namespace Q9Game;

/// <summary>How a connection to the game server is made.</summary>
public sealed class NetClientConfig
{
    /// <summary>Bytes of the largest packages, frame included.</summary>
    public int m_sendBuffSize = 102400, m_recvBuffSize = 102400;

    /// <summary>Seconds for each attempt to connect.</summary>
    public int connTimeout = 5;

    public int connRetryMaxNum = 3;

    /// <summary>The text whose bytes are the key, until the game sets another one.</summary>
    public string encKey = "";
}
