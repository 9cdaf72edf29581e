namespace PracticeServer;

/// <summary>What a hero has done to the world's bosses, week by week.</summary>
public sealed class WorldBossHunt : WorldBossWeek
{
    /// <summary>The one before, in which the others who haven't come since are ranked.</summary>
    public WorldBossWeek Last = new();

    /// <summary>What his game knows: how many have fallen, and how many bars the next has left.</summary>
    public (int Felled, int Bars) Told;

    /// <returns>An empty one if he didn't fight then.</returns>
    public WorldBossWeek In(int season) => season == Season ? this : season == Last.Season ? Last : new();

    public void TurnTo(int season)
    {
        Last = new() { Season = Season, Damage = Damage, Wounds = Wounds, Felled = Felled };
        (Season, Damage, Wounds, Felled, Seconds) = (season, 0, 0, 0, []);
    }
}

public class WorldBossWeek
{
    public int Season;

    /// <summary>All that he has dealt; and what of it, with that of his companions, met a boss whom nobody had felled meanwhile.</summary>
    public int Damage, Wounds;

    /// <summary>So many of the fallen have earned him something.</summary>
    public int Felled;

    /// <summary>How long he has fought, by level.</summary>
    public Dictionary<uint, int> Seconds = [];
}

public sealed class WorldBossTries
{
    public int Used, Bought;

    /// <summary>Of the townsfolk who came along.</summary>
    public int Blows;
}
