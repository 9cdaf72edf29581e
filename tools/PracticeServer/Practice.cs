using System.Text.Json;
using PracticeServer.Connections;
using PracticeServer.Web;
using PracticeServer.World;

namespace PracticeServer;

/// <summary>All servers that a game needs, on this machine and for this machine only.</summary>
public sealed class Practice : IDisposable
{
    private const int c_mostGames = 9;

    private readonly WebServer m_web;

    /// <param name="saveFile">Keeps the accounts and their heroes.</param>
    /// <param name="webPort">0 takes a free one, here and for the game.</param>
    public Practice(string saveFile, int webPort = 0, int gamePort = 0)
    {
        Game = new GameServer(new SaveFile(saveFile), gamePort);
        m_web = new WebServer(Game, webPort);
        Game.WebAddress = m_web.Address;
    }

    /// <summary>With a save file of the folder that no other running game uses.</summary>
    public static Practice InFolder(string folder)
    {
        for (var number = 1; ; number++)
        {
            try
            {
                return new Practice(Path.Combine(folder, number == 1 ? "save.json" : $"save {number}.json"));
            }
            catch (IOException) when (number < c_mostGames)
            {
                // It belongs to a game that runs already.
            }
        }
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
