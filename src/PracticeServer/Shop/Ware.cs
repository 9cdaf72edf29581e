using net;

namespace PracticeServer;

/// <summary>A pack that a feature sells for silver notes. The shop handles the order and gives the prizes.</summary>
/// <param name="Type">One of <see cref="ChargeGoods"/>.</param>
/// <param name="Name">In both languages, see <see cref="Player.Localize"/>.</param>
public sealed record Ware(uint Id, byte Type, string Name, int Price, params Prize[] Prizes)
{
    public string Desc { get; init; } = "";

    public string Icon { get; init; } = "";

    /// <summary>Number of purchases allowed in a day; 0 for no limit.</summary>
    public int DailyLimit { get; init; }

    /// <summary>Number of purchases allowed in all; 0 for no limit.</summary>
    public int Limit { get; init; }

    /// <summary>Whether <see cref="Limit"/> holds for each season.</summary>
    public bool IsSeasonal { get; init; }

    /// <summary>By how many percent it is worth more than its price. For bundles and spring packs: the percentage of the former price to pay.</summary>
    public int Worth { get; init; }

    /// <summary>Refuses the purchase when the hero can't buy it now.</summary>
    public Action<Player>? Check { get; init; }

    /// <summary>Called when it was paid and the hero has its prizes.</summary>
    public Action<Player>? Paid { get; init; }

    /// <summary>Fills the optional parts of its entry in the catalogue.</summary>
    public Action<CSGoodsInfoEntry>? Describe { get; init; }

    /// <summary>A copy with a discount, which the catalogue shows beside the old price.</summary>
    public Ware ReducedTo(int percentToPay) => this with { Worth = percentToPay, Describe = entry => entry.ShowPrice1 = $"{Price * 100 / percentToPay}" };
}

/// <summary>Amounts of notes for the few windows that divide by 100 in builds for certain regions.</summary>
public static class RegionalAmounts
{
    /// <param name="regions">Those in which the client divides.</param>
    public static int ForClientsOf(this Player player, int notes, params ReadOnlySpan<string> regions) =>
        regions.Contains(player.Server.ClientRegion()) ? 100 * notes : notes;
}

/// <summary>Number of purchases by ware id. There is one record for all time, one for today and one for the season.</summary>
public sealed class WaresBought
{
    public Dictionary<uint, int> Counts = [];

    public int this[uint ware] => Counts.GetValueOrDefault(ware);
}
