using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Base of a skill's elements and of the changes that sub-skills make to them.</summary>
public abstract class SkillBaseElemData : DDataPropertyBase;

/// <summary>Base of a skill's elements, with the time or event at which they start.</summary>
public abstract class SkillElemData : SkillBaseElemData
{
    /// <summary>Elements of a sub-skill are added to the main skill if this is below 0, and ignored otherwise.</summary>
    public int m_elemIndex = -1;

    /// <summary>Whether the element is from the main skill itself. Sub-skills change only such bullets, not those that other sub-skills have added.</summary>
    public bool m_isMasterElement;
    public SkillElemTriggerType m_triggerType;
    public SkillTriggleParam m_triggleStart = new();
    public SkillTriggleParam m_triggleStop = new();
    public SkillRepeatTriggleParam m_triggleRepeat = new();
}

public enum SkillElemTriggerType
{
    /// <summary>Started by the cast's timeline.</summary>
    TriggerTypeRange,

    /// <summary>Triggered by events of its own skill.</summary>
    TriggerTypeRepeat,

    /// <summary>Triggered by events of the actor or of its other skills.</summary>
    TriggerGlobalRepeat,
}

/// <summary>A time or event on the timeline of a cast.</summary>
public sealed class SkillTriggleParam : DDataPropertyBase
{
    public SkillTriggleEvent m_eventType;

    /// <summary>Seconds since the start, for <see cref="SkillTriggleEvent.TimeEvent"/>.</summary>
    public FP m_eventTime;
}

public enum SkillTriggleEvent
{
    NoneEvent,
    TimeEvent,

    /// <summary>The main animation has ended.</summary>
    AnimStopEvent,
}
