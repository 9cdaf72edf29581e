using DEditorUIRuntime;

namespace BattleCore;

/// <summary>An element of a skill, or a change that a sub-skill makes to one.</summary>
public abstract class SkillBaseElemData : DDataPropertyBase;

/// <summary>Something that a skill does, and when.</summary>
public abstract class SkillElemData : SkillBaseElemData
{
    /// <summary>In a sub-skill: below 0 for an element that the main skill gets too.</summary>
    public int m_elemIndex = -1;

    /// <summary>Came from the main skill itself; sub-skills change the bullets of no other.</summary>
    public bool m_isMasterElement;
    public SkillElemTriggerType m_triggerType;
    public SkillTriggleParam m_triggleStart = new();
    public SkillTriggleParam m_triggleStop = new();
    public SkillRepeatTriggleParam m_triggleRepeat = new();
}

public enum SkillElemTriggerType
{
    /// <summary>Runs on the time line of the cast.</summary>
    TriggerTypeRange,

    /// <summary>Answers events of its own skill.</summary>
    TriggerTypeRepeat,

    /// <summary>Answers events of the actor's other skills, or of the actor.</summary>
    TriggerGlobalRepeat,
}

/// <summary>A moment on the time line of a cast.</summary>
public sealed class SkillTriggleParam : DDataPropertyBase
{
    public SkillTriggleEvent m_eventType;

    /// <summary>Seconds from the start, for <see cref="SkillTriggleEvent.TimeEvent"/>.</summary>
    public FP m_eventTime;
}

public enum SkillTriggleEvent
{
    NoneEvent,
    TimeEvent,

    /// <summary>The main animation has ended.</summary>
    AnimStopEvent,
}
