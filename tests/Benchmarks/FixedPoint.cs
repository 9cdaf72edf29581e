using BattleCore;
using BenchmarkDotNet.Attributes;

/// <summary>
/// Compares fixed-point arithmetic with the machine's own. A product may take three times as long as one of longs, a quotient three times as
/// long as one of Int128.
/// </summary>
public class FixedPoint
{
    private const int c_count = 1024;

    private readonly long[] m_longs = new long[c_count];
    private readonly Int128[] m_wides = new Int128[c_count];
    private readonly FP[] m_numbers = new FP[c_count];

    [GlobalSetup]
    public void Fill()
    {
        var random = new Random(1);
        for (var i = 0; i < c_count; i++)
        {
            // Values as in battles: from a thousandth to some thousands.
            m_longs[i] = random.NextInt64(1 << 22, 1L << 44);
            m_numbers[i] = new FP(m_longs[i]);
            m_wides[i] = m_longs[i];
        }
    }

    [Benchmark(OperationsPerInvoke = c_count)]
    public long MultiplyLong()
    {
        long sum = 0;
        for (var i = 0; i < c_count; i++)
            sum += m_longs[i] * m_longs[c_count - 1 - i];

        return sum;
    }

    [Benchmark(OperationsPerInvoke = c_count)]
    public FP Multiply()
    {
        FP sum = 0;
        for (var i = 0; i < c_count; i++)
            sum += m_numbers[i] * m_numbers[c_count - 1 - i];

        return sum;
    }

    [Benchmark(OperationsPerInvoke = c_count)]
    public Int128 DivideInt128()
    {
        Int128 sum = 0;
        for (var i = 0; i < c_count; i++)
            sum += (m_wides[i] << 32) / m_wides[c_count - 1 - i];

        return sum;
    }

    [Benchmark(OperationsPerInvoke = c_count)]
    public FP Divide()
    {
        FP sum = 0;
        for (var i = 0; i < c_count; i++)
            sum += m_numbers[i] / m_numbers[c_count - 1 - i];

        return sum;
    }

    [Benchmark(OperationsPerInvoke = c_count)]
    public FP Sqrt()
    {
        FP sum = 0;
        for (var i = 0; i < c_count; i++)
            sum += FP.Sqrt(m_numbers[i]);

        return sum;
    }
}
