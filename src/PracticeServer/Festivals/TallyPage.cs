namespace PracticeServer;

/// <summary>Gets the counters (<see cref="Tally"/>) that heroes have under this name. Every festival has a name of its own, and may use more.</summary>
/// <param name="Name">Key in the save file.</param>
public sealed record TallyPage(string Name)
{
    /// <summary>The player's counters of this season.</summary>
    public Tally Of(Player player) => ThisSeason(player.Role);

    public Tally AllTime(Role role) => role.Get<WelfareBook>().Page(Name);

    public Tally Today(Role role) => role.GetToday<WelfareBook>().Page(Name);

    public Tally ThisSeason(Role role)
    {
        var book = role.GetThisSeason<WelfareBook>();
        role.GetThisSeason<FestivalTallies>().MoveTo(book);
        return book.Page(Name);
    }

    private sealed class WelfareBook
    {
        public Dictionary<string, Tally> Pages = [];

        public Tally Page(string name) => Pages.TryGetValue(name, out var page) ? page : Pages[name] = new();
    }

    /// <summary>Counts of older saves, which hold several pages in one list with keys "name number".</summary>
    private sealed class FestivalTallies
    {
        public Dictionary<string, int> Counts = [];

        public void MoveTo(WelfareBook book)
        {
            foreach (var (key, count) in Counts)
            {
                var gap = key.LastIndexOf(' ');
                book.Page(key[..gap])[long.Parse(key[gap..])] = count;
            }

            Counts.Clear();
        }
    }
}
