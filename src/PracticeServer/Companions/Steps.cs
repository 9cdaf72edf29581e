using ResDef;

namespace PracticeServer;

/// <summary>Extension methods for upgrades: paying a step, and checking that a function is open to the hero.</summary>
public static class Steps
{
    /// <summary>Charges an item and a currency for an upgrade; either may be 0.</summary>
    public static void PayStep(this Player player, uint item, uint count, uint currency = 0, uint money = 0)
    {
        if (count > 0)
            player.Pay(item, count);

        if (money > 0)
            player.Pay((CurrencyType)currency, money);
    }

    /// <summary>Charges the first of these items that the hero has enough of.</summary>
    public static void PayEither(this Player player, params (uint Item, uint Count)[] ways)
    {
        var real = Array.FindAll(ways, static way => way.Item != 0);
        var (item, count) = real.FirstOrDefault(way => player.Role.Has(way.Item, way.Count), real[0]);
        player.Pay(item, count);
    }

    /// <summary>Refuses the request until the hero has unlocked the function; never for none.</summary>
    public static void MustHaveOpened(this Player player, FuncType? func) =>
        Refusal.Unless(FuncOpenRules.IsOpen(player.Role, func), RefusalReason.NotYet);

    /// <summary>Refuses the request until the hero has reached the level, which the player is told.</summary>
    public static void MustHaveReached(this Player player, long level)
    {
        if (player.Role.Base.Level < level)
            throw new Refusal(RefusalReason.HeroLevelFirst, level);
    }

    public static IEnumerable<ResAttrImpactData> Times(this IEnumerable<ResAttrImpactData> attrs, float factor) =>
        attrs.Select(attr => new ResAttrImpactData { DataType = attr.DataType, AddType = attr.AddType, Value = attr.Value * factor });
}
