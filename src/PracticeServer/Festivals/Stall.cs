using ResDef;

namespace PracticeServer;

/// <param name="WareId">Shop id of a pack sold for notes; 0 for a pack sold for jade.</param>
/// <param name="Price">In notes or jade.</param>
/// <param name="Limit">How often a hero can buy it in a season.</param>
public sealed record StallPack(string Name, uint WareId, uint Price, uint Limit, params Prize[] Prizes);

/// <summary>The packs of a festival, numbered from 1.</summary>
public sealed record Stall(TallyPage Bought, params StallPack[] Packs)
{
    /// <summary>Sells a pack for jade. Those for notes are sold as <see cref="Wares"/>.</summary>
    public Prize[] Sell(Player player, uint number)
    {
        var pack = Packs.ElementAtOrDefault((int)number - 1);
        Refusal.Unless(pack is { WareId: 0 }, RefusalReason.NoSuchThing);
        Bought.Of(player).Increase(number, limit: pack.Limit);
        player.Pay(CurrencyType.CURRENCY_DIAMOND, pack.Price);
        return pack.Prizes;
    }

    public IEnumerable<Ware> Wares(byte type) => Packs
        .Select((pack, i) => new Ware(pack.WareId, type, pack.Name, (int)pack.Price, pack.Prizes)
        {
            Check = player => Refusal.Unless(Bought.Of(player)[i + 1] < pack.Limit, RefusalReason.TooMany),
            Paid = player => Bought.Of(player)[i + 1]++,
        })
        .Where(static ware => ware.Id != 0);
}
