namespace Q9Game;

/// <summary>Settings of a connection to the game server.</summary>
public sealed class NetClientConfig
{
    /// <summary>Maximum size of packages in bytes, including the frame.</summary>
    public int m_sendBuffSize = 102400, m_recvBuffSize = 102400;

    /// <summary>Timeout of each connection attempt in seconds.</summary>
    public int connTimeout = 5;

    /// <summary>Total number of attempts.</summary>
    public int connRetryMaxNum = 3;

    /// <summary>Initial encryption key.</summary>
    public string encKey = "";
}
