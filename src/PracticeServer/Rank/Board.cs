using net;

namespace PracticeServer;

/// <summary>A leaderboard that belongs to a feature.</summary>
/// <param name="Values">Values by which a hero is ranked, most important first. He is unranked if none is above 0.</param>
public sealed record Board(CSRankIDCommonList Id, Func<Role, int[]> Values)
{
    /// <summary>Whether smaller values are better, as with times.</summary>
    public bool IsAscending { get; init; }

    /// <summary>
    /// Returns the last day of the round in which a hero was seen last; null for boards without rounds. He is ranked until then, because his feature clears
    /// the values only when he comes again. <see cref="EndedRounds"/> keeps his rank for the reward.
    /// </summary>
    public Func<Role, DateOnly>? EndOfRound { get; init; }

    /// <summary>Sort key of a board whose ranks don't follow from the values alone, like a ladder; smaller is better.</summary>
    public Func<Role, long>? Order { get; init; }

    /// <summary>Whether heroes with the same first value are shown as one team.</summary>
    public bool IsOfTeams { get; init; }

    /// <summary>Bots who share a hero's values. They stand right behind him, as they don't remember anything themselves.</summary>
    public Func<Role, IEnumerable<ulong>>? BotMates { get; init; }

    /// <summary>
    /// Returns the board that a hero sees after his event, while it still runs for others: its ranks don't change any more. Null for heroes who see this one.
    /// </summary>
    public Func<Role, Board?>? ResultFor { get; init; }

    /// <summary>Creates a board on which bots get a share of the best value, by their strength, because they don't play.</summary>
    public static Board Of(CSRankIDCommonList id, Func<Role, int> value, int bestBotValue) =>
        new(id, role => [role.IsBot() ? (int)(bestBotValue * Bots.ShareOfBest(role)) : value(role)]);

    public Board SeenBy(Role hero) => ResultFor?.Invoke(hero) ?? this;

    /// <summary>The ranked heroes with their values, best first. Of equal bots the strongest is first: his id is the highest.</summary>
    /// <param name="day">The day on which a hero's round must not be over; null for today.</param>
    public List<(Role Hero, int[] Values)> Ranking(GameServer server, DateOnly? day = null)
    {
        var today = day ?? Season.Today;
        var sign = IsAscending ? 1L : -1L;
        var ranked = server.Everybody()
            .Where(hero => hero.IsBot() || EndOfRound is null || EndOfRound(hero) >= today)
            .Select(role => (Hero: role, Values: ValuesOf(role))).Where(static entry => entry.Values.Any(static value => value > 0))
            .OrderBy(entry => (Order?.Invoke(entry.Hero), sign * entry.Values[0], sign * entry.Values.ElementAtOrDefault(1)))
            .ThenBy(static entry => (entry.Hero.Base.CreateTime, ~entry.Hero.Base.RoleID));
        if (BotMates is not { } botsOf)
            return [.. ranked];

        return [.. ranked.SelectMany(entry => WithBots(entry.Hero).Select(hero => entry with { Hero = hero })).DistinctBy(static entry => entry.Hero)];

        IEnumerable<Role> WithBots(Role hero) => botsOf(hero).Select(server.FindRole).OfType<Role>().Prepend(hero);
    }

    /// <summary>The ranks of players' heroes.</summary>
    /// <inheritdoc cref="Ranking"/>
    public IEnumerable<(Role Hero, int Place)> GetPlaces(GameServer server, DateOnly? day = null) =>
        Ranking(server, day).Select(static (entry, i) => (entry.Hero, i + 1)).Where(static entry => !entry.Hero.IsBot());

    /// <summary>The hero's values. When they can't be computed he is unranked, and the others are still shown.</summary>
    private int[] ValuesOf(Role hero)
    {
        var values = new int[1];
        FeatureGuard.Run(() => values = Values(hero));
        return values;
    }
}
