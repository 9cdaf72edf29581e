namespace Q9Game;

/// <summary>The kind that an effect is counted as.</summary>
/// <param name="ForceCreate">Comes even when there are enough of its kind; it counts all the same.</param>
public readonly record struct EffectNumLimitParam(EffectNumLimitType LimitType, bool ForceCreate = false)
{
    public static EffectNumLimitParam GetNoNumLimitParam() => default;
}
