using System.Net;
using System.Net.Sockets;
using ZorGame;

namespace BattleCore;

/// <summary>A non-blocking UDP socket, polled by the main loop.</summary>
public sealed class UdpSocket : IBattleSocket
{
    private const int c_bufferSize = 2048;

    private readonly byte[] m_recvBuffer = new byte[c_bufferSize];
    private Socket? m_socket;
    private OnHandleRead? m_handleRead;
    private IPEndPoint? m_server;
    private SocketAddress? m_serverAddress;
    private SocketAddress? m_senderAddress; // reused to avoid allocations

    // Used while the server's name is being resolved.
    private Task<IPEndPoint?>? m_lookUp;
    private int m_localPort;
    private BattleSocketOnConnect? m_onConnected;

    /// <summary>
    /// Opens the socket immediately if the server is given by address. A name is resolved asynchronously, and the socket is then
    /// opened by Update.
    /// </summary>
    public bool Create(string serverIp, int localPort, int remotePort, BattleSocketOnConnect onConnected)
    {
        Close();
        m_localPort = localPort;
        m_onConnected = onConnected;
        m_lookUp = LookUp(serverIp, remotePort);
        return !m_lookUp.IsCompleted || Open(m_lookUp.Result);
    }

    public void SetHandleRead(OnHandleRead? handleRead) => m_handleRead = handleRead;

    public void Close()
    {
        m_socket?.Close();
        m_socket = null;
        m_lookUp = null;
    }

    public void Update()
    {
        if (m_lookUp is { IsCompleted: true })
            Open(m_lookUp.Result);

        try
        {
            // The handler can close the socket.
            while (m_socket is not null && m_socket.Poll(0, SelectMode.SelectRead))
            {
                var size = m_socket.ReceiveFrom(m_recvBuffer, SocketFlags.None, m_senderAddress!);

                // Ignore datagrams from other senders than the relay.
                if (size > 0 && IsFromServer())
                    m_handleRead?.Invoke(m_recvBuffer, size, m_server!);
            }
        }
        catch (SocketException e)
        {
            BLogger.Warning("socket receive failed: {0}, {1}", e.SocketErrorCode, e.Message);
        }
        catch (Exception e)
        {
            BLogger.Warning("socket receive failed, exception {0}, {1}", e.Message, e.StackTrace);
        }
    }

    /// <summary>Sends a datagram to the server. False when that has failed.</summary>
    public bool SendTo(byte[] data, int offset, int len)
    {
        if (m_socket is null)
        {
            BLogger.Warning("send to server failed, socket is null");
            return false;
        }

        try
        {
            var sent = m_socket.SendTo(data.AsSpan(offset, len), SocketFlags.None, m_serverAddress!);
            if (sent == len)
                return true;

            BLogger.Warning("send socket failed: {0}, ret:{1}", len, sent);
        }
        catch (SocketException e)
        {
            BLogger.Warning("Send to server failed: {0}, {1}", e.SocketErrorCode, e.Message);
        }

        return false;
    }

    private static async Task<IPEndPoint?> LookUp(string serverIp, int port)
    {
        var server = await NetUtil.GetEndPointAsync(serverIp, port).ConfigureAwait(false);
        if (server is null)
            BLogger.Warning("GetEndPoint failed: {0}:{1}", serverIp, port);

        return server;
    }

    /// <summary>Opens the socket and sends the first message. False when either fails.</summary>
    private bool Open(IPEndPoint? server)
    {
        m_lookUp = null;
        m_server = server;
        if (server is null)
            return false;

        try
        {
            var family = server.AddressFamily;
            m_socket = new Socket(family, SocketType.Dgram, ProtocolType.Udp);
            m_socket.Bind(new IPEndPoint(family == AddressFamily.InterNetworkV6 ? IPAddress.IPv6Any : IPAddress.Any, m_localPort));
            m_socket.Blocking = false;
            m_serverAddress = server.Serialize();
            m_senderAddress = new SocketAddress(family);
        }
        catch (SocketException e)
        {
            BLogger.Warning("create socket failed: {0}, {1}", e.SocketErrorCode, e.Message);
            Close();
            return false;
        }

        return m_onConnected!();
    }

    /// <summary>Compares only port and address, because the other bytes differ between systems.</summary>
    private bool IsFromServer()
    {
        ReadOnlySpan<byte> sender = m_senderAddress!.Buffer.Span, server = m_serverAddress!.Buffer.Span;
        var port = 2..4;
        var address = m_server!.AddressFamily == AddressFamily.InterNetworkV6 ? 8..24 : 4..8;
        return sender[port].SequenceEqual(server[port]) && sender[address].SequenceEqual(server[address]);
    }
}
