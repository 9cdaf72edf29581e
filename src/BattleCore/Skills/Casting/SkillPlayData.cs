using ZorGame;

namespace BattleCore;

/// <summary>One cast of a skill: its time line, its elements and whom it is meant for.</summary>
public sealed class SkillPlayData : FMemPoolObject
{
    private ActorEntity? m_casterActor;

    /// <summary>Unique in the battle.</summary>
    public uint m_skillGID;
    public uint m_skillId;
    public int m_skillDispId;

    /// <summary>By how much the time line runs faster than the battle.</summary>
    public FP m_skillSpeedScale;
    public ActorEntity? m_targetActor;
    public SkillType m_skillType;
    public bool m_needFireAimToTarget;

    /// <summary>An element wants the whole cast to end.</summary>
    public bool m_requestStop;
    public SkillDispData? m_dispData;
    public SkillBaseConfg? m_baseConfig;

    /// <summary>Battle time at which the time line began.</summary>
    public FP m_startTime;

    /// <summary>The main animation; its end frees the caster.</summary>
    public SkillAnimationHandle? m_animHandle;

    private bool m_hasVisualPlayData;
    private bool m_haveLockTargetPos;
    private TSVector m_lockTargetPos;
    private bool m_hasDestPos;
    private TSVector m_destPos;

    public List<SkillElementHandle> m_handleList { get; } = [];

    public SkillCaster? m_skillCaster { get; private set; }

    public SkillPlayVisualInterface VisualInterface { get; } = new();

    public BattleContext Context => CasterActor!.Context;

    public ActorEntity? CasterActor
    {
        get => m_casterActor;
        set
        {
            m_casterActor = value;
            m_skillCaster = value?.SkillCaster;
        }
    }

    public SkillPlayStatus Status { get; set; }

    /// <summary>Keeps the caster busy.</summary>
    public bool IsFrontStatus => Status is SkillPlayStatus.PlayingAim or SkillPlayStatus.PlayingFront;

    /// <summary>The time line runs.</summary>
    public bool IsRunningStatus => Status is SkillPlayStatus.PlayingFront or SkillPlayStatus.PlayingBack;

    public void InitFromPool()
    {
        m_hasVisualPlayData = false;
        m_skillGID = 0;
        m_skillId = 0;
        m_dispData = null;
        m_baseConfig = null;
        Status = SkillPlayStatus.PlayInit;
        m_startTime = FP.Zero;
        m_skillSpeedScale = FP.One;
        m_haveLockTargetPos = false;
        m_hasDestPos = false;
        m_requestStop = false;
        m_animHandle = null;
        m_targetActor = null;
        CasterActor = null;
    }

    public void Destroy()
    {
        foreach (SkillElementHandle handle in m_handleList)
            handle.Destroy();
        m_handleList.Clear();
        DestroyVisualObject();
        m_animHandle = null;
        m_targetActor = null;
        CasterActor = null;
        VisualInterface.Clear();
    }

    public void SetLockTarget(ActorEntity? target)
    {
        m_targetActor = target;
        m_haveLockTargetPos = ActorEntityHelper.IsAlive(target);
        if (ActorEntityHelper.IsAlive(target))
            m_lockTargetPos = target.Position;
    }

    /// <summary>Where the target was when the skill began.</summary>
    public bool TryGetFireTargetPos(out TSVector pos)
    {
        pos = m_haveLockTargetPos ? m_lockTargetPos : default;
        return m_haveLockTargetPos;
    }

    public void SetDestPosition(in TSVector pos)
    {
        m_destPos = pos;
        m_hasDestPos = true;
    }

    public bool TryGetDestPosition(out TSVector pos)
    {
        pos = m_hasDestPos ? m_destPos : default;
        return m_hasDestPos;
    }

    /// <summary>The caster turns to the destination before anything happens.</summary>
    public bool IsNeedShootRot() => m_hasDestPos && m_needFireAimToTarget;

    /// <summary>Leaves out an element whose data is wrong.</summary>
    public bool AddElementHandle(SkillElementHandle handle)
    {
        if (handle.CheckElementConfig(out _) is { Length: > 0 } error)
        {
            BLogger.Warning("skill elemnet config[{0}] error: {1}, RandomSkillLibraryId[{2}]", handle.GetType().Name, error, m_skillId);
            return false;
        }

        m_handleList.Add(handle);
        return true;
    }

    /// <summary>Lets the view fill <see cref="VisualInterface"/> at once, before the elements are made.</summary>
    public void CreateVisualObject()
    {
        m_hasVisualPlayData = true;
        CasterActor!.SendVisualEvent(
            EntityVisualEvent.ACTOR_SKILL_PLAY, new EntityVisualSkillPlayParam(m_skillGID, m_skillId, m_skillDispId, m_dispData!, this), false, true);
    }

    private void DestroyVisualObject()
    {
        if (!m_hasVisualPlayData)
            return;
        m_hasVisualPlayData = false;
        CasterActor?.SendVisualEvent(EntityVisualEvent.ACTOR_SKILL_DESTROY, new EntityVisualSkillDestroyParam(m_skillGID, m_skillId), false, true);
    }
}

public enum SkillPlayStatus
{
    PlayInit,

    /// <summary>The caster turns to his target.</summary>
    PlayingAim,

    /// <summary>The main animation runs.</summary>
    PlayingFront,

    /// <summary>The caster is free again; the rest of the skill goes on.</summary>
    PlayingBack,
    PlayingToFree,
}
