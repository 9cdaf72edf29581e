/*
 * Measures what the network layer costs on top of the codec. A fake socket hands out a prepared
 * reply once a request is sent, so no real connection is involved. SendAndReceive goes through
 * NetClient, which passes received data to the unpacker and on to the dispatcher, which calls
 * Count. PackAndUnpack does only the codec's part with the same packets and serves as the
 * baseline.
 */
using BenchmarkDotNet.Attributes;
using net;
using ProtoBase;
using Q9Game;
using ZorGame;

namespace Benchmarks;

/// <summary>Sends a request and receives its reply through the client's network layer, compared with only packing and unpacking both.</summary>
[MemoryDiagnoser]
public class RequestAndReply
{
    private const int c_friends = 200;
    /// <summary>
    /// Both packets carry this number, and the handler is registered under it, so that the
    /// dispatcher can match the reply to the request.
    /// </summary>
    private const uint c_echo = 7;

    private readonly CSPkg m_request = new(), m_reply = new(), m_received = new();
    private readonly PbWriteBuf m_requestBytes = new(4096), m_replyBytes = new(1 << 16);
    private readonly PbReadBuf m_source = new();
    private readonly PbStack m_stack = new();
    private readonly MsgDispatcher m_dispatcher = new();
    private readonly AnsweringSocket m_socket = new();
    private NetClient m_client = null!;
    private int m_answers;

    [GlobalSetup]
    public void Fill()
    {
        GameEvent.Init();
        m_client = new NetClient(m_socket, new() { m_sendBuffSize = 307200, m_recvBuffSize = 512000 });
        m_client.RegEventRecvData(data => m_dispatcher.NotifyMsg(ProtoUtil.UnpackCSMsg(data)!));
        Prepare(m_request, Command<CSFriendDataReq>.Id);
        Prepare(m_reply, Command<CSFriendDataRes>.Id);
        for (var i = 0; i < c_friends; i++)
            m_reply.Body.FriendDataRes.FriendData.AddNew().RoleBaseData.RoleName = $"少侠 {i}";

        // Packed once here; the baseline unpacks these bytes, and the socket's frame below wraps
        // them.
        m_reply.pack(m_replyBytes, 0, m_stack);

        var frame = new byte[1 << 17];
        // Wrap returns the frame's length, which cuts the unused rest off the array.
        m_socket.Reply = frame[..new PackageFrame().Wrap(m_replyBytes, frame, simpleEnc: true)];
        m_client.Connect("", 0);
        // The fake Connect reports nothing by itself, so the event is raised by hand. The client
        // must have registered its handler by then.
        m_socket.Connected!(ClientSocketEventType.EventConnected);
    }

    [Benchmark(Baseline = true)]
    public int PackAndUnpack()
    {
        m_requestBytes.clearUsedData();
        m_request.pack(m_requestBytes, 0, m_stack);
        m_source.set(m_replyBytes.getBeginPtr(), m_replyBytes.getUsedSize());
        return (int)m_received.unpack(m_source, 0, m_stack);
    }

    [Benchmark]
    public int SendAndReceive()
    {
        m_requestBytes.clearUsedData();
        m_request.pack(m_requestBytes, 0, m_stack);
        m_client.SendCsMsg(m_requestBytes, false);
        // Has to come before Update, which receives the reply and looks for its handler.
        m_dispatcher.RegSeqHandle(c_echo, Command<CSFriendDataRes>.Id, Count);
        m_client.Update();
        return m_answers;
    }

    private static void Prepare(CSPkg pkg, int command)
    {
        // Head and body must be created before they are filled; the command decides which body is
        // made.
        pkg.Head.create();
        (pkg.Head.Cmd, pkg.Head.Echo) = ((ushort)command, c_echo);
        pkg.Body.create(command);
    }

    private void Count(CSMsgResult result, CSPkg? msg) => m_answers++;

    /// <summary>Receives the reply as soon as a request is sent.</summary>
    private sealed class AnsweringSocket : IClientSocket
    {
        private bool m_hasReply;

        public byte[] Reply { get; set; } = [];

        public Action<ClientSocketEventType>? Connected { get; private set; }

        public bool IsConnected => true;

        public string LastErrDesc => "";

        public void RegEventHandle(Action<ClientSocketEventType> handler) => Connected = handler;

        public bool Connect(string server, int port, int iTimeout, int retryNum) => true;

        public void Close()
        {
        }

        /// <summary>
        /// The assignment is also the result, so sending always succeeds and makes one reply
        /// available.
        /// </summary>
        public bool Send(byte[] data, int offset, int len) => m_hasReply = true;

        public int Recv(byte[] buf, int iOffset, int maxSize)
        {
            // Zero tells the client that nothing is waiting. Each request yields one reply, since
            // the flag is cleared below.
            if (!m_hasReply)
                return 0;

            m_hasReply = false;
            // Hands over the whole frame in one piece, so the buffer needs room for it after
            // iOffset, or CopyTo throws.
            Reply.CopyTo(buf, iOffset);
            return Reply.Length;
        }

        public void Update()
        {
        }

        public void LateUpdate()
        {
        }
    }
}
