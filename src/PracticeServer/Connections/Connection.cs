using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using net;
using ProtoBase;
using ZorGame;

namespace PracticeServer;

/// <summary>The connection of one client: decodes its requests, and encodes the replies and pushes.</summary>
public sealed class Connection
{
    /// <summary>Maximum frame size in bytes: after the login, and before it.</summary>
    private const int c_maxFrame = 512000, c_maxFrameBeforeLogin = 8192;

    private const ushort c_pushMagic = 12868;

    /// <summary>Encode buffers shared by all connections; whoever uses them locks s_package.</summary>
    private static readonly PbWriteBuf s_package = new(c_maxFrame);
    private static readonly byte[] s_frame = new byte[c_maxFrame];

    /// <summary>How long to wait for a login, and for the rest of a frame that has begun.</summary>
    private static readonly TimeSpan s_receiveTimeout = TimeSpan.FromSeconds(30);

    private readonly Socket m_socket;
    private readonly Outbox m_outbox;
    private readonly PackageFrame m_received = new(), m_sent = new();

    /// <summary>Number of handled requests, with or without a reply.</summary>
    private int m_answeredCount;

    /// <summary>Number of sent messages: replies and pushes.</summary>
    private int m_sentCount;

    public Connection(Socket socket, string encryptKey, SimulatedFaults faults)
    {
        m_socket = socket;

        // Nagle's algorithm would hold back the reply until the push before it is acknowledged.
        socket.NoDelay = true;
        m_outbox = new Outbox(socket, faults);
        m_received.SetEncryptKey(encryptKey);
        m_sent.SetEncryptKey(encryptKey);
        m_received.SetSimpleEncKey(SimpleEncKey);
        m_sent.SetSimpleEncKey(SimpleEncKey);
        Address = ((IPEndPoint)socket.RemoteEndPoint!).Address.ToString();
    }

    /// <summary>Key of the simple cipher.</summary>
    public uint SimpleEncKey { get; } = BitConverter.ToUInt32(RandomNumberGenerator.GetBytes(sizeof(uint)));

    /// <summary>Whether frames are sent with the simple cipher. The client has its key from the login on.</summary>
    public bool UsesSimpleCipher { get; set; }

    public string Address { get; }

    /// <summary>Whether a player has logged in on this connection.</summary>
    public bool IsLoggedIn { get; set; }

    /// <summary>Number of <see cref="GameServer.CheckSilence"/> calls since the client has last sent anything.</summary>
    public int SilentChecks { get; set; }

    /// <summary>Whether the server has closed the connection. Requests that still arrive are ignored.</summary>
    public bool IsClosed { get; private set; }

    /// <summary>Reads requests and passes each to onRequest, until the client disconnects or sends invalid data.</summary>
    public async Task Run(Action<CSPkg> onRequest)
    {
        var sending = m_outbox.Run();
        try
        {
            await Listen(onRequest);
        }
        finally
        {
            m_socket.Close();
            m_outbox.Close();
            await sending;
        }
    }

    /// <param name="reply">The reply; null for a request without one.</param>
    public void Reply(CSPkg? reply)
    {
        m_answeredCount++;
        if (reply is not null)
            Send(reply, isReply: true);
    }

    /// <summary>Throws when the reply can't be serialized. Called while the handler's changes can still be rolled back.</summary>
    public static void Check(CSPkg? reply)
    {
        if (reply is null)
            return;

        lock (s_package)
            Pack(reply);
    }

    public void Push<T>(Action<T> fill) where T : ProtoBaseMessage
    {
        var push = new CSMiniPkg { Head = { Magic = c_pushMagic, Cmd = (ushort)Command<T>.Id } };
        push.Body.create(Command<T>.Id);
        fill((T)push.Body.Find(Command<T>.Id)!);
        Send(push, isReply: false);
    }

    /// <summary>Whether everything the client has sent is handled, and it has received everything that isn't delayed on purpose. For tests.</summary>
    public bool IsIdle(int sent, int received) => m_answeredCount == sent && (m_sentCount == received || m_outbox.IsDelaying);

    /// <summary>Closes the socket at once; queued messages are lost.</summary>
    public void Drop() => m_socket.Close();

    /// <summary>Closes the connection after all queued messages were sent.</summary>
    public void Close()
    {
        IsClosed = true;
        m_outbox.Close();
    }

    private async Task Listen(Action<CSPkg> onRequest)
    {
        // The receive buffer is allocated with the first byte, so that idle connections cost nothing.
        await Receive(Memory<byte>.Empty, hasTimeout: true);
        var buffer = new byte[c_maxFrameBeforeLogin];
        for (int held = 0, count; (count = await Receive(buffer.AsMemory(held), hasTimeout: held > 0)) > 0;)
        {
            held += count;
            SilentChecks = 0;
            var start = 0;
            uint frameLength;

            // Handles all complete frames. Ends early at one that is longer than the buffer, which is then enlarged.
            while ((frameLength = PackageFrame.LengthOf(buffer.AsSpan(start, held - start))) < buffer.Length)
            {
                var length = m_received.Unwrap(buffer, start, held - start);
                if (length == 0)
                    break;

                if (length < 0 || Read(buffer, start, length) is not { } request)
                    return;

                onRequest(request);
                start += length;
            }

            held -= start;
            var rest = buffer.AsSpan(start, held);
            if (frameLength >= buffer.Length)
            {
                if (!IsLoggedIn || frameLength >= c_maxFrame)
                    return;

                buffer = new byte[frameLength + 1];
            }

            rest.CopyTo(buffer);
        }
    }

    /// <param name="hasTimeout">Whether to time out when no data arrives.</param>
    private async ValueTask<int> Receive(Memory<byte> buffer, bool hasTimeout)
    {
        if (IsLoggedIn && !hasTimeout)
            return await m_socket.ReceiveAsync(buffer);

        using var timeout = new CancellationTokenSource(s_receiveTimeout);
        return await m_socket.ReceiveAsync(buffer, timeout.Token);
    }

    private static CSPkg? Read(byte[] buffer, int start, int length)
    {
        var request = new CSPkg();
        var package = new PbReadBuf(buffer, start + length);
        package.setUsedSize(start + PackageFrame.PackageAt);
        return request.unpack(package, 0, new PbStack()) == PbError.ErrorType.PB_NO_ERROR ? request : null;
    }

    private static void Pack<THead>(Pkg<THead> pkg) where THead : IPkgHead, new()
    {
        s_package.clearUsedData();
        var code = pkg.pack(s_package, 0, new PbStack());
        if (code != PbError.ErrorType.PB_NO_ERROR)
            throw new InvalidDataException($"package {pkg.Head.Command}: {code}");
    }

    private void Send<THead>(Pkg<THead> pkg, bool isReply) where THead : IPkgHead, new()
    {
        lock (s_package)
        {
            Pack(pkg);
            var length = m_sent.Wrap(s_package, s_frame, UsesSimpleCipher);
            m_outbox.Add(s_frame[..length], isReply);
            m_sentCount++;
        }
    }
}
