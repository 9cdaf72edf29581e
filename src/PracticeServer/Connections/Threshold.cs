namespace PracticeServer;

/// <summary>Where connections stand that nobody has logged in on yet. Each address has room for a few: one more puts its oldest out.</summary>
internal sealed class Threshold
{
    private const int c_room = 64;

    private readonly Dictionary<string, Queue<Connection>> m_waiting = [];

    public void Enter(Connection connection)
    {
        lock (m_waiting)
        {
            if (!m_waiting.TryGetValue(connection.Address, out var queue)) m_waiting.Add(connection.Address, queue = []);
            queue.Enqueue(connection);
            if (queue.Count > c_room && queue.Dequeue() is { IsTrusted: false } oldest) oldest.Drop();
        }
    }
}
