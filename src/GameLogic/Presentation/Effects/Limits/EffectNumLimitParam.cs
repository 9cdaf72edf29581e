namespace Q9Game;

/// <summary>The type as which an effect is counted.</summary>
/// <param name="ForceCreate">Creates the effect even when the limit is reached. It is counted all the same.</param>
public readonly record struct EffectNumLimitParam(EffectNumLimitType LimitType, bool ForceCreate = false)
{
    public static EffectNumLimitParam GetNoNumLimitParam() => default;
}
