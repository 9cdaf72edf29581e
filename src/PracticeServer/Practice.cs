using System.Text.Json;

namespace PracticeServer;

/// <summary>All servers that a game needs, on this machine and for this machine only.</summary>
public sealed class Practice : IDisposable
{
    private readonly WebServer m_web;

    /// <param name="save">Keeps the accounts and their heroes; it ends with the servers.</param>
    /// <param name="webPort">0 takes a free one, here and for the game.</param>
    /// <param name="isApart">The games run in processes of their own, and must be able to fetch the configuration.</param>
    public Practice(SaveFile save, int webPort = 0, int gamePort = 0, bool isApart = false)
    {
        try
        {
            Game = new GameServer(save, gamePort);
            m_web = new WebServer(Game, webPort, isApart);
            Game.WebAddress = m_web.Address;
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

    /// <summary>The platform configuration that leads a game here.</summary>
    public string PlatformInfo(string platform) => JsonSerializer.Serialize(m_web.Platform(platform));

    public void Dispose()
    {
        m_web.Dispose();
        Game.Dispose();
        Game.Save.Dispose();
    }
}
