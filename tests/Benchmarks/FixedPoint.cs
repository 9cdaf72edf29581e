using BattleCore;
using BenchmarkDotNet.Attributes;

/// <summary>
/// Compares fixed-point arithmetic with the machine's own. A product may take three times as long as one of longs, a quotient three times as
/// long as one of Int128.
/// </summary>
public class FixedPoint
{
    private const int Count = 1024;

    private readonly long[] m_longs = new long[Count];
    private readonly Int128[] m_wides = new Int128[Count];
    private readonly FP[] m_numbers = new FP[Count];

    [GlobalSetup]
    public void Fill()
    {
        var random = new Random(1);
        for (int i = 0; i < Count; i++)
        {
            // Values as in battles: from a thousandth to some thousands.
            m_longs[i] = random.NextInt64(1 << 22, 1L << 44);
            m_numbers[i] = new FP(m_longs[i]);
            m_wides[i] = m_longs[i];
        }
    }

    [Benchmark(OperationsPerInvoke = Count)]
    public long MultiplyLong()
    {
        long sum = 0;
        for (int i = 0; i < Count; i++)
            sum += m_longs[i] * m_longs[Count - 1 - i];
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Count)]
    public FP Multiply()
    {
        FP sum = 0;
        for (int i = 0; i < Count; i++)
            sum += m_numbers[i] * m_numbers[Count - 1 - i];
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Count)]
    public Int128 DivideInt128()
    {
        Int128 sum = 0;
        for (int i = 0; i < Count; i++)
            sum += (m_wides[i] << 32) / m_wides[Count - 1 - i];
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Count)]
    public FP Divide()
    {
        FP sum = 0;
        for (int i = 0; i < Count; i++)
            sum += m_numbers[i] / m_numbers[Count - 1 - i];
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Count)]
    public FP Sqrt()
    {
        FP sum = 0;
        for (int i = 0; i < Count; i++)
            sum += FP.Sqrt(m_numbers[i]);
        return sum;
    }
}
