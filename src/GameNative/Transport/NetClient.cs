using ProtoBase;
using ZorGame;

namespace Q9Game;

/// <summary>Sends and receives packages over a socket. A damaged frame closes the connection.</summary>
public sealed class NetClient : IGameClient
{
    /// <summary>Limit of packages processed in one frame, so that a burst doesn't stall the game.</summary>
    private const int c_iPeekMsgCntPerFrame = 100;

    private readonly IClientSocket m_socket;
    private readonly NetClientConfig m_config;
    private readonly PackageFrame m_frame = new();
    private readonly PbReadBuf m_package = new();
    private readonly byte[] m_recvBuff, m_sendEncBuff;

    /// <summary>Start and end of the received bytes that aren't processed yet.</summary>
    private int m_iRecvBuffHead, m_iRecvBuffTail;

    private string m_serverHost = "";
    private int m_serverPort;
    private Action? m_onConnected;
    private Action<int, string>? m_onConnectFail, m_onClosed;
    private Action<PbReadBuf>? m_onRecvData;

    public NetClient(IClientSocket socket, NetClientConfig config)
    {
        m_socket = socket;
        m_config = config;
        m_recvBuff = new byte[config.m_recvBuffSize];
        m_sendEncBuff = new byte[config.m_sendBuffSize];
        m_frame.SetEncryptKey(config.encKey);
        socket.RegEventHandle(OnSocketEvent);
    }

    public GameClientConnState ClientState { get; private set; }

    /// <summary>Number of packages on the current connection.</summary>
    public int SentCount { get; private set; }

    /// <inheritdoc cref="SentCount"/>
    public int ReceivedCount { get; private set; }

    public bool Connect(string host, int port)
    {
        Close();
        m_serverHost = host;
        m_serverPort = port;
        BLogger.Note("start connect server[{0}:{1}]...", host, port);
        ClientState = GameClientConnState.StatusConnect;
        return m_socket.Connect(host, port, m_config.connTimeout, m_config.connRetryMaxNum);
    }

    public void Close() => ResetTo(GameClientConnState.StatusInit);

    public void SetSimpleEncKey(uint key) => m_frame.SetSimpleEncKey(key);

    public void SetEncryptKey(string key) => m_frame.SetEncryptKey(key);

    /// <summary>Sends a package. False when it is too long or the connection is lost.</summary>
    public bool SendCsMsg(PbWriteBuf buff, bool simpleEnc)
    {
        var length = m_frame.Wrap(buff, m_sendEncBuff, simpleEnc);
        if (length == 0 || !m_socket.Send(m_sendEncBuff, 0, length))
            return false;

        SentCount++;
        return true;
    }

    public void RegEventConnected(Action handler) => m_onConnected = handler;

    public void RegEventConnectFail(Action<int, string> handler) => m_onConnectFail = handler;

    public void RegEventClosed(Action<int, string> handler) => m_onClosed = handler;

    public void RegEventRecvData(Action<PbReadBuf> handler) => m_onRecvData = handler;

    public void Update()
    {
        m_socket.Update();
        for (var count = 0; count < c_iPeekMsgCntPerFrame && ClientState == GameClientConnState.StatusConnected; count++)
        {
            if (!ProcessNextPackage())
                break;
        }
    }

    public void LateUpdate() => m_socket.LateUpdate();

    /// <summary>Passes the next received package to its handler.</summary>
    /// <returns>False if there is no complete package.</returns>
    private bool ProcessNextPackage()
    {
        var length = UnwrapNext();
        if (length == 0 && ReceiveMore())
            length = UnwrapNext();

        if (length == 0)
            return false;

        if (length < 0)
        {
            BLogger.Warning("{0}, server host:{1}, port:{2}", m_frame.Fault, m_serverHost, m_serverPort);
            OnDisconnect(GameClientDisconnReason.ReasonInvalidPkg);
            return false;
        }

        // Before the handler is called, because it can throw an exception or close the connection.
        var start = m_iRecvBuffHead;
        m_iRecvBuffHead += length;
        m_package.set(m_recvBuff, start + length);
        m_package.setUsedSize(start + PackageFrame.PackageAt);
        ReceivedCount++;
        m_onRecvData?.Invoke(m_package);
        return true;
    }

    private int UnwrapNext() => m_frame.Unwrap(m_recvBuff, m_iRecvBuffHead, m_iRecvBuffTail - m_iRecvBuffHead);

    /// <summary>Moves the unprocessed bytes to the start of the buffer, and receives more behind them.</summary>
    /// <returns>Whether there were new bytes.</returns>
    private bool ReceiveMore()
    {
        var held = m_iRecvBuffTail - m_iRecvBuffHead;
        m_recvBuff.AsSpan(m_iRecvBuffHead, held).CopyTo(m_recvBuff);
        m_iRecvBuffHead = 0;
        var count = m_socket.Recv(m_recvBuff, held, m_recvBuff.Length - held);
        m_iRecvBuffTail = held + count;
        return count > 0;
    }

    private void OnSocketEvent(ClientSocketEventType eventType)
    {
        switch (eventType)
        {
            case ClientSocketEventType.EventConnected:
                ClientState = GameClientConnState.StatusConnected;
                m_onConnected?.Invoke();
                break;
            case ClientSocketEventType.EventConnectFail:
                BLogger.Warning("OnConnectFailed, Desc[{0}] ServerAddr[{1}:{2}]", m_socket.LastErrDesc, m_serverHost, m_serverPort);
                ResetTo(GameClientConnState.StatusConnectFail);
                m_onConnectFail?.Invoke((int)GameClientDisconnReason.ReasonSocketErr, m_socket.LastErrDesc);
                break;
            case ClientSocketEventType.EventDisconnected:
                OnDisconnect(GameClientDisconnReason.ReasonSvrClose);
                break;
        }
    }

    private void OnDisconnect(GameClientDisconnReason reason)
    {
        BLogger.Warning("Connect server disconnect");
        ResetTo(GameClientConnState.StatusClosed);
        m_onClosed?.Invoke((int)reason, "closed by server");
    }

    private void ResetTo(GameClientConnState next)
    {
        m_socket.Close();
        m_frame.Restart();
        m_iRecvBuffHead = m_iRecvBuffTail = SentCount = ReceivedCount = 0;
        ClientState = next;
    }
}
