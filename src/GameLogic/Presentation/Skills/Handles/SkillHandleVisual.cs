namespace Q9Game;

public enum SkillHandleVisualStatus
{
    ELEM_STATUS_INIT = 0,
    ELEM_STATUS_RUN = 1,
    ELEM_STATUS_STOP = 2,
}

/// <summary>View of one element of a cast skill, such as an effect or a sound. If it is stopped before its start, it never starts.</summary>
public abstract class SkillHandleVisual(uint handleId, SkillPlayDataVisual play)
{
    public uint m_skillHandleGID { get; } = handleId;

    public SkillHandleVisualStatus Status { get; private set; }

    protected GameActor CasterActor { get; } = play.m_casterActor;

    public void Start()
    {
        if (Status != SkillHandleVisualStatus.ELEM_STATUS_INIT)
            return;

        Status = SkillHandleVisualStatus.ELEM_STATUS_RUN;
        OnStart();
    }

    public void Stop()
    {
        var isRunning = Status == SkillHandleVisualStatus.ELEM_STATUS_RUN;
        Status = SkillHandleVisualStatus.ELEM_STATUS_STOP;
        if (isRunning)
            OnStop();
    }

    protected abstract void OnStart();

    protected virtual void OnStop()
    {
    }
}
