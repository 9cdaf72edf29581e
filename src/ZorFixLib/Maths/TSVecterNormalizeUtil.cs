namespace BattleCore;

/// <summary>Normalizes vectors, but leaves tiny ones unchanged.</summary>
public static class TSVecterNormalizeUtil
{
    public static void TSVectorNormalize(ref TSVector v)
    {
        var square = v.sqrMagnitude;
        if (square >= FP.EN8)
            v *= FP.One / FP.Sqrt(square);
    }

    public static TSVector TSVectorNormalized(TSVector v)
    {
        TSVectorNormalize(ref v);
        return v;
    }

    /// <summary>Unlike a vector of three numbers, one right at the limit stays unchanged, too.</summary>
    public static void TSVector2Normalize(ref TSVector2 v)
    {
        var square = v.LengthSquared();
        if (square > FP.EN8)
            v *= FP.One / FP.Sqrt(square);
    }
}
