namespace BattleCore;

/// <summary>Trigonometric functions.</summary>
public readonly partial struct FP
{
    private const int c_atanTerms = 28;

    public static long[] SinLut => Fix64LutData.SinLut;

    /// <summary>Returns the nearest entry of the sine table, without interpolation.</summary>
    public static FP Sin(FP x)
    {
        var clamped = ClampSinValue(x._serializedValue, out var flipHorizontal, out var flipVertical);
        var index = (int)(Round(new FP(clamped) * LutInterval)._serializedValue >> FRACTIONAL_PLACES);
        return LookUpSin(index, flipHorizontal, flipVertical);
    }

    /// <summary>Like <see cref="Sin"/>, but truncates the angle instead of rounding it to the table's steps.</summary>
    public static FP FastSin(FP x)
    {
        var clamped = ClampSinValue(x._serializedValue, out var flipHorizontal, out var flipVertical);
        var index = (int)Math.Min((uint)(clamped >> 15), LUT_SIZE - 1);
        return LookUpSin(index, flipHorizontal, flipVertical);
    }

    public static FP Cos(FP x) => Sin(AddQuarterTurn(x));

    public static FP FastCos(FP x) => FastSin(AddQuarterTurn(x));

    /// <summary>Adds 90°. Positive angles lose 270° instead, so that the largest ones don't overflow.</summary>
    private static FP AddQuarterTurn(FP x) =>
        new(x._serializedValue + (x._serializedValue > 0 ? -L_PI - L_PI_OVER_2 : L_PI_OVER_2));

    private static FP LookUpSin(int index, bool flipHorizontal, bool flipVertical)
    {
        var table = Fix64LutData.SinLut;
        var value = table[flipHorizontal ? table.Length - 1 - index : index];
        return new(flipVertical ? -value : value);
    }

    /// <summary>Brings an angle into the first quarter turn, which the table covers, and tells how its sine is mirrored.</summary>
    private static long ClampSinValue(long angle, out bool flipHorizontal, out bool flipVertical)
    {
        var turn = angle % L_PI_TIMES_2;
        if (angle < 0)
            turn += L_PI_TIMES_2;

        flipVertical = turn >= L_PI;

        var halfTurn = turn % L_PI;
        flipHorizontal = halfTurn >= L_PI_OVER_2;
        return flipHorizontal ? halfTurn - L_PI_OVER_2 : halfTurn;
    }

    public static FP Atan(FP z)
    {
        if (z == Zero)
            return Zero;

        var negative = z < Zero;
        if (negative)
            z = -z;

        var invert = z > One;
        if (invert)
            z = One / z;

        var result = AtanSeries(z);
        if (invert)
            result = PiOver2 - result;

        return negative ? -result : result;
    }

    private static FP AtanSeries(FP z)
    {
        var result = One;
        var term = One;
        var zSq = z * z;
        var zSq2 = zSq * 2;
        var zSqPlusOne = zSq + One;
        var zSq12 = zSqPlusOne * 2;
        var dividend = zSq2;
        var divisor = zSqPlusOne * 3;
        for (var i = 0; i < c_atanTerms; i++)
        {
            term *= dividend / divisor;
            result += term;
            if (term == Zero)
                break;

            dividend += zSq2;
            divisor += zSq12;
        }

        return result * z / zSqPlusOne;
    }

    /// <summary>Returns the angle of a direction in radians, by a rational approximation with an error of up to a quarter of a degree.</summary>
    public static FP Atan2(FP y, FP x)
    {
        if (x == Zero)
            return y == Zero ? Zero : y > Zero ? PiOver2 : -PiOver2;

        var z = y / x;
        var bend = EN2 * 28;
        var denominator = One + bend * z * z;
        if (denominator == MaxValue)
            return y < Zero ? -PiOver2 : PiOver2;

        if (Abs(z) < One)
        {
            var small = z / denominator;
            if (x >= Zero)
                return small;

            return y < Zero ? small - Pi : small + Pi;
        }

        var steep = PiOver2 - z / (z * z + bend);
        return y < Zero ? steep - Pi : steep;
    }

    public static FP Acos(FP x)
    {
        if (x < -One)
            x = -One;
        else if (x > One)
            x = One;

        if (x == Zero)
            return PiOver2;

        var result = Atan(Sqrt(One - x * x) / x);
        return x < Zero ? result + Pi : result;
    }
}
