/*
 * Carries datagrams between clients and a relay in memory, on the clock of TestDriver. Both
 * directions go through Send, which decides how many copies travel and when each arrives; Update
 * then hands over what is due. A datagram for a client next waits in the queue of its ClientEnd
 * until that socket's own Update passes it to the read handler. A test therefore has to set
 * ToRelay, advance the clock and update both the network and the clients.
 */
using System.Net;

namespace BattleCore.Tests;

/// <summary>A bad network between clients and a relay. It loses, repeats and delays datagrams; the same seed gives the same faults.</summary>
public sealed class SimulatedNetwork(int seed, double loss = 0.2, double doubles = 0.1, float minDelay = 0.02f, float maxDelay = 0.12f)
{
    /// <summary>
    /// Both directions draw from this one generator, so the faults repeat only if the datagrams are
    /// also sent in the same order.
    /// </summary>
    private readonly Random m_random = new(seed);
    private readonly List<Datagram> m_inTransit = [];
    private int m_lastPort;

    private sealed record Datagram(float Arrival, byte[] Data, Action<byte[]> Deliver);

    public bool IsDisconnected { get; set; }

    /// <summary>Called with each datagram that arrives at the relay.</summary>
    public Action<byte[], IPEndPoint> ToRelay { get; set; } = (_, _) => { };

    private Dictionary<IPEndPoint, ClientEnd> Clients { get; } = [];

    public IBattleSocket CreateSocket() => new ClientEnd(this, new IPEndPoint(IPAddress.Loopback, ++m_lastPort));

    /// <summary>
    /// The client is looked up on arrival, so a datagram for a socket that has closed meanwhile is
    /// dropped.
    /// </summary>
    public void SendToClient(ArraySegment<byte> data, IPEndPoint to) => Send(data, bytes => Clients.GetValueOrDefault(to)?.Take(bytes));

    /// <summary>Delivers all datagrams that are due.</summary>
    public void Update()
    {
        var now = TestDriver.Instance.Time;
        // Works on a copy of the list, because a delivery can send an answer, which adds to
        // m_inTransit. Such answers wait for a later Update.
        foreach (var datagram in m_inTransit.Where(d => d.Arrival <= now).OrderBy(d => d.Arrival).ToList())
        {
            m_inTransit.Remove(datagram);
            datagram.Deliver(datagram.Data);
        }
    }

    private void Send(ArraySegment<byte> data, Action<byte[]> deliver)
    {
        // With the default rates 20% are lost, 0.8 x 0.1 = 8% arrive twice and 72% once. A
        // disconnection stops only new datagrams; those in transit still arrive.
        var copies = IsDisconnected || m_random.NextDouble() < loss ? 0 : m_random.NextDouble() < doubles ? 2 : 1;
        for (var i = 0; i < copies; i++)
        {
            // Each copy has its own delay, so datagrams can overtake each other.
            var delay = minDelay + m_random.NextSingle() * (maxDelay - minDelay);
            m_inTransit.Add(new Datagram(TestDriver.Instance.Time + delay, data.ToArray(), deliver));
        }
    }

    private sealed class ClientEnd(SimulatedNetwork line, IPEndPoint own) : IBattleSocket
    {
        private readonly Queue<byte[]> m_arrived = new();
        private OnHandleRead? m_handleRead;

        public bool Create(string serverIp, int localPort, int remotePort, BattleSocketOnConnect onConnected)
        {
            // Registered before the callback, which may already send and expect an answer.
            line.Clients[own] = this;
            return onConnected();
        }

        public void SetHandleRead(OnHandleRead? handleRead) => m_handleRead = handleRead;

        public void Close() => line.Clients.Remove(own);

        public void Update()
        {
            while (m_arrived.TryDequeue(out var data))
                m_handleRead?.Invoke(data, data.Length, own);
        }

        public bool SendTo(byte[] data, int offset, int len)
        {
            line.Send(new ArraySegment<byte>(data, offset, len), bytes => line.ToRelay(bytes, own));
            return true;
        }

        public void Take(byte[] data) => m_arrived.Enqueue(data);
    }
}
