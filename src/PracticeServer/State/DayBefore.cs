namespace PracticeServer;

/// <summary>Keeps the previous day's counts, so that setting the clock back doesn't give new tries.</summary>
public sealed class DayBefore
{
    public DateOnly Day;
    public int[] Counts = [];

    /// <summary>Keeps the counts of the day that ends, and returns those of the one that begins.</summary>
    /// <param name="from">The day that ends, for which the counts are kept.</param>
    /// <returns>Zeros, unless the clock was set back to the kept day.</returns>
    public int[] SwitchDay(DateOnly from, int[] counts, DateOnly to)
    {
        var known = to == Day && Counts.Length == counts.Length ? Counts : new int[counts.Length];
        Day = from;
        Counts = counts;
        return known;
    }
}
