namespace Q9Game;

/// <summary>Types of effects. Each has a limit, so that effects don't cover a crowded battle.</summary>
public enum EffectNumLimitType
{
    NotLimit = 0,
    HitEffect = 1,
    SkillEffect = 2,

    /// <summary>Items that appear on the ground, and items that are picked up.</summary>
    CollectEffect = 3,
    CollectSuccEffect = 4,
    DeadEffect = 5,
    BronEffect = 6,
    LineSkillEffect = 7,
    MaxEnumCnt = 8,
}
