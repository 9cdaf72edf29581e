namespace BattleCore;

/// <summary>Time since a start, in whole milliseconds. It doesn't jump when somebody sets the clock.</summary>
public sealed class FTickWatcher
{
    private long m_startTick;

    public FTickWatcher() => Refresh();

    public void Refresh() => m_startTick = Environment.TickCount64;

    /// <summary>Seconds.</summary>
    public float ElapseTime() => (Environment.TickCount64 - m_startTick) / 1000f;
}
