using System.Net.Sockets;
using System.Threading.Channels;

namespace PracticeServer;

/// <summary>Send queue of a connection: sends frames in order, and simulates the faults that are set for testing.</summary>
public sealed class Outbox(Socket socket, SimulatedFaults faults)
{
    /// <summary>Maximum size of the queued frames in bytes. A client that stops reading is disconnected when it is reached.</summary>
    private const int c_mostWaiting = 8 << 20;

    private readonly Channel<(byte[] Frame, bool IsReply)> m_frames = Channel.CreateUnbounded<(byte[], bool)>();

    /// <summary>Size of the queued frames in bytes.</summary>
    private int m_waiting;

    private volatile bool m_isDelaying;

    /// <summary>Whether the queue is held back by a simulated delay.</summary>
    public bool IsDelaying => m_isDelaying;

    public void Add(byte[] frame, bool isReply)
    {
        if (Interlocked.Add(ref m_waiting, frame.Length) > c_mostWaiting)
            socket.Close();
        else
            m_frames.Writer.TryWrite((frame, isReply));
    }

    public void Close() => m_frames.Writer.TryComplete();

    /// <summary>Sends the queued frames until the queue is closed and empty, or the connection is lost.</summary>
    public async Task Run()
    {
        await foreach (var (frame, isReply) in m_frames.Reader.ReadAllAsync())
        {
            Interlocked.Add(ref m_waiting, -frame.Length);
            if (isReply && faults.Silence)
                continue;

            if (isReply && faults.Drop > 0)
            {
                faults.Drop--;
                socket.Close();
                return;
            }

            if (isReply && faults.Delay > 0)
            {
                var delay = faults.WaitForDelay();
                m_isDelaying = true;
                await delay;
                m_isDelaying = false;
            }

            await Send(frame);
            if (isReply && faults.Repeat)
                await Send(frame);
        }

        // Data that was sent still arrives; the client then closes its side.
        if (socket.Connected)
            socket.Shutdown(SocketShutdown.Send);
    }

    private async Task Send(byte[] frame)
    {
        var step = faults.Split > 0 ? faults.Split : frame.Length;
        for (var start = 0; start < frame.Length; start += step)
            await socket.SendAsync(frame.AsMemory(start, Math.Min(step, frame.Length - start)));
    }
}
