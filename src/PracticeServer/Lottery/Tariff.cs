using ResDef;

namespace PracticeServer;

/// <summary>What a hero has done at a draw. Each draw keeps a record of a kind of its own.</summary>
public abstract class DrawTally
{
    public uint Draws, LastFree;

    /// <summary>Draws since the best prize.</summary>
    public uint Luck;

    /// <summary>The counts whose boxes he has opened.</summary>
    public List<uint> Opened = [];

    /// <summary>Draws the first lot, the best, when luck is full.</summary>
    public uint DrawFrom(Pool pool, uint fullLuck)
    {
        var id = ++Luck >= fullLuck ? 1 : pool.Draw();
        if (id == 1) Luck = 0;
        return id;
    }
}

/// <summary>The price in diamonds of one draw, which is free once a day, and of ten.</summary>
public sealed record Tariff(uint One, uint Ten)
{
    public const uint Many = 10, FreeInterval = 86400;
    public const CurrencyType Currency = CurrencyType.CURRENCY_DIAMOND;

    /// <summary>Takes the price, and counts the draws.</summary>
    public void Charge(Player player, DrawTally tally, uint count)
    {
        Refusal.Unless(count is >= 1 and <= Many, RefusalReason.NoSuchThing);
        if (count == 1 && GameServer.Now >= tally.LastFree + FreeInterval) tally.LastFree = GameServer.Now;
        else player.Pay(Currency, count == Many ? Ten : One * count);
        tally.Draws += count;
    }
}
