using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using Engine;
using ZorGame;

namespace ZorGameLib.Tests.Sockets;

public sealed class ClientTcpSocketTests : IDisposable
{
    private readonly TcpListener m_listener = new(IPAddress.Loopback, 0);
    private readonly ClientTcpSocket m_socket = new();
    private readonly List<ClientSocketEventType> m_events = [];

    public ClientTcpSocketTests()
    {
        m_listener.Start();
        m_socket.RegEventHandle(m_events.Add);
    }

    private int Port => ((IPEndPoint)m_listener.LocalEndpoint).Port;

    public void Dispose()
    {
        m_socket.Close();
        m_listener.Dispose();
        EngineLoop.Reset();
    }

    [Fact]
    public void Data_is_sent_and_received_until_the_server_closes_the_connection()
    {
        using var server = Connect("localhost");
        Assert.False(m_socket.Send(new byte[512000], 0, 512000));
        Assert.True(m_socket.Send([1, 2, 3, 4], 1, 3));
        m_socket.LateUpdate();
        var asked = new byte[3];
        server.ReceiveTimeout = 5000;
        server.Receive(asked);
        Assert.Equal([2, 3, 4], asked);

        server.Send([5, 6]);
        var answer = new byte[8];
        var count = 0;
        Until(() => (count = m_socket.Recv(answer, 1, 7)) > 0);
        Assert.Equal([0, 5, 6], answer[..(count + 1)]);

        server.Close();
        Until(() => m_events.Count == 2);
        Assert.Equal([ClientSocketEventType.EventConnected, ClientSocketEventType.EventDisconnected], m_events);
        Assert.False(m_socket.IsConnected);
    }

    [Fact]
    public async Task The_server_waits_while_the_client_reads_nothing()
    {
        const int Total = 3_000_000;
        using var server = Connect("127.0.0.1");
        var sending = Task.Run(() => server.Send(new byte[Total]));
        for (var i = 0; i < 1000; i++)
            m_socket.Update();

        var taken = 0;
        var buffer = new byte[65536];
        Until(() => (taken += m_socket.Recv(buffer, 0, buffer.Length)) == Total);
        Assert.Equal(Total, await sending);
    }

    [Fact]
    public void A_refused_connection_is_reported()
    {
        var port = Port;
        m_listener.Stop();
        m_socket.Connect("127.0.0.1", port, 5, 3);
        Until(() => m_events.Count > 0);
        Assert.Equal([ClientSocketEventType.EventConnectFail], m_events);
        Assert.Contains(nameof(SocketError.ConnectionRefused), m_socket.LastErrDesc);
    }

    [Fact]
    public void A_server_that_does_not_answer_is_tried_three_times()
    {
        double now = 0;
        Clock.RealTimeSource = () => now;
        var silent = new SilentSocket();
        silent.RegEventHandle(m_events.Add);
        silent.Connect("nobody", 1, 5, 3);
        Assert.False(silent.Connect("somebody", 2, 5, 3));

        for (; m_events.Count == 0; now++)
            silent.Update();

        Assert.Equal(18, now - 1);
        // Attempts are made asynchronously, while the simulated clock runs ahead.
        Assert.True(SpinWait.SpinUntil(() => silent.Attempts.Count == 3, Timeouts.Default));
        Assert.Equal([1, 2, 3], silent.Attempts.Order());
        Assert.Equal([ClientSocketEventType.EventConnectFail], m_events);
    }

    private Socket Connect(string host)
    {
        Assert.True(m_socket.Connect(host, Port, 5, 3));
        Until(() => m_socket.IsConnected);
        return m_listener.AcceptSocket();
    }

    private void Until(Func<bool> condition)
    {
        Assert.True(SpinWait.SpinUntil(
        () =>
        {
            m_socket.Update();
            return condition();
        },
        Timeouts.Default));
    }

    private sealed class SilentSocket() : ClientSocket(16)
    {
        public ConcurrentBag<int> Attempts { get; } = [];

        protected override Task<Stream> OpenConnection(string server, int port, int attempt, CancellationToken cancel)
        {
            Attempts.Add(attempt);
            return new TaskCompletionSource<Stream>().Task;
        }
    }
}
