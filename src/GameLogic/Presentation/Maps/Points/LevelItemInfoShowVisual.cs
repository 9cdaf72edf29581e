using Engine;

namespace Q9Game;

/// <summary>Base of the displays at points on the map. They are updated ten times a second.</summary>
public abstract class LevelItemInfoShowVisual
{
    /// <summary>Seconds between two updates.</summary>
    private const float c_interval = 0.1f;

    private GameTimer? m_UpdateTimer;

    protected LevelItemInfoShowVisual(Transform fatherRoot)
    {
        m_fatherRoot = fatherRoot;
        GameTimerMgr.Instance.CreateLoopTimer(ref m_UpdateTimer, GetType().Name, c_interval, Update);
    }

    protected Transform m_fatherRoot { get; }

    protected OccupyCircleProgress m_occupyCircleProgress { get; } = new();

    /// <summary>Called when the simulation reports a change of the point.</summary>
    public virtual void Refresh()
    {
    }

    public virtual void Destroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_UpdateTimer);
        m_occupyCircleProgress.OnDestroy();
    }

    protected virtual void Update()
    {
    }
}
