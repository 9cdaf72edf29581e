namespace BattleCore;

/// <summary>HP and toughness are counted in bars: what is too much for one bar is taken from the next.</summary>
internal static class LifeBars
{
    /// <summary>False when nothing is left; the two numbers then stay as they are.</summary>
    public static bool Take(ref int value, ref int count, int max, int loss)
    {
        int left = value - loss;
        if (left >= 1)
        {
            value = left;
            return true;
        }

        int over = -left;
        int leftCount = count - 1 - (max == 0 ? 0 : over / max);
        if (leftCount < 1)
            return false;
        count = leftCount;
        value = max - (max == 0 ? 0 : over % max);
        return true;
    }
}
