namespace BattleCore;

/// <summary>When a transformation's skill is applied.</summary>
public enum BianShenSkillTriggerType : byte
{
    InvalidTrigger,

    /// <summary>From the start of the battle if the transformation is equipped.</summary>
    FightingTrigger,

    /// <summary>From the start of the battle if the player owns the transformation.</summary>
    ActiveTrigger,
    BianShenEndTrigger,
    BianShenStartTrigger,
    BianShenDuringTrigger,
}
