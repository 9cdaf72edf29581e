using System.Runtime.CompilerServices;

namespace BattleCore;

/// <summary>Arithmetic, square root and rounding.</summary>
public readonly partial struct FP
{
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static FP operator +(FP x, FP y) => new(x._serializedValue + y._serializedValue);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static FP operator -(FP x, FP y) => new(x._serializedValue - y._serializedValue);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static FP operator -(FP x) => x._serializedValue == L_MIN_VALUE ? MaxValue : new(-x._serializedValue);

    /// <summary>Rounds the exact product down and wraps on overflow; it never saturates.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static FP operator *(FP x, FP y)
    {
        var high = x._serializedValue >> FRACTIONAL_PLACES;
        var low = (ulong)(uint)x._serializedValue;
        var yHigh = y._serializedValue >> FRACTIONAL_PLACES;
        var yLow = (ulong)(uint)y._serializedValue;
        return new(high * y._serializedValue + yHigh * (long)low + (long)((low * yLow) >> FRACTIONAL_PLACES));
    }

    public static FP operator /(FP x, FP y) => Div(x, y);

    public static FP FastSub(FP x, FP y) => x - y;

    public static FP FastMul(FP x, FP y) => x * y;

    /// <summary>Rounds to the nearest raw unit, ties away from zero, and saturates. Dividing by zero saturates too.</summary>
    public static FP Div(FP x, FP y)
    {
        if (y._serializedValue == 0)
            return x._serializedValue == 0 ? Zero : Saturate(x._serializedValue);

        // One more bit than the fraction has is computed, for the rounding.
        var sign = x._serializedValue ^ y._serializedValue;
        var dividend = Magnitude(x._serializedValue);
        var divisor = Magnitude(y._serializedValue);
        var high = dividend >> (NUM_BITS - FRACTIONAL_PLACES - 1);
        if (high >= divisor)
            return Saturate(sign);

        var quotient = (ulong)(new UInt128(high, dividend << (FRACTIONAL_PLACES + 1)) / divisor);
        var rounded = (long)((quotient + 1) >> 1);
        return new(sign < 0 ? -rounded : rounded);
    }

    private static FP Saturate(long sign) => sign < 0 ? MinValue : MaxValue;

    private static ulong Magnitude(long raw) => raw < 0 ? 0UL - (ulong)raw : (ulong)raw;

    public static int Sign(FP value) => Math.Sign(value._serializedValue);

    public static FP Abs(FP value) => value._serializedValue < 0 ? -value : value;

    /// <summary>Like <see cref="Abs"/>, but the lowest raw value stays negative.</summary>
    public static FP FastAbs(FP value)
    {
        var mask = value._serializedValue >> 63;
        return new((value._serializedValue + mask) ^ mask);
    }

    public static FP Floor(FP value) => new(value._serializedValue & ~(L_ONE - 1));

    public static FP Ceiling(FP value) =>
        (value._serializedValue & (L_ONE - 1)) == 0 ? value : Floor(value) + One;

    /// <summary>Rounds to the nearest integer, ties to the even one.</summary>
    public static FP Round(FP value)
    {
        var fraction = value._serializedValue & (L_ONE - 1);
        var floor = Floor(value);
        if (fraction < L_HALF || (fraction == L_HALF && (floor._serializedValue & L_ONE) == 0))
            return floor;

        return floor + One;
    }

    /// <summary>Rounds to the nearest raw unit. Computed digit by digit in two halves, so that nothing exceeds 64 bits.</summary>
    public static FP Sqrt(FP value)
    {
        // The text stands in place of the parameter's name. Whoever catches the exception may rely on that.
        if (value._serializedValue < 0)
            throw new ArgumentOutOfRangeException("Negative value passed to Sqrt", "x");

        var rest = (ulong)value._serializedValue;
        var result = 0UL;
        var bit = 1UL << 62;
        while (bit > rest)
            bit >>= 2;

        SqrtDigits(ref rest, ref result, bit);
        if (rest > uint.MaxValue)
        {
            rest = ((rest - result) << 32) - 0x80000000UL;
            result = (result << 32) + 0x80000000UL;
        }
        else
        {
            rest <<= 32;
            result <<= 32;
        }

        SqrtDigits(ref rest, ref result, 1UL << 30);
        if (rest > result)
            result++;

        return new((long)result);
    }

    private static void SqrtDigits(ref ulong rest, ref ulong result, ulong bit)
    {
        while (bit != 0)
        {
            if (rest >= result + bit)
            {
                rest -= result + bit;
                result = (result >> 1) + bit;
            }
            else
            {
                result >>= 1;
            }

            bit >>= 2;
        }
    }
}
