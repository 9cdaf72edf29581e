using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Creates and updates connections: receives before the game logic is updated, and sends after it in the same frame.</summary>
[RunOrder(-1)]
public sealed class GameClientFactoryImp : BBehaviourSingleton<GameClientFactoryImp>, IGameClientFactory
{
    private readonly List<NetClient> m_listClient = [];

    public IReadOnlyList<NetClient> Clients => m_listClient;

    public IGameClient CreateTcpClient(NetClientConfig config)
    {
        var client = new NetClient(BaseConfigInfo.IsH5 ? new ClientWebSocket() : new ClientTcpSocket(), config);
        m_listClient.Add(client);
        return client;
    }

    protected override void Update() => m_listClient.ForEach(static client => client.Update());

    protected override void LateUpdate() => m_listClient.ForEach(static client => client.LateUpdate());
}
