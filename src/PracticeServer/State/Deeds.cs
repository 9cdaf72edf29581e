namespace PracticeServer;

/// <summary>How often a hero has done what tasks count. There is one record for all time, one for today and one for the season.</summary>
public sealed class Deeds
{
    public Dictionary<Deed, int> Counts = [];

    public int this[Deed deed] => Counts.GetValueOrDefault(deed);

    public void Add(Deed deed, int amount = 1) => Counts[deed] = (int)Math.Min(int.MaxValue, (long)this[deed] + amount);
}

public static class DeedCounter
{
    /// <summary>How many diamonds a spent note counts as.</summary>
    public const int DiamondsPerNote = 10;

    /// <summary>Worth of the notes that the hero has spent this season, in diamonds.</summary>
    public static int WorthPaid(this Role role) => role.GetThisSeason<Deeds>()[Deed.Recharge] * DiamondsPerNote;

    public static void CountDeed(this Player player, Deed deed, int amount = 1)
    {
        var role = player.Role;
        foreach (var deeds in (Deeds[])[role.Get<Deeds>(), role.GetToday<Deeds>(), role.GetThisSeason<Deeds>()])
            deeds.Add(deed, amount);

        RequestDispatcher.InSeason(role).TryForEach(feature => feature.OnDeed(player, deed, amount));
    }
}
