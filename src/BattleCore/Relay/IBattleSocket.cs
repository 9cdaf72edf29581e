using System.Net;

namespace BattleCore;

/// <summary>One received datagram. The bytes are the socket's own and hold only during the call.</summary>
public delegate void OnHandleRead(byte[] data, int dataLen, IPEndPoint endPoint);

/// <summary>Called once the socket is open; its answer is that of the opening.</summary>
public delegate bool BattleSocketOnConnect();

public delegate IBattleSocket BattleSocketCreateFunc();

/// <summary>The way to the relay: datagrams, polled on the main thread.</summary>
public interface IBattleSocket
{
    /// <param name="localPort">0 lets the system choose.</param>
    bool Create(string serverIp, int localPort, int remotePort, BattleSocketOnConnect onConnected);

    void SetHandleRead(OnHandleRead? handleRead);

    void Close();

    /// <summary>Delivers every datagram that has arrived.</summary>
    void Update();

    bool SendTo(byte[] data, int offset, int len);
}
