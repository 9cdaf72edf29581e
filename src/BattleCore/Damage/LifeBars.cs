namespace BattleCore;

/// <summary>HP and toughness consist of several bars: damage that exceeds one bar continues with the next.</summary>
internal static class LifeBars
{
    /// <summary>Subtracts a loss across several bars. False when nothing is left; value and count are then unchanged.</summary>
    public static bool TrySubtract(ref int value, ref int count, int max, int loss)
    {
        var left = value - loss;
        if (left >= 1)
        {
            value = left;
            return true;
        }

        var over = -left;
        var leftCount = count - 1 - (max == 0 ? 0 : over / max);
        if (leftCount < 1)
            return false;

        count = leftCount;
        value = max - (max == 0 ? 0 : over % max);
        return true;
    }
}
