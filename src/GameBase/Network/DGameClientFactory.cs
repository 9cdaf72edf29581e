namespace Q9Game;

/// <inheritdoc cref="IGameClientFactory"/>
public sealed class DGameClientFactory : BaseClsTemplate<IGameClientFactory>
{
    /// <returns>Null if the build has no network.</returns>
    public static IGameClient? CreateTcpClient(NetClientConfig config) => m_imp?.CreateTcpClient(config);
}
