namespace ZorGame;

public enum ClientSocketEventType
{
    EventConnected = 0,
    EventConnectFail = 1,
    EventDisconnected = 2,
}

/// <summary>A non-blocking connection to a server. Events are raised by <see cref="Update"/>.</summary>
public interface IClientSocket
{
    bool IsConnected { get; }

    /// <summary>Error that has ended the connection.</summary>
    string LastErrDesc { get; }

    void RegEventHandle(Action<ClientSocketEventType> handler);

    /// <param name="iTimeout">Seconds for each attempt.</param>
    /// <param name="retryNum">Total number of attempts.</param>
    /// <returns>False if it is already connecting.</returns>
    bool Connect(string server, int port, int iTimeout, int retryNum);

    /// <summary>Closes the connection and discards buffered bytes, without raising an event.</summary>
    void Close();

    /// <summary>Buffers bytes, which <see cref="LateUpdate"/> sends. Returns false if there isn't room for all of them.</summary>
    bool Send(byte[] data, int offset, int len);

    /// <returns>Number of copied bytes.</returns>
    int Recv(byte[] buf, int iOffset, int maxSize);

    void Update();

    void LateUpdate();
}
