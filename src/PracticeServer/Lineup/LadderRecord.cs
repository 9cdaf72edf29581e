namespace PracticeServer;

/// <summary>What a hero has in a lineup mode.</summary>
public abstract class LadderRecord
{
    /// <summary>Sort key on the ladder of <see cref="Week"/>: smaller is higher, 0 is unranked.</summary>
    public long Standing;

    /// <summary>Start time of the week in which <see cref="Standing"/> counts.</summary>
    public uint Week;

    /// <summary>Rank when it was last computed. The weekly reward depends on it.</summary>
    public int Rank;

    /// <summary>Where he stood when the week before ended.</summary>
    public int LastRank;

    public int Battles;
    public uint LastDraw;
    public HashSet<uint> Units = [], Slots = [];

    /// <summary>Units by their slots; empty until he has saved one.</summary>
    public Dictionary<uint, uint> Defence = [];

    /// <summary>The oldest first.</summary>
    public List<Fight> Fights = [];

    /// <summary>Whom he means to attack, and whom he has attacked.</summary>
    public ulong Chosen, Rival;

    /// <summary>He has beaten the rival's units, and may face him in person.</summary>
    public bool LordWaits;

    public DateOnly Day;
    public int UsedToday, BoughtToday, ChangesToday;
    public DayBefore DayBefore = new();

    public sealed record Fight(ulong Other, uint Time, int RankBefore, int Rank, bool IsWon, bool IsAttack);
}

public sealed class MartialHallRecord : LadderRecord;

public sealed class RoyalBattleRecord : LadderRecord
{
    /// <summary>The season that his game was told of.</summary>
    public uint ToldSeason;
}
