namespace PracticeServer;

/// <summary>Keeps the previous day's counts, so that setting the clock back doesn't give new tries.</summary>
public sealed class DayBefore
{
    public DateOnly Day;
    public int[] Counts = [];

    /// <param name="from">The day that ends, for which the counts are kept.</param>
    /// <returns>The counts of the new day.</returns>
    public int[] SwitchDay(DateOnly from, int[] counts, DateOnly to)
    {
        var known = to == Day && Counts.Length == counts.Length ? Counts : new int[counts.Length];
        Day = from;
        Counts = counts;
        return known;
    }
}
