namespace BattleCore;

/// <summary>
/// A battle's only random number generator (MT19937). Every draw changes the state that all systems share, so the number and
/// order of draws are part of a battle's result.
/// </summary>
public sealed class TSRandom
{
    public const int MaxRandomInt = 0x7FFFFFFF;

    private const int c_n = 624;
    private const int c_m = 397;
    private const uint c_matrixA = 0x9908B0DF;
    private const uint c_upperMask = 0x80000000;
    private const uint c_lowerMask = 0x7FFFFFFF;

    private readonly uint[] mt = new uint[c_n];
    private int mti;

    public TSRandom(int seed) => init_genrand((uint)seed);

    public static TSRandom New(int seed) => new(seed);

    /// <summary>A random integer of 31 bits.</summary>
    public int Next() => (int)(genrand_int32() >> 1);

    /// <summary>
    /// Returns a random integer from the smaller bound up to, but excluding, the larger one. Equal bounds still consume a draw, which is added to them.
    /// </summary>
    public int Next(int minValue, int maxValue)
    {
        var low = Math.Min(minValue, maxValue);
        var range = unchecked(Math.Max(minValue, maxValue) - low);
        var draw = Next();
        return unchecked((range == 0 ? draw : draw % range) + low);
    }

    /// <summary>Returns a random number between two bounds. Consumes no draw when they are equal.</summary>
    public FP Next(FP min, FP max)
    {
        if (min == max)
            return min;

        if (min > max)
            (min, max) = (max, min);

        // One raw unit more, so that the upper bound is drawn, too.
        return NextFP() * (max - min + FP.Precision) + min;
    }

    public FP Next01() => Next(FP.Zero, FP.One);

    public FP NextFP() => (FP)Next() / MaxRandomInt;

    /// <summary>A random point in the square around the circle, not only in the circle.</summary>
    public TSVector2 RandomInsideCircle(FP radius)
    {
        var x = Next(-radius, radius);
        return new(x, Next(-radius, radius));
    }

    private void init_genrand(uint seed)
    {
        mt[0] = seed;
        for (var i = 1; i < c_n; i++)
            mt[i] = 1812433253 * (mt[i - 1] ^ (mt[i - 1] >> 30)) + (uint)i;

        mti = c_n;
    }

    private uint genrand_int32()
    {
        if (mti >= c_n)
            Refill();

        var y = mt[mti++];
        y ^= y >> 11;
        y ^= (y << 7) & 0x9D2C5680;
        y ^= (y << 15) & 0xEFC60000;
        return y ^ (y >> 18);
    }

    private void Refill()
    {
        for (var k = 0; k < c_n; k++)
        {
            var y = (mt[k] & c_upperMask) | (mt[(k + 1) % c_n] & c_lowerMask);
            mt[k] = mt[(k + c_m) % c_n] ^ (y >> 1) ^ ((y & 1) == 0 ? 0 : c_matrixA);
        }

        mti = 0;
    }
}
