using ProtoBase;

namespace Q9Game;

/// <summary>A connection to the game server that carries whole packages. One handler listens to each kind of event.</summary>
public interface IGameClient
{
    /// <returns>True when the attempt has begun; how it ends is an event.</returns>
    bool Connect(string host, int port);

    void Close();

    /// <summary>The key of packages with the light cipher.</summary>
    void SetSimpleEncKey(uint key);

    /// <summary>The key of packages with the strong cipher.</summary>
    void SetEncryptKey(string key);

    /// <param name="buff">Holds one packed package.</param>
    /// <param name="simpleEnc">Takes the light cipher.</param>
    bool SendCsMsg(PbWriteBuf buff, bool simpleEnc);

    void RegEventConnected(Action handler);

    /// <param name="handler">Takes a <see cref="GameClientDisconnReason"/> and a text.</param>
    void RegEventConnectFail(Action<int, string> handler);

    /// <inheritdoc cref="RegEventConnectFail"/>
    void RegEventClosed(Action<int, string> handler);

    /// <param name="handler">Takes a buffer that stands at the first byte of one package. It is used again after the call.</param>
    void RegEventRecvData(Action<PbReadBuf> handler);
}

public enum GameClientDisconnReason
{
    ReasonUnknown = 0,
    ReasonSocketErr = 1,
    ReasonSvrClose = 2,
    ReasonInvalidPkg = 3,
    ReasonOther = 4,
}
