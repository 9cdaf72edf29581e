namespace BattleCore;

/// <summary>When a skill of a transformation applies.</summary>
public enum BianShenSkillTriggerType : byte
{
    InvalidTrigger,

    /// <summary>From the start, when the transformation is deployed.</summary>
    FightingTrigger,

    /// <summary>From the start, when the player owns it.</summary>
    ActiveTrigger,
    BianShenEndTrigger,
    BianShenStartTrigger,
    BianShenDuringTrigger,
}
