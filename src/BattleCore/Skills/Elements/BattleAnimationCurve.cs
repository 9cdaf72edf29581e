using System.Globalization;

namespace BattleCore;

/// <summary>A piecewise linear curve, written as pairs of time and value: "0:0 0.5:1 1:0".</summary>
public sealed class BattleAnimationCurve
{
    private readonly (FP Time, FP Value)[] m_keys;

    public BattleAnimationCurve(string text) => m_keys = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ReadKey)];

    /// <summary>Returns the value at a time. Constant before the first key and after the last one; 0 without keys.</summary>
    public FP Evaluate(FP time)
    {
        var next = Array.FindIndex(m_keys, key => key.Time > time);
        if (next <= 0)
            return m_keys.Length == 0 ? FP.Zero : m_keys[next < 0 ? ^1 : 0].Value;

        (var startTime, var startValue) = m_keys[next - 1];
        (var endTime, var endValue) = m_keys[next];
        return startValue + (endValue - startValue) * ((time - startTime) / (endTime - startTime));
    }

    private static (FP Time, FP Value) ReadKey(string key)
    {
        var parts = key.Split(':');
        return (Read(parts[0]), Read(parts[^1]));
    }

    private static FP Read(string number) => (FP)decimal.Parse(number, CultureInfo.InvariantCulture);
}
