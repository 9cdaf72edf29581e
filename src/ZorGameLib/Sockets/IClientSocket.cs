namespace ZorGame;

public enum ClientSocketEventType
{
    EventConnected = 0,
    EventConnectFail = 1,
    EventDisconnected = 2,
}

/// <summary>A stream of bytes to a server and back. Nothing blocks, and events are raised from <see cref="Update"/>.</summary>
public interface IClientSocket
{
    bool IsConnected { get; }

    /// <summary>Why the connection failed or ended.</summary>
    string LastErrDesc { get; }

    void RegEventHandle(Action<ClientSocketEventType> handler);

    /// <param name="iTimeout">Seconds for each attempt.</param>
    /// <param name="retryNum">All attempts together.</param>
    /// <returns>False while an earlier connect still runs.</returns>
    bool Connect(string server, int port, int iTimeout, int retryNum);

    /// <summary>Ends the connection and forgets what was on its way; raises no event.</summary>
    void Close();

    /// <summary>Takes all of the bytes or none; they leave with <see cref="LateUpdate"/>.</summary>
    bool Send(byte[] data, int offset, int len);

    /// <returns>How many bytes there were to take.</returns>
    int Recv(byte[] buf, int iOffset, int maxSize);

    void Update();

    void LateUpdate();
}
