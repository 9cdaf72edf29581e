/*
 * Runs UdpSocket and the practice relay through the operating system's sockets on the loopback
 * interface. Connecting and reading make progress only while Update is called, so the tests poll
 * it inside SpinUntil until the expected state is reached or the timeout ends the wait. The relay
 * test mixes two clocks: the relay runs by itself, while the clients follow the clock of
 * TestDriver.
 */
using System.Net;
using System.Net.Sockets;
using PracticeServer;

namespace BattleCore.Tests;

/// <summary>Tests real sockets on the local machine.</summary>
public class UdpSocketTests
{
    [Theory]
    [InlineData("127.0.0.1")]
    [InlineData("::1")]
    [InlineData("localhost")]
    public async Task Only_the_servers_datagrams_are_received(string host)
    {
        if (host == "::1" && !Socket.OSSupportsIPv6)
            return;

        // "localhost" can resolve to IPv4 or IPv6, so both test sockets bind to the resolved
        // address. Port 0 lets the system choose free ports.
        var address = (await NetUtil.GetEndPointAsync(host, 1))!.Address;
        using var server = new UdpClient(new IPEndPoint(address, 0));
        using var stranger = new UdpClient(new IPEndPoint(address, 0));
        var got = new List<int>();
        var socket = new UdpSocket();
        // The buffer may be longer than the datagram, so length marks its end. An empty datagram
        // would read index -1 and throw, so the handler must not be called for one.
        socket.SetHandleRead((data, length, _) => got.Add(data[length - 1]));
        Assert.True(socket.Create(host, 0, ((IPEndPoint)server.Client.LocalEndPoint!).Port, () => socket.SendTo([1, 2, 3], 1, 2)));

        Assert.True(SpinWait.SpinUntil(() => Update(socket) && server.Available > 0, Timeouts.Default));
        IPEndPoint? client = null;
        // Also fills in the address of the socket under test, to which both senders reply.
        Assert.Equal([2, 3], server.Receive(ref client));
        // The foreign datagram and the empty one go first, so either would disturb the result
        // before 7 and 8 arrive.
        stranger.Send([9], client);
        server.Send([], client);
        server.Send([7], client);
        server.Send([8], client);
        Assert.True(SpinWait.SpinUntil(() => Update(socket) && got.Count >= 2, Timeouts.Default));
        Assert.Equal([7, 8], got);
        socket.Close();
        Assert.False(socket.SendTo([1], 0, 1));
    }

    /// <summary>
    /// One port lies above 65535, the other below 0. Create must return false for both instead of
    /// throwing.
    /// </summary>
    [Theory]
    [InlineData("127.0.0.1", 70000)]
    [InlineData("", -1)]
    public void An_invalid_address_is_refused(string host, int port) => Assert.False(new UdpSocket().Create(host, 0, port, () => true));

    [Fact]
    public void The_practice_relay_sends_frames_once_everybody_is_ready()
    {
        // Resets the clock: after many battles such small steps would be rounded away.
        TestDriver.Instance.Time = 100;
        using var relay = new RelayServer();
        var seats = relay.OpenRoom([1, 2]);
        var clients = new List<(BattleClient Client, RelayFrameDataSet Frames)>();
        foreach (var (roleId, seat) in seats)
        {
            var client = new BattleClient();
            var frames = new RelayFrameDataSet();
            client.RegEventHandle((_, _) => client.SendReadyBattleData(0));
            Assert.True(client.Connect(0, frames, RelayServer.Host, relay.Port, seat.RoomID, seat.RoomSeq, roleId, 2));
            clients.Add((client, frames));
        }

        Assert.True(SpinWait.SpinUntil(() =>
        {
            // Around 100, floats lie about 0.000008 apart, so this step counts. From 2048 on they
            // lie 0.00024 apart and it would be lost.
            TestDriver.Instance.Time += 0.0001f;
            clients.ForEach(each => each.Client.Update());
            return clients.TrueForAll(each => each.Frames.RecvedRunFrameId >= 3);
        }, Timeouts.Default));
        clients.ForEach(each => each.Client.Close(false));
    }

    /// <summary>
    /// Returns true so that a polling condition can update the socket before it checks the result.
    /// </summary>
    private static bool Update(UdpSocket socket)
    {
        socket.Update();
        return true;
    }
}
