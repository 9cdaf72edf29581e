namespace PracticeServer;

/// <summary>Connections without a login. At most 64 for each address; one more closes the oldest.</summary>
internal sealed class PendingConnections
{
    private const int c_maxForAddress = 64;

    private readonly Dictionary<string, Queue<Connection>> m_waiting = [];

    public void Add(Connection connection)
    {
        lock (m_waiting)
        {
            if (!m_waiting.TryGetValue(connection.Address, out var queue)) m_waiting.Add(connection.Address, queue = []);
            queue.Enqueue(connection);
            if (queue.Count > c_maxForAddress && queue.Dequeue() is { IsLoggedIn: false } oldest) oldest.Drop();
        }
    }
}
