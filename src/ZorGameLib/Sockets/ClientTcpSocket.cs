using System.Net;
using System.Net.Sockets;

namespace ZorGame;

/// <summary>A TCP connection. Its buffers are large enough for the largest request: the record of a long battle.</summary>
public sealed class ClientTcpSocket() : ClientSocket(512000)
{
    /// <summary>Tries all addresses of the server: IPv6 first on the first attempt, IPv4 first on later ones.</summary>
    protected override async Task<Stream> OpenConnection(string server, int port, int attempt, CancellationToken cancel)
    {
        var addresses = await Dns.GetHostAddressesAsync(server, cancel);
        var first = attempt == 1 ? AddressFamily.InterNetworkV6 : AddressFamily.InterNetwork;
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync([.. addresses.OrderBy(address => address.AddressFamily != first)], port, cancel);
            return new NetworkStream(socket, ownsSocket: true);
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }
}
