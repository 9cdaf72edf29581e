namespace ZorGame;

/// <summary>A stopwatch that runs from its making or its last restart.</summary>
public class BTickWatcher
{
    private long m_startTick;

    public BTickWatcher() => Refresh();

    public void Refresh() => m_startTick = TimeProvider.System.GetTimestamp();

    /// <returns>Seconds, in whole milliseconds.</returns>
    public float ElapseTime() => (long)TimeProvider.System.GetElapsedTime(m_startTick).TotalMilliseconds / 1000f;
}
