namespace Q9Game;

/// <summary>Replaces the UDP socket in web builds, which don't support UDP: opening, sending and closing throw exceptions.</summary>
public sealed class WXUdpSocket
{
    private const string c_refusal = "not support";

    public void Init()
    {
    }

    public void SetCallBack(Action<byte[]>? onMessage, Action<string>? onError, Action? onClose)
    {
    }

    public void Create(string server, int localPort, int remotePort) => throw new NotSupportedException(c_refusal);

    public void Send(byte[] dataPtr, int offset, int dataLength) => throw new NotSupportedException(c_refusal);

    public void Close() => throw new NotSupportedException(c_refusal);
}
