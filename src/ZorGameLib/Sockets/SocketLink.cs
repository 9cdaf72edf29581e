using Engine;

namespace ZorGame;

/// <summary>
/// One attempt to connect and the connection that comes of it. It has buffers of its own, so what the system still does for
/// a link that was given up reaches nobody. What went wrong is thrown by the call that finds it out.
/// </summary>
internal sealed class SocketLink : IDisposable
{
    private readonly CancellationTokenSource m_cancel = new();
    private readonly Task<Stream> m_opening;
    private readonly byte[] m_sockSendBuffer, m_sockRecvBuffer;
    private Stream? m_stream;
    private ValueTask m_sending;
    private ValueTask<int> m_recving;

    /// <summary>Bytes that have come and found no room yet.</summary>
    private int m_sockRecvLen;

    public SocketLink(Func<CancellationToken, Task<Stream>> open, int chunkSize)
    {
        m_sockSendBuffer = new byte[chunkSize];
        m_sockRecvBuffer = new byte[chunkSize];
        m_opening = Task.Run(() => open(m_cancel.Token)).TrackAsBackgroundWork();
    }

    public bool IsOpen()
    {
        if (m_stream is not null) return true;
        if (!m_opening.IsCompleted) return false;
        m_stream = m_opening.GetAwaiter().GetResult();
        StartReceiving();
        return true;
    }

    /// <summary>Sends what waits, once the last bytes have left.</summary>
    /// <param name="messages">The lengths of those that leave one by one; empty where all may leave together.</param>
    public void Send(RingBuffer from, Queue<int> messages)
    {
        while (m_sending.IsCompleted)
        {
            m_sending.GetAwaiter().GetResult();
            m_sending = default;
            var count = from.FetchData(m_sockSendBuffer, 0, messages.TryDequeue(out var length) ? length : m_sockSendBuffer.Length);
            if (count == 0) return;
            m_sending = m_stream!.WriteAsync(m_sockSendBuffer.AsMemory(0, count));
        }
    }

    /// <summary>Takes over what has come. While there is no room nothing more is asked for, which holds the server back.</summary>
    public void Receive(RingBuffer to)
    {
        if (m_sockRecvLen == 0)
        {
            if (!m_recving.IsCompleted) return;
            m_sockRecvLen = m_recving.GetAwaiter().GetResult();
            if (m_sockRecvLen == 0) throw new EndOfStreamException("close by peer");
        }

        if (!to.EnsureCapacity(m_sockRecvLen)) return;
        to.PushData(m_sockRecvBuffer, 0, m_sockRecvLen);
        m_sockRecvLen = 0;
        StartReceiving();
    }

    public void Dispose() => _ = Close();

    private void StartReceiving() => m_recving = m_stream!.ReadAsync(m_sockRecvBuffer);

    /// <summary>Also closes a connection that is still being opened.</summary>
    private async Task Close()
    {
        m_cancel.Cancel();
        try
        {
            await (await m_opening).DisposeAsync();
        }
        catch (Exception)
        {
            // There never was a connection.
        }
    }
}
