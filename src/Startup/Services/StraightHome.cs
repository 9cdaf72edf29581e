using System.Net;

namespace Q9Game;

/// <summary>The system's proxy for the web, and none for this machine: the game's own server can't be reached through one.</summary>
public sealed class StraightHome(IWebProxy system) : IWebProxy
{
    public ICredentials? Credentials
    {
        get => system.Credentials;
        set => system.Credentials = value;
    }

    public Uri? GetProxy(Uri destination) => IsBypassed(destination) ? null : system.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || system.IsBypassed(host);
}
