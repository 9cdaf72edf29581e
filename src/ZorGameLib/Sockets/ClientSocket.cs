using System.Net.Sockets;
using Engine;

namespace ZorGame;

/// <summary>
/// Base of the client's sockets. Connects with a timeout and several attempts, and buffers sent and received bytes. Socket calls run on
/// other threads; their results are processed once per frame.
/// </summary>
/// <param name="buffSize">Fixed size of each buffer in bytes. If full, sending fails and receiving pauses.</param>
public abstract class ClientSocket(int buffSize) : IClientSocket
{
    private readonly RingBuffer m_appSendBuff = new(buffSize, false), m_appRecvBuff = new(buffSize, false);

    /// <summary>Lengths of the messages in the send buffer, where each is transmitted separately.</summary>
    private readonly Queue<int> m_messages = [];
    private Action<ClientSocketEventType>? m_eventHandle;
    private SocketState m_eState;
    private SocketLink? m_link;
    private string m_connServer = "";
    private int m_connServerPort, m_connectTimeout, m_connectRetryMaxNum, m_currConnectNum;
    private float m_lastConnectTime;

    public bool IsConnected => m_eState == SocketState.StateConnected;

    public string LastErrDesc { get; private set; } = "";

    public void RegEventHandle(Action<ClientSocketEventType> handler) => m_eventHandle += handler;

    /// <summary>Starts to connect. False while another attempt is running.</summary>
    public bool Connect(string server, int port, int iTimeout, int retryNum)
    {
        if (m_eState == SocketState.StateConnecting)
        {
            BLogger.Info("socket is connectting now...");
            return false;
        }

        m_connServer = server;
        m_connServerPort = port;
        m_connectTimeout = iTimeout;
        m_connectRetryMaxNum = retryNum;
        m_currConnectNum = 0;
        LastErrDesc = "";
        StartAttempt();
        return true;
    }

    public void Close() => ResetTo(SocketState.StateInit);

    /// <summary>Whether each <see cref="Send"/> is transmitted as a separate message.</summary>
    protected virtual bool KeepsMessages => false;

    /// <summary>Queues data for sending. False when the buffer is full.</summary>
    public bool Send(byte[] data, int offset, int len)
    {
        if (!m_appSendBuff.EnsureCapacity(len))
        {
            BLogger.Warning("socket send buffer overflow, currsize[{0}], SendSize[{1}]", m_appSendBuff.GetDataLen(), len);
            return false;
        }

        if (KeepsMessages)
            m_messages.Enqueue(len);

        return m_appSendBuff.PushData(data, offset, len);
    }

    public int Recv(byte[] buf, int iOffset, int maxSize) => m_appRecvBuff.FetchData(buf, iOffset, maxSize);

    public void Update() => UpdateConnection(isLate: false);

    public void LateUpdate() => UpdateConnection(isLate: true);

    /// <summary>Opens the connection. Runs on another thread.</summary>
    /// <param name="attempt">1 for the first.</param>
    protected abstract Task<Stream> OpenConnection(string server, int port, int attempt, CancellationToken cancel);

    private void UpdateConnection(bool isLate)
    {
        var before = m_eState;
        try
        {
            if (IsConnected)
                m_link!.Send(m_appSendBuff, m_messages);

            if (isLate)
                return;

            if (IsConnected)
                m_link!.Receive(m_appRecvBuff);
            else if (m_eState == SocketState.StateConnecting)
                CheckConnecting();
        }
        catch (Exception e)
        {
            var code = (e as SocketException ?? e.InnerException as SocketException)?.SocketErrorCode ?? SocketError.SocketError;
            LastErrDesc = $"errcode:{code}, err: {e.Message}";
            BLogger.Info("socket error: {0}", LastErrDesc);
            ResetTo(SocketState.StateSocketError);
        }

        if (m_eState == before)
            return;

        m_eventHandle?.Invoke(IsConnected ? ClientSocketEventType.EventConnected
            : before == SocketState.StateConnecting ? ClientSocketEventType.EventConnectFail
            : ClientSocketEventType.EventDisconnected);
    }

    /// <summary>Completes the connection when it is open. After the timeout, starts another attempt or fails.</summary>
    private void CheckConnecting()
    {
        if (m_link!.IsOpen())
        {
            m_eState = SocketState.StateConnected;
            return;
        }

        var waited = Clock.RealTime - m_lastConnectTime;
        if (m_connectTimeout <= 0 || waited <= m_connectTimeout)
            return;

        var needRetry = m_currConnectNum < m_connectRetryMaxNum;
        BLogger.Warning("connect timeout: {0} need retry:{1}, last connect time: {2}", waited, needRetry, m_lastConnectTime);
        if (!needRetry)
            throw new TimeoutException("connect time out");

        StartAttempt();
    }

    private void StartAttempt()
    {
        ResetTo(SocketState.StateConnecting);
        m_lastConnectTime = Clock.RealTime;
        var server = m_connServer;
        var port = m_connServerPort;
        var attempt = ++m_currConnectNum;
        m_link = new SocketLink(cancel => OpenConnection(server, port, attempt, cancel), m_appSendBuff.GetCapacity());
    }

    private void ResetTo(SocketState next)
    {
        m_link?.Dispose();
        m_link = null;
        m_appSendBuff.Clear();
        m_messages.Clear();
        m_appRecvBuff.Clear();
        m_eState = next;
    }
}
