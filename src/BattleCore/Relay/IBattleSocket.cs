using System.Net;

namespace BattleCore;

/// <summary>Handles a received datagram. The buffer belongs to the socket and is valid only during the call.</summary>
public delegate void OnHandleRead(byte[] data, int dataLen, IPEndPoint endPoint);

/// <summary>Called when the socket is open. If it returns false, opening fails.</summary>
public delegate bool BattleSocketOnConnect();

public delegate IBattleSocket BattleSocketCreateFunc();

/// <summary>The connection to the relay: datagrams, polled on the main thread.</summary>
public interface IBattleSocket
{
    /// <param name="localPort">0: chosen by the system.</param>
    bool Create(string serverIp, int localPort, int remotePort, BattleSocketOnConnect onConnected);

    void SetHandleRead(OnHandleRead? handleRead);

    void Close();

    /// <summary>Calls the handler for each datagram that has arrived.</summary>
    void Update();

    bool SendTo(byte[] data, int offset, int len);
}
