using net;

namespace PracticeServer;

/// <summary>A leaderboard of a feature.</summary>
/// <param name="Values">What a hero is ranked by, the weightiest first. With none above 0 he isn't ranked.</param>
public sealed record Board(CSRankIDCommonList Id, Func<Role, int[]> Values)
{
    /// <summary>The smaller the better, as with times.</summary>
    public bool IsAscending { get; init; }

    /// <summary>For a ladder, whose places are won: the smaller the better, whatever the values.</summary>
    public Func<Role, long>? Order { get; init; }

    /// <summary>Who have the same first value won it together.</summary>
    public bool IsOfTeams { get; init; }

    /// <summary>Townsfolk play no modes: they get their level's share of what the best of them has.</summary>
    public static Board Of(CSRankIDCommonList id, Func<Role, int> value, int bestTownsman) =>
        new(id, role => [role.IsTownsfolk() ? (int)(bestTownsman * Math.Min(1, role.Base.Level / 60.0)) : value(role)]);

    /// <summary>From the first place on.</summary>
    public List<(Role Hero, int[] Values)> Ranking(GameServer server)
    {
        var sign = IsAscending ? 1L : -1L;
        return [.. server.Everybody().Select(role => (Hero: role, Values: ValuesOf(role))).Where(static entry => entry.Values.Any(static value => value > 0))
            .OrderBy(entry => (Order?.Invoke(entry.Hero), sign * entry.Values[0], sign * entry.Values.ElementAtOrDefault(1), entry.Hero.Base.CreateTime))];
    }

    /// <summary>Nobody's ranking fails because of one hero's records: he isn't ranked.</summary>
    private int[] ValuesOf(Role hero)
    {
        var values = new int[1];
        FeatureGuard.Run(() => values = Values(hero));
        return values;
    }
}
