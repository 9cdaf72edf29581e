using System.Text.Json.Serialization;

namespace PracticeServer;

/// <summary>A hero's damage to the world bosses, by week.</summary>
public sealed class WorldBossHunt : WorldBossWeek
{
    /// <summary>His earlier weeks, which still count for the ranks of players who come back later.</summary>
    public List<WorldBossWeek> Past = [];

    /// <summary>Week in which his last fight began.</summary>
    public int FightSeason;

    /// <summary>What was last sent to the client: number of defeated bosses, and HP bars of the current one.</summary>
    public (int Felled, int Bars) Told;

    /// <summary>Indices of this week's bosses who fell by his blow. The news names him also to players who come later.</summary>
    public List<int> LastBlows = [];

    /// <returns>The data of a week; empty if he didn't fight then.</returns>
    public WorldBossWeek GetWeek(int season) => season == Season ? this : Past.Find(week => week.Season == season) ?? new();

    /// <summary>Starts a week. When the clock was set back, that week's data is used again.</summary>
    public void BeginWeek(int season)
    {
        // The rank of the week that ends has just been rewarded.
        if (Season > 0)
            Past.Add(new() { Season = Season, Damage = Damage, Wounds = Wounds, Felled = Felled, Seconds = Seconds, IsRanked = true });

        var week = GetWeek(season);
        Past.Remove(week);
        Season = season;
        Damage = week.Damage;
        Wounds = week.Wounds;
        Felled = week.Felled;
        Seconds = week.Seconds;
        IsRanked = week.IsRanked;
        Told = default;
        LastBlows = [];
    }
}

/// <summary>A hero's damage to the bosses of one week.</summary>
public class WorldBossWeek : IJsonOnSerializing, IJsonOnDeserialized
{
    /// <summary>Health of all bosses together before saves held it.</summary>
    private const int c_firstHealth = 4_055_000;

    public int Season;

    /// <summary>Health of all bosses together when the record was saved. If they have more now, what he has done counts for as much of it as then.</summary>
    public int Health;

    /// <summary>All damage that he dealt.</summary>
    public int Damage;

    /// <summary>Damage to bosses that were still alive, by him and the bots that fight beside him.</summary>
    public int Wounds;

    /// <summary>Number of defeated bosses for which he has been rewarded.</summary>
    public int Felled;

    /// <summary>Whether the reward for his rank was mailed.</summary>
    public bool IsRanked;

    /// <summary>Seconds fought, by level. What saves have under "Seconds" was fought when each boss had twelve minutes, and doesn't count any more.</summary>
    [JsonPropertyName("SecondsFought")]
    public Dictionary<uint, int> Seconds = [];

    void IJsonOnSerializing.OnSerializing() => Health = WorldBossRules.TotalHealth;

    void IJsonOnDeserialized.OnDeserialized()
    {
        var growth = WorldBossRules.TotalHealth / (double)(Health > 0 ? Health : c_firstHealth);
        Damage = Scale(Damage);
        Wounds = Scale(Wounds);

        int Scale(int damage) => (int)Math.Min(damage * growth, int.MaxValue);
    }
}

/// <summary>A hero's fights against the world boss today.</summary>
public sealed class WorldBossTries
{
    /// <summary>Tries used and bought.</summary>
    public int Used, Bought;

    /// <summary>Number of hits by the bots that fight beside him.</summary>
    public int Blows;
}
