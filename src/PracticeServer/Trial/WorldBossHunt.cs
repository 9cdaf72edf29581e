namespace PracticeServer;

/// <summary>What a hero has done to the world's bosses, week by week.</summary>
public sealed class WorldBossHunt : WorldBossWeek
{
    /// <summary>Others who come back later are ranked and paid by these.</summary>
    public List<WorldBossWeek> Past = [];

    /// <summary>The week in which his last fight began.</summary>
    public int FightSeason;

    /// <summary>What his game knows: how many have fallen, and how many bars the next has left.</summary>
    public (int Felled, int Bars) Told;

    /// <returns>An empty one if he didn't fight then.</returns>
    public WorldBossWeek In(int season) => season == Season ? this : Past.Find(week => week.Season == season) ?? new();

    /// <summary>A clock that steps back finds the week as he has left it.</summary>
    public void TurnTo(int season)
    {
        if (Season > 0) Past.Add(new() { Season = Season, Damage = Damage, Wounds = Wounds, Felled = Felled, Seconds = Seconds, IsRanked = true });
        var week = In(season);
        Past.Remove(week);
        Season = season;
        Damage = week.Damage;
        Wounds = week.Wounds;
        Felled = week.Felled;
        Seconds = week.Seconds;
        IsRanked = week.IsRanked;
    }
}

public class WorldBossWeek
{
    public int Season;

    /// <summary>All that he has dealt; and what of it, with that of his companions, met a boss whom nobody had felled meanwhile.</summary>
    public int Damage, Wounds;

    /// <summary>So many of the fallen have earned him something.</summary>
    public int Felled;

    /// <summary>His place has been paid.</summary>
    public bool IsRanked;

    /// <summary>How long he has fought, by level.</summary>
    public Dictionary<uint, int> Seconds = [];
}

public sealed class WorldBossTries
{
    public int Used, Bought;

    /// <summary>Of the townsfolk who came along.</summary>
    public int Blows;
}
