namespace Q9Game;

/// <summary>Creates connections to the game server and updates them every frame.</summary>
public interface IGameClientFactory
{
    IGameClient CreateTcpClient(NetClientConfig config);
}
