/*
 * Opens a WebSocket and hands it to the base class as a binary stream.
 */
using System.Net.WebSockets;

namespace ZorGame;

/// <summary>A WebSocket connection, for web builds. The server's name is a URL.</summary>
public sealed class ClientWebSocket() : ClientSocket(2 * 1024 * 1024)
{
    private const int c_securePort = 443;

    /// <summary>
    /// Each Send becomes one write, and so one WebSocket message.
    /// </summary>
    protected override bool KeepsMessages => true;

    protected override async Task<Stream> OpenConnection(string server, int port, int attempt, CancellationToken cancel)
    {
        // A wss URL with port 443 is used unchanged, so it may contain a path; otherwise the port
        // is appended.
        var isWhole = server.StartsWith("wss:", StringComparison.Ordinal) && port == c_securePort;
        var socket = new System.Net.WebSockets.ClientWebSocket();
        try
        {
            await socket.ConnectAsync(new Uri(isWhole ? server : $"{server}:{port}"), cancel);
            return WebSocketStream.Create(socket, WebSocketMessageType.Binary, ownsWebSocket: true);
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }
}
