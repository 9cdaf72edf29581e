using ZorGame;

namespace BattleCore;

/// <summary>One cast of a skill: its timeline, elements and target.</summary>
public sealed class SkillPlayData : FMemPoolObject
{
    private ActorEntity? m_casterActor;

    /// <summary>Unique within the battle.</summary>
    public uint m_skillGID;
    public uint m_skillId;
    public int m_skillDispId;

    /// <summary>Speed of the timeline relative to battle time.</summary>
    public FP m_skillSpeedScale;
    public ActorEntity? m_targetActor;
    public SkillType m_skillType;
    public bool m_needFireAimToTarget;

    /// <summary>Set by an element to end the whole cast.</summary>
    public bool m_requestStop;
    public SkillDispData? m_dispData;
    public SkillBaseConfg? m_baseConfig;

    /// <summary>Battle time at the start of the timeline.</summary>
    public FP m_startTime;

    /// <summary>The main animation. When it ends, the caster can act again.</summary>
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

    /// <summary>Whether the cast keeps the caster busy.</summary>
    public bool IsFrontStatus => Status is SkillPlayStatus.PlayingAim or SkillPlayStatus.PlayingFront;

    /// <summary>Whether the timeline is running.</summary>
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
        foreach (var handle in m_handleList)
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
        m_haveLockTargetPos = ActorEntityHelper.Exists(target);
        if (ActorEntityHelper.Exists(target))
            m_lockTargetPos = target.Position;
    }

    /// <summary>Returns the target's position at the start of the skill.</summary>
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

    /// <summary>Whether the caster must turn to the destination first.</summary>
    public bool IsNeedShootRot() => m_hasDestPos && m_needFireAimToTarget;

    /// <summary>Adds an element. False when its data is invalid.</summary>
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

    /// <summary>Creates the view immediately, so that it sets the callbacks in <see cref="VisualInterface"/> before the elements are created.</summary>
    public void CreateVisualObject()
    {
        m_hasVisualPlayData = true;
        CasterActor!.SendVisualEvent(
            EntityVisualEvent.ACTOR_SKILL_PLAY,
            new EntityVisualSkillPlayParam(m_skillGID, m_skillId, m_skillDispId, m_dispData!, this),
            canMerged: false, syncSend: true);
    }

    private void DestroyVisualObject()
    {
        if (!m_hasVisualPlayData)
            return;

        m_hasVisualPlayData = false;
        CasterActor?.SendVisualEvent(
            EntityVisualEvent.ACTOR_SKILL_DESTROY, new EntityVisualSkillDestroyParam(m_skillGID, m_skillId), canMerged: false, syncSend: true);
    }
}

/// <summary>The stages of a cast.</summary>
public enum SkillPlayStatus
{
    PlayInit,

    /// <summary>The caster is turning to the target.</summary>
    PlayingAim,

    /// <summary>The main animation is running.</summary>
    PlayingFront,

    /// <summary>The caster can act again; the remaining elements continue.</summary>
    PlayingBack,
    PlayingToFree,
}
