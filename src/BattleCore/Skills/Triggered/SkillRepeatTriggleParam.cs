using DEditorUIRuntime;

namespace BattleCore;

/// <summary>The event that triggers an element.</summary>
public sealed class SkillRepeatTriggleParam : DDataPropertyBase
{
    public SkillRepeatTriggleEvent m_eventType;

    /// <summary>Id of the shot that triggers it; for kills, below 0 stands for any.</summary>
    public int m_shootId;

    /// <summary>Id that a rule element raises, for TriggerSelf.</summary>
    public int m_triggerSelfId;

    /// <summary>Id of the dash or jump, for the events at its start and end.</summary>
    public int m_translateId;
    // Hits that miss, and hits that kill, also trigger it.
    public bool m_isMissTriggle = true;
    public bool m_isDeadTriggle = true;

    /// <summary>For kills in rule elements: a buff state that the victim must have had; 0: none.</summary>
    public int m_buffStateIdTrigger;
    public bool m_maskWall = true;
    public bool m_maskGround = true; // nothing reads it: hits on the ground always trigger it
    public bool m_maskItem = true;
    public FP m_startBattleDelayTime; // for TriggerStartBattle, which is never raised
    public FP m_startBattleDurTime = FP.One; // for TriggerStartBattle, which is never raised

    /// <summary>Healing also triggers it.</summary>
    public bool m_addHpTriggle;
    public bool m_hittedMissTriggle; // nothing reads it: m_isMissTriggle decides

    /// <summary>Triggered by all other skills instead of the main one.</summary>
    public bool m_useSkillTrigger;
}

public enum SkillRepeatTriggleEvent
{
    RepeatNoneEvent,
    ShootEvent, // a shot has hit actors
    TranslateFinishEvent, // a dash or jump has ended
    HitSceneEvent, // a bullet has hit the scenery
    KillTarget, // the skill has killed an actor
    PlaySkill, // the actor casts another skill
    KilledByOther, // the actor dies
    TriggerSelf, // a rule element of the same skill raises it
    TriggerStartBattle, // never raised
    TriggerHitted, // the actor is hit
    TranslateStartEvent, // a jump begins
}
