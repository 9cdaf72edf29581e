using PracticeServer.Rules;
using PracticeServer.World;

namespace PracticeServer.Activity;

/// <summary>A number for each thing of a kind, which a hero keeps for a season: how often he has taken it, or what he has chosen.</summary>
/// <param name="Kind">Its key in the save file.</param>
public sealed record Tally(string Kind)
{
    public int this[Player player, long id = 0]
    {
        get => player.Role.OfSeason<FestivalTallies>().Counts.GetValueOrDefault($"{Kind} {id}");
        set => player.Role.OfSeason<FestivalTallies>().Counts[$"{Kind} {id}"] = value;
    }

    public bool Has(Player player, long id = 0) => this[player, id] > 0;

    /// <summary>Refuses what isn't earned, and a second time.</summary>
    public void TakeOnce(Player player, long id, bool isEarned = true)
    {
        Refusal.Unless(isEarned, RefusalReason.NotYet);
        Refusal.Unless(!Has(player, id), RefusalReason.DoneAlready);
        this[player, id] = 1;
    }

    public void Take(Player player, long id, long limit, long count = 1)
    {
        Refusal.Unless(count > 0 && this[player, id] + count <= limit, RefusalReason.TooMany);
        this[player, id] += (int)count;
    }

    private sealed class FestivalTallies
    {
        public Dictionary<string, int> Counts = [];
    }
}
