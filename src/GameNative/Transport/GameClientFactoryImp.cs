using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Takes in what has come before the game's logic runs, and sends what the logic has asked for in the same frame.</summary>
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
