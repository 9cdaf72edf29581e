using net;

namespace PracticeServer;

/// <summary>Something that a feature sells for money. The shop takes the order and gives the prizes.</summary>
/// <param name="Type">One of <see cref="ChargeGoods"/>.</param>
/// <param name="Name">In both languages, see <see cref="Player.Words"/>.</param>
public sealed record Ware(uint Id, byte Type, string Name, int Price, params Prize[] Prizes)
{
    public string Desc { get; init; } = "";

    public string Icon { get; init; } = "";

    /// <summary>How often it can be bought; 0 is no limit.</summary>
    public int DailyLimit { get; init; }

    /// <inheritdoc cref="DailyLimit"/>
    public int Limit { get; init; }

    /// <summary>The <see cref="Limit"/> counts anew in each season.</summary>
    public bool IsSeasonal { get; init; }

    /// <summary>How much more than its price it is worth, in percent; for bundles and the spring's packs, the percent to pay.</summary>
    public int Worth { get; init; }

    /// <summary>Refuses a hero who may not buy it now.</summary>
    public Action<Player>? Check { get; init; }

    /// <summary>It is paid, and the hero has its prizes.</summary>
    public Action<Player>? Paid { get; init; }

    /// <summary>Fills in what else the catalogue says of it.</summary>
    public Action<CSGoodsInfoEntry>? Describe { get; init; }

    /// <summary>The catalogue also tells what it cost before.</summary>
    public Ware ReducedTo(int percentToPay) => this with { Worth = percentToPay, Describe = entry => entry.ShowPrice1 = $"{Price * 100 / percentToPay}" };
}

/// <summary>How often a hero has bought each ware: ever, today or in this season, as the record is asked for.</summary>
public sealed class WaresBought
{
    public Dictionary<uint, int> Counts = [];

    public int this[uint ware] => Counts.GetValueOrDefault(ware);
}
