using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using BattleCore;

namespace PracticeServer;

/// <summary>UDP relay for team battles: one socket and one thread for all rooms.</summary>
public sealed class RelayServer : IDisposable
{
    /// <summary>Not "localhost", which can resolve to an IPv6 address, where nobody listens.</summary>
    public const string Host = "127.0.0.1";

    private const int c_pollMicroseconds = 2000;
    private const int c_idlePollMicroseconds = 200_000;

    /// <summary>Size of the receive buffer in bytes. The clients' datagrams are smaller.</summary>
    private const int c_maxDatagram = 2048;

    private readonly Socket m_socket = new(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
    private readonly Dictionary<uint, RelayRoom> m_rooms = [];
    private readonly Thread m_thread;
    private readonly SimulatedFaults? m_faults;
    private readonly Random m_lossDice = new(1);
    private readonly Action<Exception> m_report;
    private uint m_lastRoomId;
    private volatile bool m_stopped;

    /// <param name="report">Receives the exceptions of rooms.</param>
    public RelayServer(SimulatedFaults? faults = null, Action<Exception>? report = null)
    {
        m_faults = faults;
        m_report = report ?? Console.Error.WriteLine;
        m_socket.Bind(new IPEndPoint(IPAddress.Parse(Host), 0));
        Port = ((IPEndPoint)m_socket.LocalEndPoint!).Port;
        m_thread = new Thread(Run) { IsBackground = true, Name = "relay" };
        m_thread.Start();
    }

    public int Port { get; }

    /// <summary>Frames after which a battle ends: those of an hour.</summary>
    public uint MostFrames { get; set; } = 3600 * OpenBattle.Fps;

    /// <summary>Seconds of silence after which a player must have gone home.</summary>
    public double LongestAbsence { get; set; } = 30;

    /// <summary>Opens a room for these players.</summary>
    /// <param name="filters">Filters of the players' commands, by role id.</param>
    /// <returns>The data with which each player joins, by role id. It holds a secret number and must be sent to that player only.</returns>
    public Dictionary<ulong, CSRelayRoomInfo> OpenRoom(
        IReadOnlyList<ulong> roleIds, bool slowMode = false, bool allowGm = false, IReadOnlyDictionary<ulong, CommandFilter>? filters = null)
    {
        lock (m_rooms)
        {
            var id = ++m_lastRoomId;
            (ulong RoleId, uint Seq)[] seats = [.. roleIds.Select(roleId => (roleId, (uint)RandomNumberGenerator.GetInt32(int.MaxValue)))];
            m_rooms.Add(id, new RelayRoom(id, seats, Send, slowMode, allowGm, filters, MostFrames));
            return seats.ToDictionary(seat => seat.RoleId, seat => new CSRelayRoomInfo { RoomID = id, RoomSeq = seat.Seq });
        }
    }

    public void ReportGone(uint roomId, ulong roleId)
    {
        lock (m_rooms)
            m_rooms.GetValueOrDefault(roomId)?.ReportGone(roleId);
    }

    /// <inheritdoc cref="RelayRoom.Readmit"/>
    public void Readmit(uint roomId, ulong roleId)
    {
        lock (m_rooms)
            m_rooms.GetValueOrDefault(roomId)?.Readmit(roleId);
    }

    /// <inheritdoc cref="RelayRoom.AddRevives"/>
    public void AddRevives(uint roomId, ulong roleId, int count)
    {
        lock (m_rooms)
            m_rooms.GetValueOrDefault(roomId)?.AddRevives(roleId, count);
    }

    /// <inheritdoc cref="RelayRoom.TakeRevive"/>
    public bool TakeRevive(uint roomId, ulong roleId)
    {
        lock (m_rooms)
            return m_rooms.GetValueOrDefault(roomId)?.TakeRevive(roleId) ?? false;
    }

    /// <inheritdoc cref="RelayRoom.IsResponding"/>
    public bool IsResponding(uint roomId, ulong roleId)
    {
        lock (m_rooms)
            return m_rooms.GetValueOrDefault(roomId)?.IsResponding(roleId) ?? false;
    }

    /// <summary>Whether a player has been silent for longer than <see cref="LongestAbsence"/>.</summary>
    public bool HasLost(uint roomId, ulong roleId)
    {
        lock (m_rooms)
            return m_rooms.GetValueOrDefault(roomId)?.SilenceOf(roleId) > LongestAbsence;
    }

    /// <returns>All frames so far, in serialized form; null if the room is closed.</returns>
    public byte[][]? GetFrames(uint roomId)
    {
        lock (m_rooms)
            return m_rooms.GetValueOrDefault(roomId)?.GetFrames();
    }

    public bool IsOpen(uint roomId)
    {
        lock (m_rooms)
            return m_rooms.GetValueOrDefault(roomId) is { IsOver: false };
    }

    public void CloseRoom(uint roomId)
    {
        lock (m_rooms)
            m_rooms.Remove(roomId);
    }

    public void Dispose()
    {
        m_stopped = true;
        m_thread.Join();
        m_socket.Dispose();
    }

    private void Run()
    {
        var buffer = new byte[c_maxDatagram];
        var clock = Stopwatch.StartNew();
        while (!m_stopped)
        {
            var arrived = m_socket.Poll(m_rooms.Count > 0 ? c_pollMicroseconds : c_idlePollMicroseconds, SelectMode.SelectRead);
            lock (m_rooms)
            {
                if (arrived)
                    Receive(buffer);

                ForEachRoom(room => room.Update(clock.Elapsed.TotalSeconds));
            }
        }
    }

    /// <summary>Runs the action for each room. A room that throws is closed, and the others go on.</summary>
    private void ForEachRoom(Action<RelayRoom> action)
    {
        foreach ((var id, var room) in m_rooms)
        {
            try
            {
                action(room);
            }
            catch (Exception e)
            {
                // A dictionary allows removing entries during its enumeration.
                m_rooms.Remove(id);
                m_report(e);
            }
        }
    }

    private bool IsLost() => m_lossDice.NextDouble() < m_faults?.RelayLoss;

    private void Receive(byte[] buffer)
    {
        try
        {
            EndPoint sender = new IPEndPoint(IPAddress.Any, 0);
            var length = m_socket.ReceiveFrom(buffer, ref sender);
            if (IsLost())
                return;

            // Rooms recognize their datagrams by the room id.
            ForEachRoom(room => room.Receive(buffer, length, (IPEndPoint)sender));
        }
        catch (SocketException)
        {
            // A client has closed its socket. The others play on.
        }
    }

    private void Send(ArraySegment<byte> data, IPEndPoint to)
    {
        try
        {
            if (!IsLost())
                m_socket.SendTo(data, to);
        }
        catch (SocketException)
        {
            // Lost data is sent again with the next frame.
        }
    }
}
