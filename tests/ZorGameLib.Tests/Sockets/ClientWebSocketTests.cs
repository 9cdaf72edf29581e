using System.Net.WebSockets;
using ZorGame;
using ClientWebSocket = ZorGame.ClientWebSocket;

namespace ZorGameLib.Tests.Sockets;

public class ClientWebSocketTests
{
    [Fact]
    public async Task A_web_socket_carries_a_byte_stream_until_the_server_disconnects()
    {
        using var server = LocalWeb.Listen(out var port);
        var socket = new ClientWebSocket();
        var events = new List<ClientSocketEventType>();
        socket.RegEventHandle(events.Add);
        Assert.True(socket.Connect("ws://127.0.0.1", port, 5, 3));
        var peer = (await (await server.GetContextAsync()).AcceptWebSocketAsync(null)).WebSocket;
        Until(() => socket.IsConnected);

        // Separate messages arrive separately, even if sent in the same frame.
        Assert.True(socket.Send([1, 2, 3], 0, 3) && socket.Send([4, 5], 0, 2));
        socket.LateUpdate();
        var asked = new byte[8];
        Assert.Equal(3, (await peer.ReceiveAsync(asked, default)).Count);
        var second = peer.ReceiveAsync(asked, default);
        Until(() => second.IsCompleted);
        Assert.Equal(2, (await second).Count);

        await peer.SendAsync(new byte[] { 4, 5 }, WebSocketMessageType.Binary, true, default);
        await peer.SendAsync(new byte[] { 6 }, WebSocketMessageType.Binary, true, default);
        var answer = new byte[8];
        var count = 0;
        Until(() => (count += socket.Recv(answer, count, 8 - count)) == 3);
        Assert.Equal([4, 5, 6], answer[..3]);

        await peer.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, default);
        Until(() => !socket.IsConnected);
        Assert.Equal([ClientSocketEventType.EventConnected, ClientSocketEventType.EventDisconnected], events);

        void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
            () =>
            {
                socket.Update();
                return condition();
            },
            Timeouts.Default));
    }
}
