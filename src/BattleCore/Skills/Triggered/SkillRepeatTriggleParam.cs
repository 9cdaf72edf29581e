using DEditorUIRuntime;

namespace BattleCore;

/// <summary>The event of the battle that a triggered element waits for.</summary>
public sealed class SkillRepeatTriggleParam : DDataPropertyBase
{
    public SkillRepeatTriggleEvent m_eventType;

    /// <summary>The shot that counts; for kills, any when it is below 0.</summary>
    public int m_shootId;
    public int m_triggerSelfId;
    public int m_translateId;
    public bool m_isMissTriggle = true;
    public bool m_isDeadTriggle = true;

    /// <summary>For kills that rule events answer: a state that the victim must have been in; 0 for none.</summary>
    public int m_buffStateIdTrigger;
    public bool m_maskWall = true;
    public bool m_maskGround = true;
    public bool m_maskItem = true;
    public FP m_startBattleDelayTime;
    public FP m_startBattleDurTime = FP.One;

    /// <summary>Healing counts as a hit.</summary>
    public bool m_addHpTriggle;
    public bool m_hittedMissTriggle;

    /// <summary>Answers every other skill instead of the main one.</summary>
    public bool m_useSkillTrigger;
}

public enum SkillRepeatTriggleEvent
{
    RepeatNoneEvent,
    ShootEvent,
    TranslateFinishEvent,
    HitSceneEvent,
    KillTarget,
    PlaySkill,
    KilledByOther,
    TriggerSelf,
    TriggerStartBattle,
    TriggerHitted,
    TranslateStartEvent,
}
