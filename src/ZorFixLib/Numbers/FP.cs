using System.Runtime.CompilerServices;

namespace BattleCore;

/// <summary>
/// Fixed-point number with 32 integer and 32 fraction bits, used for all battle calculations. Every peer computes the same raw
/// bits, so each rounding here is part of a battle's result.
/// </summary>
public readonly partial struct FP : IEquatable<FP>, IComparable<FP>
{
    public const int NUM_BITS = 64;
    public const int FRACTIONAL_PLACES = 32;
    public const long L_MAX_VALUE = long.MaxValue;
    public const long L_MIN_VALUE = long.MinValue;
    public const long L_ONE = 1L << FRACTIONAL_PLACES;
    public const long L_TEN = 10L << FRACTIONAL_PLACES;
    public const long L_HALF = L_ONE >> 1;
    public const long L_PI_TIMES_2 = 0x6487ED511;
    public const long L_PI = 0x3243F6A88;
    public const long L_PI_OVER_2 = 0x1921FB544;
    public const long L_LN2 = 0xB17217F7;
    public const long L_LOG2MAX = 0x1F00000000;
    public const long L_LOG2MIN = -0x2000000000;
    /// <summary>Number of entries of the sine table: one for every 2^15 raw units of a right angle.</summary>
    public const int LUT_SIZE = (int)(L_PI_OVER_2 >> 15);

    public static readonly FP Precision = new(1L);

    /// <summary>The raw values beyond these two stand for infinity and NaN.</summary>
    public static readonly FP MaxValue = new(L_MAX_VALUE - 1);
    public static readonly FP MinValue = new(L_MIN_VALUE + 2);
    public static readonly FP One = new(L_ONE);
    public static readonly FP Ten = new(L_TEN);
    public static readonly FP Half = new(L_HALF);
    public static readonly FP Zero = new(0L);
    public static readonly FP PositiveInfinity = new(L_MAX_VALUE);
    public static readonly FP NegativeInfinity = new(L_MIN_VALUE + 1);
    public static readonly FP NaN = new(L_MIN_VALUE);
    public static readonly FP EN1 = One / 10;
    public static readonly FP EN2 = One / 100;
    public static readonly FP EN3 = One / 1000;
    public static readonly FP EN4 = One / 10000;
    public static readonly FP EN5 = One / 100000;
    public static readonly FP EN6 = One / 1000000;
    public static readonly FP EN7 = One / 10000000;
    public static readonly FP EN8 = One / 100000000;

    /// <summary>Not 10^-12 but raw -6, because 10^12 doesn't fit and wraps.</summary>
    public static readonly FP EN12 = One / 1000000000000L;

    public static readonly FP Epsilon = EN3;
    public static readonly FP Pi = new(L_PI);
    public static readonly FP PiOver2 = new(L_PI_OVER_2);
    public static readonly FP PiTimes2 = new(L_PI_TIMES_2);
    public static readonly FP PiInv = (FP)0.3183098861837906715377675267m;
    public static readonly FP PiOver2Inv = (FP)0.6366197723675813430755350535m;
    public static readonly FP Deg2Rad = Pi / 180;
    public static readonly FP Rad2Deg = 180 / Pi;
    public static readonly FP LutInterval = (LUT_SIZE - 1) / PiOver2;
    public static readonly FP Log2Max = new(L_LOG2MAX);
    public static readonly FP Log2Min = new(L_LOG2MIN);
    public static readonly FP Ln2 = new(L_LN2);

    private readonly long _serializedValue;

    /// <summary>Creates a number from its raw bits. Integers convert implicitly from <see cref="int"/>.</summary>
    public FP(long rawValue) => _serializedValue = rawValue;

    public FP(int value) => _serializedValue = (long)value << FRACTIONAL_PLACES;

    public long RawValue => _serializedValue;

    public static implicit operator FP(int value) => new(value);

    /// <summary>Converts an integer. Wraps on overflow, beyond 31 bits.</summary>
    public static implicit operator FP(long value) => new(value << FRACTIONAL_PLACES);

    public static explicit operator FP(decimal value) => new((long)(value * L_ONE));

    public static explicit operator long(FP value) => value._serializedValue >> FRACTIONAL_PLACES;

    public static explicit operator float(FP value) => value.AsFloat();

    /// <summary>Converts a float, for settings and tests only: no result of a battle may pass through a float.</summary>
    public static FP FromFloat(float value)
    {
        // Positive infinity becomes the lowest value on every machine; other values out of range are clamped.
        var raw = value * L_ONE;
        return new(float.IsPositiveInfinity(raw) ? L_MIN_VALUE : (long)(double)raw);
    }

    public static float ToFloat(FP value) => value.AsFloat();

    /// <summary>Converts the number to a float, for display and logs.</summary>
    public float AsFloat() => _serializedValue * (1f / L_ONE);

    public static int ToInt(FP value) => value.AsInt();

    /// <summary>Converts the number to an integer. Rounds down, also below zero.</summary>
    public int AsInt() => (int)(_serializedValue >> FRACTIONAL_PLACES);

    public static bool IsNaN(FP value) => value._serializedValue == L_MIN_VALUE;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static bool operator ==(FP x, FP y) => x._serializedValue == y._serializedValue;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static bool operator !=(FP x, FP y) => x._serializedValue != y._serializedValue;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static bool operator <(FP x, FP y) => x._serializedValue < y._serializedValue;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static bool operator <=(FP x, FP y) => x._serializedValue <= y._serializedValue;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static bool operator >(FP x, FP y) => x._serializedValue > y._serializedValue;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static bool operator >=(FP x, FP y) => x._serializedValue >= y._serializedValue;

    public int CompareTo(FP other) => _serializedValue.CompareTo(other._serializedValue);

    public bool Equals(FP other) => _serializedValue == other._serializedValue;

    public override bool Equals(object? obj) => obj is FP other && Equals(other);

    public override int GetHashCode() => (int)_serializedValue ^ (int)(_serializedValue >> 32);

    public override string ToString() => AsFloat().ToString();
}
