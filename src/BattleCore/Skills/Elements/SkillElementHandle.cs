namespace BattleCore;

/// <summary>One element of one cast. It is started and stopped by the cast's timeline.</summary>
public abstract class SkillElementHandle
{
    /// <summary>Unique within the battle; the view identifies the element by it.</summary>
    public uint m_handleGID { get; private set; }

    public SkillElementStatus Status { get; private set; }

    // Set by Init.
    public ActorEntity CasterActor { get; private set; } = null!;

    public uint m_skillId { get; private set; }

    public SkillAttrDamageData[] m_damageAttr { get; private set; } = [];

    public SkillPlayData m_playData { get; private set; } = null!;

    public virtual BattleContext Context => CasterActor.Context;

    public virtual SkillTriggleParam? GetStartTriggleParam() => null;

    public virtual SkillTriggleParam? GetStopTriggleParam() => null;

    /// <summary>Checks the element's data. Returns the error and the name of the field, or null.</summary>
    public virtual string? CheckElementConfig(out string? errField)
    {
        errField = null;
        return null;
    }

    public virtual void OnInit()
    {
    }

    public virtual void OnDestroy()
    {
    }

    public virtual void OnStart(SkillPlayData playData, SkillTriggleEvent eventType)
    {
    }

    /// <summary>Called only if <see cref="OnStart"/> was called before.</summary>
    public virtual void OnStop()
    {
    }

    public void Init(SkillPlayData playData, SkillAttrDamageData[] damageAttr)
    {
        CasterActor = playData.CasterActor!;
        m_handleGID = Context.AllocNextHandleGID();
        m_damageAttr = damageAttr;
        m_playData = playData;
        Status = SkillElementStatus.ELEM_STATUS_INIT;
        m_skillId = playData.m_skillId;
        OnInit();
    }

    public void Start(SkillPlayData playData, SkillTriggleEvent eventType)
    {
        if (Status != SkillElementStatus.ELEM_STATUS_INIT)
            return;

        Status = SkillElementStatus.ELEM_STATUS_RUN;
        OnStart(playData, eventType);
    }

    public void Stop()
    {
        var running = Status == SkillElementStatus.ELEM_STATUS_RUN;
        Status = SkillElementStatus.ELEM_STATUS_STOP;
        if (running)
            OnStop();
    }

    public void Destroy()
    {
        if (Status == SkillElementStatus.ELEM_STATUS_RUN)
            Stop();

        OnDestroy();
    }

    /// <summary>The caster's triggered skills, which receive the element's events.</summary>
    public SkillRepeatMgr? GetRepeatTrigger() => CasterActor.SkillCaster?.RepeatTriggerMgr;
}

public enum SkillElementStatus
{
    ELEM_STATUS_INIT,
    ELEM_STATUS_RUN,
    ELEM_STATUS_STOP,
}
