namespace Q9Game;

/// <summary>Types of effects. Each has a limit, so that effects don't cover a crowded battle.</summary>
public enum EffectNumLimitType
{
    NotLimit = 0,
    HitEffect = 1,
    SkillEffect = 2,
    CollectEffect = 3, // experience appears on the ground
    CollectSuccEffect = 4, // an item is picked up
    DeadEffect = 5,
    BronEffect = 6, // a boss, a machine or a retainer comes
    LineSkillEffect = 7, // lightning leaps between targets
    MaxEnumCnt = 8,
}
