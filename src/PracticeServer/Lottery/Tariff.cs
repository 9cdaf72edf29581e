using ResDef;

namespace PracticeServer;

/// <summary>A hero's counts of a draw. Each draw derives its own class, because heroes keep one record for each class.</summary>
public abstract class DrawTally
{
    /// <summary>Number of draws, and the time from which the next free one is a day away.</summary>
    public uint Draws, LastFree;

    /// <summary>Number of draws since the last best prize.</summary>
    public uint Luck;

    /// <summary>Draw counts whose bonus chests were opened.</summary>
    public List<uint> Opened = [];

    /// <summary>Draws a prize and returns its id. The best prize has the id 1. It comes after at most fullLuck draws.</summary>
    public uint DrawFrom(Pool pool, uint fullLuck)
    {
        var id = ++Luck >= fullLuck ? 1 : pool.Draw();
        if (id == 1)
            Luck = 0;

        return id;
    }
}

/// <summary>Prices in diamonds of one draw, which is free once a day, and of ten.</summary>
public sealed record Tariff(uint One, uint Ten)
{
    /// <summary>Number of draws at the price for ten, and seconds between two free ones.</summary>
    public const uint Many = 10, FreeInterval = ServerClock.DaySeconds;
    public const CurrencyType Currency = CurrencyType.CURRENCY_DIAMOND;

    private static uint NextMidnight => Season.StartOf(Season.Today.AddDays(1));

    /// <summary>
    /// Charges the price and counts the draws. A free draw is dated a day before the coming midnight, because the windows add a day to it: so the next
    /// one is free at midnight, and not at the hour of this one.
    /// </summary>
    public void Charge(Player player, DrawTally tally, uint count)
    {
        Refusal.Unless(count is >= 1 and <= Many, RefusalReason.NoSuchThing);
        if (count == 1 && GameServer.Now >= tally.LastFree + FreeInterval)
            tally.LastFree = NextMidnight - FreeInterval;
        else
            player.Pay(Currency, count == Many ? Ten : One * count);

        tally.Draws += count;
    }
}
