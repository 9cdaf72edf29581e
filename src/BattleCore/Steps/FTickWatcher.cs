namespace BattleCore;

/// <summary>A stopwatch that isn't affected by changes of the system time.</summary>
public sealed class FTickWatcher
{
    private long m_startTick;

    public FTickWatcher() => Refresh();

    public void Refresh() => m_startTick = Environment.TickCount64;

    /// <summary>In seconds.</summary>
    public float ElapseTime() => (Environment.TickCount64 - m_startTick) / 1000f;
}
