namespace PracticeServer;

/// <summary>Counts by key that start at 0 each day.</summary>
public sealed class DailyCounts
{
    public DateOnly Day;
    public Dictionary<int, int> Counts = [];

    /// <summary>The last day before <see cref="Day"/> on which something was counted.</summary>
    public DateOnly LastDay;

    /// <summary>The counts of <see cref="LastDay"/>. They are used again when the clock is set back.</summary>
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
            if (Day == today)
                return Counts;

            var counts = LastDay == today ? LastCounts : [];
            LastDay = Day;
            LastCounts = Counts;
            Day = today;
            Counts = counts;
            return Counts;
        }
    }
}
