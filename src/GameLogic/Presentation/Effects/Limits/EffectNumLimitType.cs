namespace Q9Game;

/// <summary>Kinds of effects; of each only so many may live at once, or a crowded battle drowns in them.</summary>
public enum EffectNumLimitType
{
    NotLimit = 0,
    HitEffect = 1,
    SkillEffect = 2,

    /// <summary>Things to pick up that appear, and that are picked up.</summary>
    CollectEffect = 3,
    CollectSuccEffect = 4,
    DeadEffect = 5,
    BronEffect = 6,
    LineSkillEffect = 7,
    MaxEnumCnt = 8,
}
