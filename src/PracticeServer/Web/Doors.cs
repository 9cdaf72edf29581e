namespace PracticeServer;

/// <summary>A door for each name: few go through it at a time, and who comes to a long queue is turned away. The other doors are free.</summary>
/// <param name="width">Those who go through at a time.</param>
/// <param name="longest">Those who are there, going through or waiting.</param>
internal sealed class Doors(int width, int longest)
{
    private readonly Dictionary<string, Door> m_doors = [];

    /// <returns>What <paramref name="pass"/> returns; null for who is turned away.</returns>
    public async Task<T?> Pass<T>(string name, Func<Task<T>> pass, CancellationToken cancel) where T : class
    {
        Door? door;
        lock (m_doors)
        {
            if (!m_doors.TryGetValue(name, out door)) m_doors.Add(name, door = new(width));
            if (door.Count == longest) return null;
            door.Count++;
        }

        try
        {
            await door.Room.WaitAsync(cancel);
            try
            {
                return await pass();
            }
            finally
            {
                door.Room.Release();
            }
        }
        finally
        {
            lock (m_doors)
            {
                if (--door.Count == 0) m_doors.Remove(name);
            }
        }
    }

    private sealed class Door(int width)
    {
        public SemaphoreSlim Room { get; } = new(width);

        public int Count { get; set; }
    }
}
