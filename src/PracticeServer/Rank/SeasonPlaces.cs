using net;

namespace PracticeServer;

/// <summary>A season's ranks with minimum values. The rank that a hero had at the end is rewarded by mail in the next season.</summary>
public sealed record SeasonPlaces(Board Board, string Title, (int First, int Last, int Least, Prize[] Prizes)[] Tiers)
{
    /// <summary>
    /// Records the rank that each hero sees. To be called when somebody's value has changed or somebody may have left the board, because the others' ranks
    /// change with it.
    /// </summary>
    public void RecordPlaces(GameServer server)
    {
        foreach (var viewers in server.Everybody().Where(static hero => !hero.IsBot()).ToLookup(Board.SeenBy))
        {
            var place = 0;
            foreach (var (hero, values) in viewers.Key.Ranking(server))
            {
                // A rank whose minimum value nobody reaches stays empty, and the next hero gets a lower one.
                var tier = Array.FindIndex(Tiers, tier => tier.Last > place && values[0] >= tier.Least);
                place = tier < 0 ? place : Math.Max(place + 1, Tiers[tier].First);
                if (viewers.Contains(hero))
                    RecordPlace(hero, tier, place);
            }
        }
    }

    /// <summary>Mails the reward of a season that is over. To be called by <see cref="Feature.MailWhatIsDue"/>.</summary>
    public void PayLastSeason(Player player)
    {
        // Heroes whose season is over have left the board, so that others have moved up.
        RecordPlaces(player.Server);
        var places = player.Role.Get<HeldPlaces>().ByBoard;
        if (!places.TryGetValue(Board.Id, out var held) || held.IsPaid || held.Season >= Season.Of(player.Role).Number)
            return;

        places[Board.Id] = held with { IsPaid = true };
        if (Tiers.ElementAtOrDefault(held.Tier).Prizes is { } prizes)
            player.MailPlace(Title, held.Place, prizes);
    }

    /// <param name="tier">Index of the tier; -1 for none.</param>
    private void RecordPlace(Role hero, int tier, int place)
    {
        var places = hero.Get<HeldPlaces>().ByBoard;
        var season = Season.Of(hero).Number;

        // After the clock was set back, the season may be one whose reward he has already.
        if (!places.TryGetValue(Board.Id, out var known) || !known.IsPaid || known.Season != season)
            places[Board.Id] = new(season, tier, place);
    }

    private sealed record Held(int Season, int Tier, int Place, bool IsPaid = false);

    private sealed class HeldPlaces
    {
        public Dictionary<CSRankIDCommonList, Held> ByBoard = [];
    }
}
