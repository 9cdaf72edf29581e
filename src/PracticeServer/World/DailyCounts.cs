namespace PracticeServer;

/// <summary>How often something was done today, by its number.</summary>
public sealed class DailyCounts
{
    public DateOnly Day;
    public Dictionary<int, int> Counts = [];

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
            if (Day != today) (Day, Counts) = (today, []);
            return Counts;
        }
    }
}
