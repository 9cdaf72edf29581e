using System.Diagnostics.CodeAnalysis;
using System.Net;
using System.Net.Sockets;

namespace BattleCore;

/// <summary>Finds the address of a server.</summary>
public static class NetUtil
{
    public static bool IsHaveIpV6Address(IPAddress[] IPs, [NotNullWhen(true)] out IPAddress[]? outIPs)
    {
        var found = Array.FindAll(IPs, ip => ip.AddressFamily == AddressFamily.InterNetworkV6);
        outIPs = found.Length > 0 ? found : null;
        return outIPs is not null;
    }

    /// <summary>
    /// Resolves a host name. Returns its first IPv6 address if it has one, otherwise its first address; null when the name can't
    /// be resolved.
    /// </summary>
    public static async Task<IPEndPoint?> GetEndPointAsync(string server, int port)
    {
        if (port is < IPEndPoint.MinPort or > IPEndPoint.MaxPort)
            return null;

        IPAddress[] addresses;
        try
        {
            addresses = await Dns.GetHostAddressesAsync(server).ConfigureAwait(false);
        }
        catch (Exception e) when (e is SocketException or ArgumentException)
        {
            return null;
        }

        if (Socket.OSSupportsIPv6 && IsHaveIpV6Address(addresses, out var newer))
            addresses = newer;

        return addresses.Length > 0 ? new IPEndPoint(addresses[0], port) : null;
    }
}
