using ResDef;

namespace PracticeServer;

/// <summary>
/// Payments during a battle, for revives and for other skills. They are given back if the battle begins again, its result is refused or the game crashes.
/// So they only count as spent when it ends: otherwise a hero could spend the same jade again and again.
/// </summary>
public static class BattlePayments
{
    public static void PayInBattle(this Player player, CurrencyType currency, uint amount)
    {
        player.Charge(currency, amount);
        var paid = player.OpenBattle().PaidMoney;
        paid[currency] = paid.GetValueOrDefault(currency) + amount;
    }

    /// <inheritdoc cref="Currencies.Pay(Player, FuncIdDef, int)"/>
    public static void PayInBattle(this Player player, FuncIdDef price, int purchase)
    {
        var (currency, amount) = Currencies.PriceOf(price, purchase);
        player.PayInBattle(currency, amount);
    }

    /// <summary>Charges one item.</summary>
    public static void PayInBattle(this Player player, uint itemId)
    {
        player.Pay(itemId, 1);
        var paid = player.OpenBattle().PaidGoods;
        paid[itemId] = paid.GetValueOrDefault(itemId) + 1;
    }

    /// <summary>
    /// Gives back the price of a revive in a team battle that his client hasn't sent to the relay: it hasn't heard that he has paid, or was closed.
    /// </summary>
    public static void ReturnUnusedRevive(this Player player)
    {
        var battle = player.OpenBattle();
        if (battle.RevivePrice is not var (currency, amount) || !player.Server.Arena.TakeRevive(battle, player.RoleId))
            return;

        player.Role.Money(currency) += amount;
        player.Push(currency);
        battle.PaidMoney[currency] -= amount;
        battle.RevivePrice = null;
        battle.Relives--;
    }

    /// <summary>Counts a battle's payments as spent.</summary>
    public static void CountPayments(this Player player, OpenBattle battle)
    {
        foreach (var (currency, amount) in battle.PaidMoney)
            player.CountSpending(currency, amount);
    }

    /// <summary>Gives back what a hero has paid in a battle.</summary>
    /// <param name="hero">He may be offline: a team battle begins again as soon as one of its players returns.</param>
    public static void ReturnPayments(this GameServer server, Role hero, OpenBattle battle)
    {
        var player = server.FindPlayer(hero.Base.RoleID);
        hero.CopyBase();
        foreach (var (currency, amount) in battle.PaidMoney)
        {
            hero.Money(currency) += amount;
            player?.Push(currency);
        }

        foreach (var (itemId, count) in battle.PaidGoods)
        {
            var stack = hero.GetOrAddStack(itemId);
            stack.Count += count;
            player?.Push(stack);
        }

        if (battle.GiftRelives > 0)
            AdVideoRules.ReturnRevives(hero, battle.GiftRelives, player);
    }

    /// <summary>Gives back what a hero has paid in a battle that begins again, and offers him all revives and rerolls again.</summary>
    public static void ResetPayments(this GameServer server, Role hero, OpenBattle battle)
    {
        server.ReturnPayments(hero, battle);
        battle.Relives = 0;
        battle.GiftRelives = 0;
        battle.SkillOffers = 0;
        battle.FirstSkills = 0;
        battle.PaidMoney = [];
        battle.PaidGoods = [];
    }
}
