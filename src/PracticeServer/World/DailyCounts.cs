namespace PracticeServer;

/// <summary>Counts by key that start at 0 each day.</summary>
public sealed class DailyCounts
{
    public DateOnly Day;
    public Dictionary<int, int> Counts = [];

    /// <summary>The previous day's counts. They are used again when the clock is set back.</summary>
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
            LastDay = Day;
            LastCounts = Counts;
            Day = today;
            Counts = counts;
            return Counts;
        }
    }
}
