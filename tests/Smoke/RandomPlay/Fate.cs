/*
 * Acts directly on the running practice server, not through the game's screens: it makes the
 * player rich, disturbs the connection or moves the clock. Changes to the player and the clock go
 * through RunLocked, while connection faults are set on SimulatedFaults and last until the next
 * Disturb or Calm.
 */
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace Smoke;

/// <summary>What the server does to a monkey.</summary>
internal static class Fate
{
    private static GameServer Server => LocalPracticeServer.Running!.Game;

    /// <summary>
    /// Requires exactly one player in the game; Single throws otherwise.
    /// </summary>
    public static void Enrich() => Server.RunLocked(static () => Enrich(Server.Playing.Single()));

    /// <returns>What the line does from now on.</returns>
    public static string Disturb(Random dice)
    {
        var trouble = Server.SimulatedFaults;
        trouble.Clear();
        // The messages set the faults themselves, by assignments inside the strings. Of ten rolls,
        // three drop the line once or twice (the upper bound 3 is exclusive), two repeat replies,
        // two leave it calm, and one each delays, silences or splits.
        return dice.Next(10) switch
        {
            < 3 => $"the line drops {trouble.Drop = dice.Next(1, 3)} times",
            3 => $"replies are {trouble.Delay = 0.3} s late",
            4 => $"silence: {trouble.Silence = true}",
            5 or 6 => $"replies come twice: {trouble.Repeat = true}",
            7 => $"frames come in pieces of {trouble.Split = 7}",
            _ => "the line is calm",
        };
    }

    public static void Calm() => Server.SimulatedFaults.Clear();

    /// <summary>Moves the server's clock to the last seconds of its day.</summary>
    /// <returns>The day that ends.</returns>
    public static DateOnly PassToMidnight()
    {
        DateOnly today = default;
        Server.RunLocked(() =>
        {
            today = Season.Today;
            // With 3600 seconds left today, this advances by 3598, so play goes on for 2 seconds
            // before the day changes.
            Server.Advance((long)Season.StartOf(today.AddDays(1)) - 2 - GameServer.Now);
        });
        return today;
    }

    /// <summary>One row only stands for an empty place.</summary>
    private static bool IsForBags(GoodsConfig row) => row.ItemID != 100;

    private static void Enrich(Player player)
    {
        player.GrowTo(20);
        Tour.Win(player, Progress.Story[^1].LevelID);
        // The bag grows before the goods arrive, and the push tells the client its new size.
        player.Role.Get<Bag>().BoughtRoom = Bag.MostRoom;
        player.Push<CSNotifyBagSizeData>(static push => push.Size = Bag.MostRoom);
        foreach (var money in Tables<CurrencyTypeConfig>.Rows) player.Give((CurrencyType)money.CurrencyType, 1_000_000);
        foreach (var goods in Tables<GoodsConfig>.Rows.Where(IsForBags).Select(static row => Prize.OfItem(row.ItemID, 500)))
        {
            // Goods that stand for a currency are skipped, as the loop above has given the
            // currencies.
            if (goods.Currency is null) player.Give(goods.Item, goods.Count);
        }

        for (var i = 0; i < 40; i++) player.Give(Prize.RandomEquipment());
    }
}
