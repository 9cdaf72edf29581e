/*
 * Changes the state of the running practice server directly, without requests from the client.
 * Enriching and moving the clock run under the server's lock, while faults are set on its
 * SimulatedFaults object. The class keeps no state and looks up the server at each use, so one
 * must be running.
 */
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace Smoke;

/// <summary>Changes on the server during random play: a rich hero, connection faults, midnights.</summary>
internal static class ServerEvents
{
    private static GameServer Server => LocalPracticeServer.Running!.Game;

    /// <summary>
    /// Single throws unless exactly one player is playing, so the hero must have entered the game
    /// before.
    /// </summary>
    public static void Enrich() => Server.RunLocked(static () => Enrich(Server.Playing.Single()));

    /// <returns>Description of the new connection fault, if any.</returns>
    public static string StartRandomFault(Random dice)
    {
        // Clearing first leaves at most one kind of fault active. Each arm sets its fault while
        // building the text, and a drop count is 1 or 2, as the upper bound is exclusive.
        var faults = Server.SimulatedFaults;
        faults.Clear();
        return dice.Next(10) switch
        {
            < 3 => $"the connection drops {faults.Drop = dice.Next(1, 3)} times",
            3 => $"replies are {faults.Delay = 0.3} s late",
            4 => $"silence: {faults.Silence = true}",
            5 or 6 => $"replies come twice: {faults.Repeat = true}",
            7 => $"frames come in pieces of {faults.Split = 7}",
            _ => "no connection faults",
        };
    }

    public static void ClearFaults() => Server.SimulatedFaults.Clear();

    /// <summary>Advances the server's clock to two seconds before midnight.</summary>
    /// <returns>The day that ends.</returns>
    public static DateOnly AdvanceToMidnight()
    {
        DateOnly today = default;
        Server.RunLocked(() =>
        {
            today = Season.Today;
            // Advance takes a difference: if the next day starts in 3600 s, the clock moves by
            // 3598. The last two seconds pass in play, so the day changes while the game runs.
            Server.Advance((long)Season.StartOf(today.AddDays(1)) - 2 - GameServer.Now);
        });
        return today;
    }

    /// <summary>False for the row that stands for an empty slot.</summary>
    private static bool IsRealItem(GoodsConfig row) => row.ItemID != 100;

    private static void Enrich(Player player)
    {
        player.GrowTo(20);
        Tour.WinLevelsUpTo(player, Progress.Story[^1].LevelID);
        // The room grows before the goods below are given, and the push tells the client the new
        // size.
        player.Role.Get<Bag>().BoughtRoom = Bag.MostRoom;
        player.Push<CSNotifyBagSizeData>(static push => push.Size = Bag.MostRoom);
        foreach (var money in Tables<CurrencyTypeConfig>.Rows)
            player.Give((CurrencyType)money.CurrencyType, 1_000_000);

        foreach (var goods in Tables<GoodsConfig>.Rows.Where(IsRealItem).Select(static row => Prize.OfItem(row.ItemID, 500)))
        {
            // A prize that turns out to be a currency is skipped, since the loop above has handed
            // out money.
            if (goods.Currency is null)
                player.Give(goods.Item, goods.Count);
        }

        for (var i = 0; i < 40; i++)
            player.Give(Prize.RandomEquipment());
    }
}
