using ResDef;

namespace PracticeServer;

/// <summary>A hero's latest wins in a draw, which others see. Each draw derives its own class, because heroes keep one object of each class.</summary>
public abstract class Wins
{
    private const int c_kept = 20;

    public List<Win> Latest = [];

    /// <summary>The latest wins of all heroes, at most <paramref name="most"/>, latest last.</summary>
    public static IEnumerable<(string Name, Win Win)> OfAll<T>(GameServer server, int most) where T : Wins, new() => server.Everybody()
        .SelectMany(static hero => hero.Get<T>().Latest.Select(win => (hero.Base.RoleName, Win: win)))
        .OrderBy(static entry => entry.Win.Time)
        .TakeLast(most);

    public void Add(Prize prize, uint stake = 0) => Latest = [.. Latest.TakeLast(c_kept - 1), new(GameServer.Now, prize.Type, prize.Item, prize.Count, stake)];

    public sealed record Win(uint Time, BootyItemType Type, uint Item, uint Count, uint Stake)
    {
        public Prize AsPrize() => new(Type, Item, Count);
    }
}
