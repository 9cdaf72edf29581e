using Engine;
using PracticeServer;
using Q9Game;

namespace Smoke;

/// <summary>Stops the server once on each screen, and restarts it from its save file.</summary>
internal sealed class Outages : IDisposable
{
    private readonly HashSet<StartupScreen> m_done = [];
    private readonly string m_save = Path.Combine(App.SaveFolder, "practice", "save.json");
    private Practice? m_server;
    private (int Web, int Game) m_ports;

    /// <returns>False if it was already stopped on this screen, or isn't running yet.</returns>
    public bool TryStopServer(StartupScreen screen)
    {
        if (screen.Goal == "launcher" || !m_done.Add(screen))
            return false;

        m_server ??= LocalPracticeServer.Running!;
        m_ports = (new Uri(m_server.Address).Port, m_server.Game.Port);
        m_server.Dispose();
        return true;
    }

    public void RestartServer() => m_server = new Practice(new SaveFile(m_save), m_ports.Web, m_ports.Game, isApart: true);

    public void Dispose() => m_server?.Dispose();
}
