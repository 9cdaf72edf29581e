using System.Net.Sockets;
using System.Threading.Channels;

namespace PracticeServer;

/// <summary>Send queue of a connection: sends frames in order, and simulates the faults that are set for testing.</summary>
public sealed class Outbox(Socket socket, SimulatedFaults trouble)
{
    /// <summary>Maximum number of queued frames. A client that stops reading is disconnected when it is reached.</summary>
    private const int c_mostWaiting = 10_000;

    private readonly Channel<(byte[] Frame, bool IsReply)> m_frames = Channel.CreateUnbounded<(byte[], bool)>();

    public void Add(byte[] frame, bool isReply)
    {
        if (m_frames.Reader.Count < c_mostWaiting) m_frames.Writer.TryWrite((frame, isReply));
        else socket.Close();
    }

    public void Close() => m_frames.Writer.TryComplete();

    /// <summary>Sends the queued frames until the queue is closed and empty, or the connection is lost.</summary>
    public async Task Run()
    {
        await foreach (var (frame, isReply) in m_frames.Reader.ReadAllAsync())
        {
            if (isReply && trouble.Silence) continue;
            if (isReply && trouble.Drop > 0)
            {
                trouble.Drop--;
                socket.Close();
                return;
            }

            if (isReply && trouble.Delay > 0) await Task.Delay(TimeSpan.FromSeconds(trouble.Delay));
            await Send(frame);
            if (isReply && trouble.Repeat) await Send(frame);
        }

        // Data that was sent still arrives; the client then closes its side.
        if (socket.Connected) socket.Shutdown(SocketShutdown.Send);
    }

    private async Task Send(byte[] frame)
    {
        var step = trouble.Split > 0 ? trouble.Split : frame.Length;
        for (var start = 0; start < frame.Length; start += step)
        {
            await socket.SendAsync(frame.AsMemory(start, Math.Min(step, frame.Length - start)));
        }
    }
}
