using net;

namespace PracticeServer;

/// <summary>A season's ranks with minimum values. The rank that a hero had when he last scored is rewarded by mail in the next season.</summary>
public sealed record SeasonPlaces(Board Board, string Title, (int First, int Last, int Least, Prize[] Prizes)[] Tiers)
{
    /// <summary>
    /// Records the player's rank. To be called when his value has changed. The rank of the last season, which this replaces, is paid already: on a new day
    /// that comes before any request.
    /// </summary>
    public void RecordPlace(Player player)
    {
        var places = player.Role.Get<HeldPlaces>().ByBoard;

        // After the clock was set back, the season may be one whose reward he has already.
        if (places.TryGetValue(Board.Id, out var known) && known.IsPaid && known.Season == Season.Of(player.Role).Number)
            return;

        if (PlaceOf(player) is { } held)
            places[Board.Id] = held;
    }

    /// <summary>Mails the reward of a season that is over. To be called by <see cref="Feature.MailWhatIsDue"/>.</summary>
    public void PayLastSeason(Player player)
    {
        var places = player.Role.Get<HeldPlaces>().ByBoard;
        if (!places.TryGetValue(Board.Id, out var held) || held.IsPaid || held.Season >= Season.Of(player.Role).Number)
            return;

        places[Board.Id] = held with { IsPaid = true };
        if (Tiers.ElementAtOrDefault(held.Tier).Prizes is { } prizes)
            player.MailPlace(Title, held.Place, prizes);
    }

    /// <summary>Returns the hero's rank. A rank whose minimum value nobody reaches stays empty, and the next hero gets a lower one.</summary>
    private Held? PlaceOf(Player player)
    {
        var place = 0;
        foreach (var (hero, values) in Board.Ranking(player.Server))
        {
            var tier = Array.FindIndex(Tiers, tier => tier.Last > place && values[0] >= tier.Least);
            if (tier < 0)
                break;

            place = Math.Max(place + 1, Tiers[tier].First);
            if (hero == player.Role)
                return new(Season.Of(player.Role).Number, tier, place);
        }

        return null;
    }

    private sealed record Held(int Season, int Tier, int Place, bool IsPaid = false);

    private sealed class HeldPlaces
    {
        public Dictionary<CSRankIDCommonList, Held> ByBoard = [];
    }
}
