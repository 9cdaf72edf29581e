using ProtoBase;

namespace Q9Game;

/// <summary>A connection to the game server that transmits complete packages. Each event has a single handler.</summary>
public interface IGameClient
{
    /// <returns>Whether the attempt was started. Its result is reported by an event.</returns>
    bool Connect(string host, int port);

    void Close();

    /// <summary>Sets the key of the simple encryption.</summary>
    void SetSimpleEncKey(uint key);

    /// <summary>Sets the key of the strong encryption.</summary>
    void SetEncryptKey(string key);

    /// <param name="buff">Contains one packed package.</param>
    /// <param name="simpleEnc">Whether to use the simple encryption.</param>
    bool SendCsMsg(PbWriteBuf buff, bool simpleEnc);

    void RegEventConnected(Action handler);

    /// <param name="handler">Called with a <see cref="GameClientDisconnReason"/> and a text.</param>
    void RegEventConnectFail(Action<int, string> handler);

    /// <inheritdoc cref="RegEventConnectFail"/>
    void RegEventClosed(Action<int, string> handler);

    /// <param name="handler">Called with a buffer positioned at the start of a package. The buffer is reused after the call.</param>
    void RegEventRecvData(Action<PbReadBuf> handler);
}

/// <summary>Why a connection has ended.</summary>
public enum GameClientDisconnReason
{
    ReasonUnknown = 0,
    ReasonSocketErr = 1,
    ReasonSvrClose = 2,
    ReasonInvalidPkg = 3,
    ReasonOther = 4,
}
