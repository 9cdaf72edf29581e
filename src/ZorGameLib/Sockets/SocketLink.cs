using Engine;

namespace ZorGame;

/// <summary>
/// One connection attempt and the resulting connection. It has its own buffers, so that pending operations of an abandoned connection
/// have no effect. Errors are thrown by the next call.
/// </summary>
internal sealed class SocketLink : IDisposable
{
    private readonly CancellationTokenSource m_cancel = new();
    private readonly Task<Stream> m_opening;
    private readonly byte[] m_sockSendBuffer, m_sockRecvBuffer;
    private Stream? m_stream;
    private ValueTask m_sending;
    private ValueTask<int> m_recving;

    /// <summary>Number of received bytes that aren't copied to the receive buffer yet.</summary>
    private int m_sockRecvLen;

    public SocketLink(Func<CancellationToken, Task<Stream>> open, int chunkSize)
    {
        m_sockSendBuffer = new byte[chunkSize];
        m_sockRecvBuffer = new byte[chunkSize];
        m_opening = Task.Run(() => open(m_cancel.Token)).TrackAsBackgroundWork();
    }

    /// <summary>Whether the connection is open. The first call that finds it open also starts to receive.</summary>
    public bool IsOpen()
    {
        if (m_stream is not null)
            return true;

        if (!m_opening.IsCompleted)
            return false;

        m_stream = m_opening.GetAwaiter().GetResult();
        StartReceiving();
        return true;
    }

    /// <summary>Sends buffered bytes when the previous ones have been sent.</summary>
    /// <param name="messages">Lengths of separate messages; empty if the bytes can be sent together.</param>
    public void Send(RingBuffer from, Queue<int> messages)
    {
        while (m_sending.IsCompleted)
        {
            m_sending.GetAwaiter().GetResult();
            m_sending = default;
            var count = from.FetchData(m_sockSendBuffer, 0, messages.TryDequeue(out var length) ? length : m_sockSendBuffer.Length);
            if (count == 0)
                return;

            m_sending = m_stream!.WriteAsync(m_sockSendBuffer.AsMemory(0, count));
        }
    }

    /// <summary>Copies received bytes to the buffer. Receives no more while it is full, so that the server has to wait.</summary>
    public void Receive(RingBuffer to)
    {
        if (m_sockRecvLen == 0)
        {
            if (!m_recving.IsCompleted)
                return;

            m_sockRecvLen = m_recving.GetAwaiter().GetResult();
            if (m_sockRecvLen == 0)
                throw new EndOfStreamException("close by peer");
        }

        if (!to.EnsureCapacity(m_sockRecvLen))
            return;

        to.PushData(m_sockRecvBuffer, 0, m_sockRecvLen);
        m_sockRecvLen = 0;
        StartReceiving();
    }

    public void Dispose() => _ = Close();

    private void StartReceiving() => m_recving = m_stream!.ReadAsync(m_sockRecvBuffer);

    /// <summary>Closes the connection, even while it is being opened.</summary>
    private async Task Close()
    {
        m_cancel.Cancel();
        try
        {
            await (await m_opening).DisposeAsync();
        }
        catch (Exception)
        {
            // The connection was never opened.
        }
    }
}
