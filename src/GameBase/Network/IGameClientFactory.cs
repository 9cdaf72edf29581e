namespace Q9Game;

/// <summary>Makes the connections to the game server, and drives them as long as the game runs.</summary>
public interface IGameClientFactory
{
    IGameClient CreateTcpClient(NetClientConfig config);
}
