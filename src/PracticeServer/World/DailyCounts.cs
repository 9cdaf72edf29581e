namespace PracticeServer;

/// <summary>How often something was done today, by its number.</summary>
public sealed class DailyCounts
{
    public DateOnly Day;
    public Dictionary<int, int> Counts = [];

    /// <summary>Of the day before. A clock that was wrong for a while comes back to it.</summary>
    public DateOnly LastDay;
    public Dictionary<int, int> LastCounts = [];

    public int this[int what]
    {
        get => Today.GetValueOrDefault(what);
        set => Today[what] = value;
    }

    private Dictionary<int, int> Today
    {
        get
        {
            var today = Season.Today;
            if (Day == today) return Counts;
            var counts = LastDay == today ? LastCounts : [];
            (LastDay, LastCounts) = (Day, Counts);
            (Day, Counts) = (today, counts);
            return Counts;
        }
    }
}
