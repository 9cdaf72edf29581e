namespace PracticeServer;

/// <summary>How much of each deed a hero has done: ever, today or in this season, as the record is asked for.</summary>
public sealed class Deeds
{
    public Dictionary<Deed, int> Counts = [];

    public int this[Deed deed] => Counts.GetValueOrDefault(deed);
}

public static class Doing
{
    /// <summary>What a top-up of 1 counts for.</summary>
    public const int JadeForOne = 10;

    /// <summary>In this season, in jade.</summary>
    public static int ToppedUp(this Role role) => role.OfSeason<Deeds>()[Deed.Recharge] * JadeForOne;

    public static void Did(this Player player, Deed deed, int amount = 1)
    {
        var role = player.Role;
        foreach (var deeds in (Deeds[])[role.Of<Deeds>(), role.OfToday<Deeds>(), role.OfSeason<Deeds>()])
        {
            deeds.Counts[deed] = (int)Math.Min(int.MaxValue, (long)deeds[deed] + amount);
        }

        RuleBook.InSeason(role).AskAll(feature => feature.OnDeed(player, deed, amount));
    }
}
