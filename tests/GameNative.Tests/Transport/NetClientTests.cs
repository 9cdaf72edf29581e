/*
 * Drives a NetClient through a scripted socket, without a network. Frame builds bytes as a server
 * would, Arrive queues them in the socket, and the client reads them when a test calls Update. The
 * handlers registered in the constructor record the received commands and the reasons for closing,
 * which the tests then compare.
 */
using System.Buffers.Binary;
using ProtoBase;
using Q9Game;
using ZorGame;

namespace GameNative.Tests.Transport;

public class NetClientTests
{
    private const int c_lengthAt = 16;

    private readonly ScriptedSocket m_socket = new();
    private readonly NetClient m_client;
    private readonly PackageFrame m_server = new();
    private readonly List<int> m_commands = [];
    private readonly List<int> m_closed = [];

    public NetClientTests()
    {
        m_client = new NetClient(m_socket, new NetClientConfig());
        m_client.RegEventRecvData(data =>
        {
            // The command follows a 16-bit value at the start of the package, hence the offset of
            // 2, which matches the order of writes in Frame.
            data.readUInt16(out var command, data.getUsedSize() + 2);
            m_commands.Add(command);
        });
        m_client.RegEventClosed((reason, _) => m_closed.Add(reason));
        Connect();
    }

    [Fact]
    public void Packages_are_received_from_a_stream_split_at_any_byte()
    {
        byte[] stream = [.. Frame(1, 10, false), .. Frame(2, 100, true), .. Frame(3, 33, false)];
        // Both ends are included, so one part can be empty. The Update between the parts makes the
        // client keep an incomplete frame until the rest arrives. Each pass delivers commands 1, 2
        // and 3 once, on the same connection.
        for (var cut = 0; cut <= stream.Length; cut++)
        {
            m_socket.Arrive(stream[..cut]);
            m_client.Update();
            m_socket.Arrive(stream[cut..]);
            m_client.Update();
        }

        Assert.Equal(Enumerable.Repeat(new[] { 1, 2, 3 }, stream.Length + 1).SelectMany(c => c), m_commands);
    }

    [Fact]
    public void At_most_a_hundred_packages_are_handled_per_frame()
    {
        // The 250 packages take three updates of 100, 100 and 50. What is left over waits in order
        // for the next update.
        for (var i = 0; i < 250; i++)
            m_socket.Arrive(Frame(i, 30, true));

        m_client.Update();
        Assert.Equal(100, m_commands.Count);
        m_client.Update();
        Assert.Equal(200, m_commands.Count);
        m_client.Update();
        Assert.Equal(Enumerable.Range(0, 250), m_commands);
    }

    [Fact]
    public void An_exception_in_the_handler_skips_only_that_package()
    {
        m_client.RegEventRecvData(_ => throw new InvalidOperationException());
        m_socket.Arrive([.. Frame(1, 10, true), .. Frame(2, 10, true)]);
        Assert.Throws<InvalidOperationException>(m_client.Update);
        // This handler takes the place of the throwing one; otherwise Update would throw again. It
        // closes the client from inside its own callback, and the last Update runs on a client
        // that is already closed.
        m_client.RegEventRecvData(_ => m_client.Close());
        m_client.Update();
        m_client.Update();
        Assert.Equal(GameClientConnState.StatusInit, m_client.ClientState);
    }

    [Theory]
    [InlineData(0, 0x3247, "unknown frame type")]
    [InlineData(2, 0x0002, "longer than the limit")]
    [InlineData(4, 0x000c, "shorter than its header")]
    [InlineData(4, 0x0023, "not made of whole blocks")]
    [InlineData(8, 0xffff, "wrong checksum")]
    [InlineData(c_lengthAt, 0xffff, "a package longer than its frame")]
    public void An_invalid_frame_closes_the_connection(int at, ushort value, string why)
    {
        var frame = Frame(1, 22, true);
        BinaryPrimitives.WriteUInt16BigEndian(frame.AsSpan(at), value);
        // The valid second frame shows that nothing behind a bad frame is handled, and the second
        // Update that the closing is reported only once.
        m_socket.Arrive([.. frame, .. Frame(2, 22, true)]);
        m_client.Update();
        m_client.Update();
        Assert.True(m_closed is [(int)GameClientDisconnReason.ReasonInvalidPkg], why);
        Assert.Empty(m_commands);
    }

    [Fact]
    public void A_million_damaged_frames_leak_no_memory()
    {
        // The fixed seed repeats the same damage in each run.
        var random = new Random(1);
        byte[][] frames = [Frame(1, 20, true), Frame(2, 20, false), Frame(3, 60, true), Frame(4, 60, false)];
        var damaged = new byte[128];
        long before = 0;
        for (var i = 0; i < 1_000_000; i++)
        {
            // Measuring starts after 10,000 frames, so that buffers and other one-time allocations
            // aren't counted as a leak.
            if (i == 10_000)
                before = GC.GetTotalMemory(true);

            var frame = frames[i & 3];
            frame.CopyTo(damaged, 0);
            // Flips a single bit somewhere within the frame.
            damaged[random.Next(frame.Length)] ^= (byte)(1 << random.Next(8));
            m_socket.Arrive(damaged.AsSpan(0, frame.Length));
            m_client.Update();
            // The test's own lists would otherwise grow and be measured too.
            m_closed.Clear();
            m_commands.Clear();
            // Damage may have closed the connection, so the next frame gets a new one.
            Connect();
        }

        Assert.True(GC.GetTotalMemory(true) - before < 1_000_000, "less than a byte a frame");
    }

    private void Connect()
    {
        m_client.Connect("server", 1);
        m_socket.Raise(ClientSocketEventType.EventConnected);
    }

    private byte[] Frame(int command, int size, bool isSimple)
    {
        // The fields written first take 2 + 2 + 4 = 8 bytes, so size must be at least 8; reserve
        // fills up the rest, 2 bytes for a size of 10.
        var package = new PbWriteBuf(size);
        package.writeUInt16(12868);
        package.writeUInt16((ushort)command);
        package.writeUInt32((uint)size);
        package.reserve(size - package.getUsedSize());
        // The 32 extra bytes leave room for what Wrap adds. Its result is the length of the frame,
        // to which the array is cut.
        var frame = new byte[size + 32];
        return frame[..m_server.Wrap(package, frame, isSimple)];
    }

    private sealed class ScriptedSocket : IClientSocket
    {
        private readonly RingBuffer m_arrived = new(102400, false);
        private Action<ClientSocketEventType>? m_handler;

        public bool IsConnected => true;

        public string LastErrDesc => "";

        public void Arrive(ReadOnlySpan<byte> bytes) => m_arrived.PushData(bytes.ToArray(), 0, bytes.Length);

        public void Raise(ClientSocketEventType eventType) => m_handler!(eventType);

        public void RegEventHandle(Action<ClientSocketEventType> handler) => m_handler = handler;

        /// <summary>
        /// Reports success but raises no event; the test does that with Raise, which needs a
        /// handler to be registered first.
        /// </summary>
        public bool Connect(string server, int port, int iTimeout, int retryNum) => true;

        public void Close() => m_arrived.Clear();

        public bool Send(byte[] data, int offset, int len) => true;

        public int Recv(byte[] buf, int iOffset, int maxSize) => m_arrived.FetchData(buf, iOffset, maxSize);

        public void Update()
        {
        }

        public void LateUpdate()
        {
        }
    }
}
