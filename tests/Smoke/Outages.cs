using Engine;
using PracticeServer;
using Q9Game;

namespace Smoke;

/// <summary>Ends the server once at each stop, and starts it anew with what it had kept.</summary>
internal sealed class Outages : IDisposable
{
    private readonly HashSet<Stop> m_struck = [];
    private readonly string m_save = Path.Combine(App.SaveFolder, "practice", "save.json");
    private Practice? m_server;
    private (int Web, int Game) m_ports;

    /// <returns>False where it has struck already, and where there is no server yet.</returns>
    public bool Strike(Stop stop)
    {
        if (stop.Goal == "launcher" || !m_struck.Add(stop)) return false;
        m_server ??= LocalPracticeServer.Running!;
        m_ports = (new Uri(m_server.Address).Port, m_server.Game.Port);
        m_server.Dispose();
        return true;
    }

    public void End() => m_server = new Practice(m_save, m_ports.Web, m_ports.Game);

    public void Dispose() => m_server?.Dispose();
}
