namespace PracticeServer;

/// <summary>A hero's saved data of a lineup mode.</summary>
public abstract class LadderRecord
{
    /// <summary>Sort key on the ladder of <see cref="Week"/>: smaller is higher, 0 is unranked.</summary>
    public long Standing;

    /// <summary>Start time of the week in which <see cref="Standing"/> counts.</summary>
    public uint Week;

    /// <summary>Rank when it was last computed. The weekly reward depends on it.</summary>
    public int Rank;

    /// <summary>Rank at the end of the previous week.</summary>
    public int LastRank;

    /// <summary>Number of his attacks since he first came. Some units and slots unlock by it.</summary>
    public int Battles;

    /// <summary>Time up to which his idle income has been paid.</summary>
    public uint LastDraw;
    /// <summary>Ids of the units and slots that he has unlocked.</summary>
    public HashSet<uint> Units = [], Slots = [];

    /// <summary>Units by slot; empty until he has saved a lineup.</summary>
    public Dictionary<uint, uint> Defence = [];

    /// <summary>The latest fights, oldest first.</summary>
    public List<Fight> Fights = [];

    /// <summary>The opponent that he has chosen, and the one of his current or last battle.</summary>
    public ulong Chosen, Rival;

    /// <summary>Whether he has beaten the rival's units and can fight the rival himself.</summary>
    public bool LordWaits;

    public DateOnly Day;
    /// <summary>Challenges used and bought on <see cref="Day"/>, and changes of the lineup.</summary>
    public int UsedToday, BoughtToday, ChangesToday;
    public DayBefore DayBefore = new();

    /// <param name="Other">Role id of the opponent.</param>
    /// <param name="RankBefore">The hero's rank before the fight.</param>
    /// <param name="IsAttack">Whether the hero attacked; false when he defended his rank.</param>
    public sealed record Fight(ulong Other, uint Time, int RankBefore, int Rank, bool IsWon, bool IsAttack);
}

public sealed class MartialHallRecord : LadderRecord;

public sealed class RoyalBattleRecord : LadderRecord
{
    /// <summary>Start time of the season that was last sent to the client.</summary>
    public uint ToldSeason;

    /// <summary>How many of the rival's units fell before the lord's own fight, which ends with one result for both.</summary>
    public int UnitsFelled;
}
