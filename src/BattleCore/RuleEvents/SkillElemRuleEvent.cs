using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Raises artificial hit events for the caster's triggered skills, without a real hit. Times are seconds.</summary>
public sealed class SkillElemRuleEvent : SkillElemData
{
    public SkillRuleEventType m_eventType;
    public SkillRuleEventTriggerShoot m_triggerShootEvent = new();
    public SkillRuleEventTriggerHitScene m_triggerHitScene = new();
    public SkillRuleEventHitRandomTriggerHit m_hitRandomTriggerHit = new();
    public SkillRuleEventSelectRandomEnemy m_selectRandomEnemy = new();
    public SkillRuleEventSelfTrigger m_selfTriggerEvent = new();
}

public sealed class SkillRuleEventTriggerShoot : DDataPropertyBase
{
    public byte m_shootId;
}

/// <summary>Hits on points on the ground.</summary>
public sealed class SkillRuleEventTriggerHitScene : DDataPropertyBase
{
    public byte m_shootId;
    public SkillElemRulePositionType m_type;

    /// <summary>Relative to the caster.</summary>
    public TSVector m_posOffset;

    /// <summary>Radius in which the points are chosen at random; 0 or less: exactly one point.</summary>
    public FP m_range = 1;
    public FP m_triggerCount = 1;
}

/// <summary>Repeats some of the hits with another shot id.</summary>
public sealed class SkillRuleEventHitRandomTriggerHit : DDataPropertyBase
{
    public FP m_random = FP.EN1;
    public byte m_shootId;
}

/// <summary>Selects random enemies nearby at the intervals of the outer layer, or in bursts, whose selections the inner layer describes.</summary>
public sealed class SkillRuleEventSelectRandomEnemy : DDataPropertyBase
{
    public SkillElemRuleLoopType m_loopType;

    /// <summary>0 or less: unlimited.</summary>
    public int m_outerLayerCallCnt = 1;
    public FP m_outerLayerDurTime = 1;

    /// <summary>Minimum interval after cooldown reduction; -1: none.</summary>
    public FP m_outerLayerMinDurTime;
    public int m_innerLayerCallCnt = 1;
    public FP m_innerLayerDurTime = 1;
    public byte m_shootId;

    /// <summary>Number of enemies to search. Each is kept with the probability m_randomRate.</summary>
    public int m_shootCnt = 1;
    public FP m_randomRate = 1;
    public SkillElemRuleSelectRangeType m_selectRangeType = SkillElemRuleSelectRangeType.ActorRange;

    /// <summary>-1: unlimited.</summary>
    public FP m_distance = -1;
}

/// <summary>Triggers the skill's own triggered elements.</summary>
public sealed class SkillRuleEventSelfTrigger : DDataPropertyBase
{
    public SkillSelfTriggerLoopType m_loopType;

    /// <summary>Below 0: unlimited.</summary>
    public int m_tickCount = -1;

    /// <summary>Also raises the event at the start, before the first interval.</summary>
    public bool m_runWhenTrigger;
    public FP m_delayStartTime;

    /// <summary>Minimum interval after cooldown reduction; -1: none.</summary>
    public FP m_miniIntervalTime = -1;
    public FP m_intervalTime = 1;
    public FP m_coolTime;
    public FP m_randomRate = 1;
    public int m_triggerSelfId;
}

public enum SkillRuleEventType
{
    RuleEventNone,
    RuleLockTargetHitEvent, // a hit on the cast's target
    RuleHitGroundEvnet, // hits on the ground
    RuleHitRandomTriggerHit, // repeats some hits
    RuleSelectRandomEnemy, // hits on random enemies
    RuleSelfTrigger, // an event without a hit
    RuleHitCasterRandomTriggerHit, // has no effect
}

public enum SkillElemRulePositionType
{
    FromCaster,
    FromTarget,
    FromLockTargetPos,
    FromHitPoint,
}

public enum SkillElemRuleLoopType
{
    SingleLayer,

    /// <summary>Bursts of several selections.</summary>
    DoubleLayer,
}

public enum SkillElemRuleSelectRangeType
{
    /// <summary>In the view of the caster's player.</summary>
    SrceenRange,
    ActorRange,
}

public enum SkillSelfTriggerLoopType
{
    Once,
    Loop,
}
