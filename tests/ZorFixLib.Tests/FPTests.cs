/*
 * Pins the results of the fixed-point type FP to the last bit. A raw value is the number times
 * 2^32, so One is 2^32 and the smallest step is 1. Two tables hold constants and edge cases with
 * their expected values, and a random test recomputes products, quotients and roots with big
 * integers. There is no tolerance: a change of one raw unit fails a test.
 */
using System.Numerics;

namespace ZorFixLib.Tests;

public class FPTests
{
    /// <summary>
    /// Takes the bits as they are, whereas the implicit conversions in the tables take whole
    /// numbers: Raw(1) is the smallest step, and a plain 1 is One.
    /// </summary>
    private static FP Raw(long raw) => new(raw);

    /// <summary>
    /// EN1, for example, is 2^32 / 10 = 429496729.6, rounded to 0x1999999A. MaxValue is one below
    /// the largest long and MinValue is its negative.
    /// </summary>
    public static TheoryData<string, long, long> Constants => new()
    {
        { nameof(FP.EN1), FP.EN1.RawValue, 0x1999999A },
        { nameof(FP.EN2), FP.EN2.RawValue, 0x28F5C29 },
        { nameof(FP.EN3), FP.EN3.RawValue, 0x418937 },
        { nameof(FP.EN4), FP.EN4.RawValue, 0x68DB9 },
        { nameof(FP.EN5), FP.EN5.RawValue, 0xA7C6 },
        { nameof(FP.EN6), FP.EN6.RawValue, 0x10C7 },
        { nameof(FP.EN7), FP.EN7.RawValue, 0x1AD },
        { nameof(FP.EN8), FP.EN8.RawValue, 0x2B },
        { nameof(FP.EN12), FP.EN12.RawValue, -6 },
        { nameof(FP.PiInv), FP.PiInv.RawValue, 0x517CC1B7 },
        { nameof(FP.PiOver2Inv), FP.PiOver2Inv.RawValue, 0xA2F9836E },
        { nameof(FP.Deg2Rad), FP.Deg2Rad.RawValue, 0x477D1A9 },
        { nameof(FP.Rad2Deg), FP.Rad2Deg.RawValue, 0x394BB834D1 },
        { nameof(FP.LutInterval), FP.LutInterval.RawValue, 0x1FFFF19349798 },
        { nameof(FP.MaxValue), FP.MaxValue.RawValue, 0x7FFFFFFFFFFFFFFE },
        { nameof(FP.MinValue), FP.MinValue.RawValue, -0x7FFFFFFFFFFFFFFE },
    };

    [Theory]
    [MemberData(nameof(Constants))]
    public void Constants_have_their_raw_values(string name, long actual, long expected) =>
        Assert.True(expected == actual, $"{name}: {actual:X}");

    /// <summary>
    /// Division by zero and overflowing quotients saturate by sign, and 0/0 is 0. NaN is the lowest
    /// long: an ordinary value to division, but also the result of 2^31 and of infinity. Products
    /// round down, so half of the smallest negative step stays -1 raw while the positive one
    /// becomes 0. Round takes halves to the even neighbour. Sines are approximations: 30 degrees
    /// gives 2147493107, a little over the exact half of 2147483648.
    /// </summary>
    public static TheoryData<string, FP, FP> EdgeCases => new()
    {
        { "1/3", FP.One / 3, Raw(0x55555555) },
        { "-1/3", -FP.One / 3, Raw(-0x55555555) },
        { "1/0", FP.One / 0, FP.MaxValue },
        { "-1/0", -FP.One / 0, FP.MinValue },
        { "0/0", FP.Zero / 0, FP.Zero },
        { "max/half", FP.MaxValue / FP.Half, FP.MaxValue },
        { "-max/half", -FP.MaxValue / FP.Half, FP.MinValue },
        { "lowest/lowest", FP.NaN / FP.NaN, FP.One },
        { "-precision*half", -FP.Precision * FP.Half, -FP.Precision },
        { "precision*half", FP.Precision * FP.Half, FP.Zero },
        { "-lowest", -FP.NaN, FP.MaxValue },
        { "abs lowest", FP.Abs(FP.NaN), FP.MaxValue },
        { "fast abs lowest", FP.FastAbs(FP.NaN), FP.NaN },
        { "fast abs -2", FP.FastAbs(-2), 2 },
        { "round 2.5", FP.Round(FP.FromFloat(2.5f)), 2 },
        { "round 3.5", FP.Round(FP.FromFloat(3.5f)), 4 },
        { "round -2.5", FP.Round(FP.FromFloat(-2.5f)), -2 },
        { "ceiling -1.5", FP.Ceiling(FP.FromFloat(-1.5f)), -1 },
        { "floor -1.5", FP.Floor(FP.FromFloat(-1.5f)), -2 },
        { "sqrt 1", FP.Sqrt(1), 1 },
        { "sqrt 0", FP.Sqrt(0), 0 },
        { "2^31", 1L << 31, FP.NaN },
        { "int of -0.5", FP.FromFloat(-0.5f).AsInt(), -1 },
        { "infinity", FP.FromFloat(float.PositiveInfinity), FP.NaN },
        { "atan2 0 0", FP.Atan2(0, 0), 0 },
        { "atan2 1 0", FP.Atan2(1, 0), FP.PiOver2 },
        { "atan2 0 -1", FP.Atan2(0, -1), FP.Pi },
        { "acos 2", FP.Acos(2), FP.Acos(1) },
        { "acos 0", FP.Acos(0), FP.PiOver2 },
        { "sin 0", FP.Sin(0), 0 },
        { "sin pi/2", FP.Sin(FP.PiOver2), 1 },
        { "sin -pi/2", FP.Sin(-FP.PiOver2), -1 },
        { "sin -pi", FP.Sin(-FP.Pi), 0 },
        { "sin 2pi", FP.Sin(FP.PiTimes2), 0 },
        { "sin 30 degrees", FP.Sin(30 * FP.Deg2Rad), Raw(2147493107) },
        { "sin 1000000", FP.Sin(1000000), Raw(-1503200573) },
        { "sin -12345", FP.Sin(-12345), Raw(4268218177) },
        { "cos 1000000", FP.Cos(1000000), Raw(4023323516) },
        { "fast cos -7", FP.FastCos(-7), Raw(3238000364) },
    };

    [Theory]
    [MemberData(nameof(EdgeCases))]
    public void Edge_cases(string name, FP actual, FP expected) =>
        Assert.True(expected == actual, $"{name}: {actual.RawValue}, not {expected.RawValue}");

    /// <summary>
    /// The argument is the negative number closest to zero. Zero itself is allowed and has the root
    /// 0.
    /// </summary>
    [Fact]
    public void The_root_of_a_negative_number_throws() =>
        Assert.Throws<ArgumentOutOfRangeException>(() => FP.Sqrt(-FP.Precision));

    /// <summary>Compares the results with exact integer arithmetic, over all magnitudes.</summary>
    [Fact]
    public void Products_quotients_and_roots_round_exactly()
    {
        // A fixed seed, so a failure comes back at the same step.
        var random = new Random(1);
        for (var i = 0; i < 1_000_000; i++)
        {
            // The shift of 0 to 63 bits spreads the numbers over all magnitudes. Without it nearly
            // all would be huge and most products would overflow.
            var x = random.NextInt64(long.MinValue, long.MaxValue) >> random.Next(64);
            var y = random.NextInt64(long.MinValue, long.MaxValue) >> random.Next(64);
            // The shift rounds towards negative infinity, and the mask keeps the low 64 bits, so
            // overflow wraps around. The cast goes through ulong because the masked value can
            // exceed the largest long.
            var product = (long)(ulong)((((BigInteger)x * y) >> 32) & ulong.MaxValue);
            Assert.Equal(product, (Raw(x) * Raw(y)).RawValue);
            if (y != 0)
                Assert.Equal(Quotient(x, y), (Raw(x) / Raw(y)).RawValue);

            if (x >= 0)
                AssertNearestRoot(x, FP.Sqrt(Raw(x)).RawValue);
        }
    }

    /// <summary>
    /// Calculates the size of the quotient with one extra bit, then adds 1 and halves to round to
    /// nearest. For One / 3, twice is 2^33 / 3 = 2863311530, and (2863311530 + 1) &gt;&gt; 1 =
    /// 1431655765, which is 0x55555555. The sign is applied last, so negative results mirror
    /// positive ones.
    /// </summary>
    private static long Quotient(long x, long y)
    {
        var twice = BigInteger.Abs((BigInteger)x << 33) / BigInteger.Abs(y);
        // A quotient too large for this saturates.
        if (twice > ulong.MaxValue)
            return (x ^ y) < 0 ? FP.MinValue.RawValue : FP.MaxValue.RawValue;

        var rounded = (long)(((ulong)twice + 1) >> 1);
        return (x ^ y) < 0 ? -rounded : rounded;
    }

    /// <summary>
    /// The root is nearest if the exact one lies within half a unit: root² - root &lt; square &lt;=
    /// root² + root in whole numbers. Zero fails the strict part and is allowed separately. The
    /// root is a BigInteger because its square can exceed 64 bits.
    /// </summary>
    private static void AssertNearestRoot(long x, BigInteger root)
    {
        var square = (BigInteger)x << 32;
        Assert.True(root * root - root < square || x == 0 && root == 0);
        Assert.True(square <= root * root + root);
    }
}
