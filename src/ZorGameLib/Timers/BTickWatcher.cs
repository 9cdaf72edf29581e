namespace ZorGame;

/// <summary>A stopwatch that starts when it is created.</summary>
public class BTickWatcher
{
    private long m_startTick;

    public BTickWatcher() => Refresh();

    public void Refresh() => m_startTick = TimeProvider.System.GetTimestamp();

    /// <returns>Elapsed seconds, rounded down to milliseconds.</returns>
    public float ElapseTime() => (long)TimeProvider.System.GetElapsedTime(m_startTick).TotalMilliseconds / 1000f;
}
