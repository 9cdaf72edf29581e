using System.Runtime.InteropServices;
using ResDef;

namespace PracticeServer;

/// <summary>The currencies that aren't part of the hero's base data.</summary>
public sealed class Purse
{
    public Dictionary<CurrencyType, uint> Amounts = [];
}

/// <summary>Adds currencies to heroes and charges them. A request that the hero can't pay for is refused.</summary>
public static class Currencies
{
    /// <summary>The hero's amount of a currency, to be read or changed. A change isn't sent to the client.</summary>
    public static ref uint Money(this Role role, CurrencyType currency)
    {
        switch (currency)
        {
            case CurrencyType.CURRENCY_GOLD: return ref role.Base.Gold;
            case CurrencyType.CURRENCY_DIAMOND: return ref role.Base.Diamond;
            case CurrencyType.CURRENCY_STMA: return ref role.Base.Stma;
            case CurrencyType.CURRENCY_EXTRA_STMA: return ref role.Base.ExtraStma;
            case CurrencyType.CURRENCY_FREERELIVE: return ref role.Base.FreeRelive;
            case CurrencyType.CURRENCY_XIANJUN_BAOJIN: return ref role.Base.XianJunBaoJing;
            case CurrencyType.CURRENCY_ARCHERY_POINT: return ref role.Base.ArcheryPoint;
            default: return ref CollectionsMarshal.GetValueRefOrAddDefault(role.Get<Purse>().Amounts, currency, out _);
        }
    }

    /// <summary>Charges an amount and counts it as spent.</summary>
    public static void Pay(this Player player, CurrencyType currency, uint amount)
    {
        player.Charge(currency, amount);
        player.CountSpending(currency, amount);
    }

    /// <summary>Charges an amount that doesn't count as spent yet, because it may be given back.</summary>
    public static void Charge(this Player player, CurrencyType currency, uint amount)
    {
        if (player.Role.Money(currency) < amount)
            throw new Refusal(RefusalReason.NotEnough);

        player.Role.Money(currency) -= amount;
        player.Push(currency);
    }

    /// <summary>Counts a charged amount as spent, for tasks, events and rankings.</summary>
    public static void CountSpending(this Player player, CurrencyType currency, uint amount)
    {
        if (currency == CurrencyType.CURRENCY_GOLD)
            player.CountDeed(Deed.SpendGold, (int)amount);

        if (currency == CurrencyType.CURRENCY_DIAMOND)
            player.CountDeed(Deed.SpendDiamond, (int)amount);

        if (currency == CurrencyType.CURRENCY_STMA)
            player.CountDeed(Deed.SpendStamina, (int)amount);
    }

    /// <param name="price">The parameter that holds the price.</param>
    /// <param name="purchase">Number of this purchase, from 1. Beyond the last price that one applies.</param>
    public static void Pay(this Player player, FuncIdDef price, int purchase)
    {
        var (currency, amount) = PriceOf(price, purchase);
        player.Pay(currency, amount);
    }

    /// <inheritdoc cref="Pay(Player, FuncIdDef, int)"/>
    public static (CurrencyType Currency, uint Amount) PriceOf(FuncIdDef price, int purchase)
    {
        var steps = Tables<LadderPriceConfig>.Rows.Where(row => row.PriceID == (int)Params.Of(price) && row.Num <= purchase);
        var step = steps.MaxBy(static row => row.Num) ?? throw new Refusal(RefusalReason.TooMany);
        return ((CurrencyType)step.CurrencyType, (uint)step.CurrencyNum);
    }

    public static void Give(this Player player, CurrencyType currency, uint amount)
    {
        ref var have = ref player.Role.Money(currency);
        have = (uint)Math.Min(int.MaxValue, (long)have + amount);
        player.Push(currency);
    }

    /// <summary>Sends the amount of a currency for which the protocol has no message of its own.</summary>
    public static void PushAmount(this Player player, CurrencyType currency) =>
        player.Push<net.CSNotifyCurrencyChange>(push => (push.CurrencyType, push.CurrencyCnt) = ((int)currency, player.Role.Money(currency)));

    /// <summary>Sends the amount to the client, and tells the features that it has changed.</summary>
    public static void Push(this Player player, CurrencyType currency)
    {
        if (!player.Role.Get<Purse>().Amounts.ContainsKey(currency))
            player.PushBase();

        RequestDispatcher.Features.TryForEach(feature => feature.OnCurrencyChanged(player, currency));
    }
}
