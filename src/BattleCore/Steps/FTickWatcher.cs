namespace BattleCore;

/// <summary>Wall-clock time since a start, in whole milliseconds.</summary>
public sealed class FTickWatcher
{
    private long m_startTick;

    public FTickWatcher() => Refresh();

    public void Refresh() => m_startTick = DateTime.Now.Ticks;

    /// <summary>Seconds.</summary>
    public float ElapseTime() => (DateTime.Now.Ticks - m_startTick) / TimeSpan.TicksPerMillisecond / 1000f;
}
