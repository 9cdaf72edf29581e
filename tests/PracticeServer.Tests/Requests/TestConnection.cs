/*
 * Talks to the practice server over a loopback socket, and does all reading on the caller's
 * thread. Enter, TryEnter and LogIn build on Call, which reads until the reply to its request
 * comes; CallAndReadAll reads until the server is idle instead. Both use ReadMessage, which takes
 * complete frames out of m_buffer and lets Receive fetch more. The connection also holds the
 * GameServer itself, and asks it under its lock for what doesn't come through the socket, such as
 * login keys.
 */
using System.Net;
using System.Net.Sockets;
using net;
using ProtoBase;
using ZorGame;

namespace PracticeServer.Tests.Requests;

/// <summary>A connection to the practice server without a client. It can send requests that no client would.</summary>
internal sealed class TestConnection : IDisposable
{
    private const int c_bufferSize = 1 << 20;

    /// <summary>Timeout in microseconds.</summary>
    private const int c_pollTimeout = 500;

    private const ushort c_pushMagic = 12868;

    private static readonly PbWriteBuf s_package = new(c_bufferSize);

    private readonly GameServer m_server;
    /// <summary>
    /// The timeout ends a Call whose reply doesn't come: the blocking Receive then throws a
    /// SocketException.
    /// </summary>
    private readonly Socket m_socket = new(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true, ReceiveTimeout = (int)Timeouts.Default.TotalMilliseconds };
    private readonly PackageFrame m_sent = new(), m_received = new();
    private readonly CSMiniPkg m_push = new();
    private readonly CSPkg m_reply = new();
    private readonly byte[] m_frame = new byte[c_bufferSize], m_buffer = new byte[c_bufferSize];
    /// <summary>
    /// Bytes from m_start up to, but not including, m_end are received and not yet read. The two
    /// counts are of whole packages and go to IsIdle in CallAndReadAll.
    /// </summary>
    private int m_start, m_end, m_sentCount, m_receivedCount;
    private uint m_echo;

    public TestConnection(GameServer server)
    {
        m_server = server;
        m_sent.SetEncryptKey(server.Save.Accounts.EncryptKey);
        m_received.SetEncryptKey(server.Save.Accounts.EncryptKey);
        m_socket.Connect(IPAddress.Loopback, server.Port);
    }

    /// <summary>Called with each message, pushes and replies alike.</summary>
    public Action<ProtoBaseMessage> MessageReceived { get; set; } = static _ => { };

    public ulong RoleId { get; private set; }

    public void Dispose() => m_socket.Dispose();

    /// <summary>Logs in, and creates a hero if the account has none.</summary>
    public TestConnection Enter(string account, int world = 1)
    {
        Assert.True(TryEnter(account, world));
        return this;
    }

    /// <returns>False when the login is refused.</returns>
    public bool TryEnter(string account, int world = 1)
    {
        LogIn(account, world);
        if (RoleId == 0)
            RoleId = Call<CSRoleCreateReq, CSRoleCreateRes>(req => (req.RoleName, req.BodyType) = (account, 1)).RoleID;

        return Call<CSRoleLoginReq, CSRoleLoginRes>(req => (req.RoleID, req.Lang) = (RoleId, 1)).Result.Ret == 0;
    }

    public void LogIn(string account, int world = 1)
    {
        var (uin, time, key) = (0u, (int)m_server.Clock.Now, "");
        // Registers the account and makes its key in the account book itself, so no password is
        // sent. The key is valid only with the time it was made for, so the request below must
        // carry the same time.
        m_server.RunLocked(() => key = m_server.Save.Accounts.MakeLoginKey(uin = m_server.Save.Accounts.LogInOrRegister(account, "")!.Uin, time));
        var login = Call<CSActLoginReq, CSActLoginRes>(req =>
        {
            req.Uin = uin;
            req.AuthTime = time;
            req.LoginKey = key;
            req.SvrID = world;
            req.BattleVersion = BattleVerifier.Version;
        });
        m_received.SetSimpleEncKey(login.SimpleEncKey);
        RoleId = login.UinInfo.RoleID;
    }

    /// <summary>Sends a request and waits for its reply only.</summary>
    public TRes Call<TReq, TRes>(Action<TReq>? fill = null) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage
    {
        var request = CreateRequest(Command<TReq>.Id);
        fill?.Invoke((TReq)request.Body.Find(Command<TReq>.Id)!);
        Send(request);
        while (true)
        {
            // Type and number must both match. Pushes have the number 0, while the first request
            // has 1, so a push isn't taken for the reply. Messages skipped here have still been
            // passed to MessageReceived.
            if (ReadMessage(out var echo) is TRes reply && echo == request.Head.Echo)
                return reply;
        }
    }

    /// <summary>Sends a request and reads all messages that follow.</summary>
    /// <returns>False when the server has logged the hero out.</returns>
    public bool CallAndReadAll(CSPkg request)
    {
        Send(request);
        while (true)
        {
            var (isThere, isDone) = (false, false);
            m_server.RunLocked(() =>
            {
                // Without a player the comparison is null != false, which is true. A hero who was
                // logged out therefore ends the loop with isThere false, instead of leaving it
                // waiting for a connection that is gone.
                var player = m_server.FindPlayer(RoleId);
                (isThere, isDone) = (player is not null, player?.Connection.IsIdle(m_sentCount, m_receivedCount) != false);
            });
            if (isDone)
                return isThere;

            // Bytes already in the buffer must be checked first, because Poll sees only what is
            // still in the socket. Once both are empty, the server is asked again whether it is
            // idle.
            while (m_start < m_end || m_socket.Poll(c_pollTimeout, SelectMode.SelectRead))
                ReadMessage(out _);
        }
    }

    public CSPkg CreateRequest(int command)
    {
        var request = new CSPkg();
        request.Head.create();
        (request.Head.Cmd, request.Head.Echo) = ((ushort)command, ++m_echo);
        request.Body.create(command);
        return request;
    }

    public void Send(CSPkg request)
    {
        s_package.clearUsedData();
        if (request.pack(s_package, 0, new PbStack()) != PbError.ErrorType.PB_NO_ERROR)
            throw new InvalidDataException($"{request.Head.Cmd}");

        Send(m_frame.AsSpan(0, m_sent.Wrap(s_package, m_frame, simpleEnc: false)));
        m_sentCount++;
    }

    /// <summary>
    /// Bytes sent this way, such as broken frames, don't raise m_sentCount.
    /// </summary>
    public void Send(ReadOnlySpan<byte> bytes) => m_socket.Send(bytes);

    /// <param name="echo">Number of the request that it answers; 0 for a push.</param>
    private ProtoBaseMessage? ReadMessage(out uint echo)
    {
        int length;
        // Unwrap returns 0 while the frame is incomplete and a negative number for a fault.
        // Receive may move the frame to the front, so the position has to be taken from m_start
        // anew in each round.
        while ((length = m_received.Unwrap(m_buffer, m_start, m_end - m_start)) == 0)
            Receive();

        Assert.True(length > 0, m_received.Fault);
        var package = new PbReadBuf(m_buffer, m_start + length);
        // Must be computed before m_start moves on to the next frame. The magic number is read
        // here, and unpacking then starts again from the same place.
        var at = m_start + PackageFrame.PackageAt;
        m_start += length;
        m_receivedCount++;
        package.readUInt16(out var magic, at);
        package.setUsedSize(at);
        echo = 0;
        var message = magic == c_pushMagic ? Unpack(m_push, package) : Unpack(m_reply, package);
        if (magic != c_pushMagic)
            echo = m_reply.Head.Echo;

        if (message is not null)
            MessageReceived(message);

        return message;
    }

    private static ProtoBaseMessage? Unpack<THead>(Pkg<THead> pkg, PbReadBuf package) where THead : IPkgHead, new()
    {
        Assert.Equal(PbError.ErrorType.PB_NO_ERROR, pkg.unpack(package, 0, new PbStack()));
        return pkg.Body.Find(pkg.Head.Command);
    }

    private void Receive()
    {
        // Makes room behind the unread bytes. With m_start 900 and m_end 1000, the 100 bytes move
        // to the front, m_end becomes 100, and new bytes are added from there. A frame must fit
        // into the whole buffer.
        m_buffer.AsSpan(m_start, m_end - m_start).CopyTo(m_buffer);
        (m_start, m_end) = (0, m_end - m_start);
        var count = m_socket.Receive(m_buffer, m_end, m_buffer.Length - m_end, SocketFlags.None);
        if (count == 0)
            throw new SocketException((int)SocketError.ConnectionReset);

        m_end += count;
    }
}
