using System.Text.Json;

namespace PracticeServer;

/// <summary>The practice server as a whole: game server, web server and relay. It only listens on this machine.</summary>
public sealed class Practice : IDisposable
{
    private readonly WebServer m_web;

    /// <param name="save">The save file, which is closed with the server.</param>
    /// <param name="webPort">0 for a free port. The same holds for gamePort.</param>
    /// <param name="isApart">Whether clients run in processes of their own, and fetch the configuration over the web.</param>
    /// <param name="clock">The source of the server's time; null for the machine's clock.</param>
    public Practice(SaveFile save, int webPort = 0, int gamePort = 0, bool isApart = false, TimeProvider? clock = null)
    {
        try
        {
            Game = new GameServer(save, gamePort, clock);
            m_web = new WebServer(Game, webPort, isApart);
            Game.WebAddress = m_web.PublicAddress;
        }
        catch
        {
            // Release the port and the file for the next attempt.
            Game?.Dispose();
            save.Dispose();
            throw;
        }
    }

    public Practice(string saveFile, int webPort = 0, int gamePort = 0) : this(new SaveFile(saveFile), webPort, gamePort)
    {
    }

    public GameServer Game { get; }

    public string Address => m_web.Address;

    /// <summary>The client configuration with the addresses of this server, as JSON.</summary>
    public string PlatformInfo(string platform) => JsonSerializer.Serialize(m_web.Platform(platform));

    public void Dispose()
    {
        m_web.Dispose();
        Game.Dispose();
        Game.Save.Dispose();
    }
}
