namespace PracticeServer;

/// <summary>The counts of the day before. A clock that was wrong for a while comes back to it, and nobody has his tries again.</summary>
public sealed class DayBefore
{
    public DateOnly Day;
    public int[] Counts = [];

    /// <param name="from">The day that ends, with its counts.</param>
    /// <returns>Those of the day that begins.</returns>
    public int[] Turn(DateOnly from, int[] counts, DateOnly to)
    {
        var known = to == Day && Counts.Length == counts.Length ? Counts : new int[counts.Length];
        (Day, Counts) = (from, counts);
        return known;
    }
}
