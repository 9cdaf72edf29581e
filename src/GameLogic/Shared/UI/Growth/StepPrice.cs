using ResDef;

namespace Q9Game;

/// <summary>Price of an upgrade: an item, money, or both.</summary>
public readonly record struct StepPrice(uint ItemId, uint ItemCount, uint MoneyType = 0, uint Money = 0)
{
    public CurrencyType Currency => (CurrencyType)MoneyType;

    public Cost Item => Cost.Item(ItemId, ItemCount);

    public Cost[] Costs => [Item, Cost.Money(Currency, Money)];

    public bool HasItems => Item.IsMet;

    public bool HasMoney => Money == 0 || Cost.Money(Currency, Money).IsMet;

    public bool IsMet => HasItems && HasMoney;

    /// <summary>Runs the step if the player can pay. Otherwise reports, or offers for sale, the first thing that is missing.</summary>
    /// <param name="lack">Message about missing items.</param>
    /// <param name="afterPurchase">Also runs the step once the player has bought the missing gold.</param>
    public void RunIfAffordable(Action step, TextDefine lack = TextDefine.ID_TIPS_HORSE_NOT_ENOUGH_ITEM, bool afterPurchase = false)
    {
        if (Costs.All(cost => cost.Check(lack, afterPurchase ? step : null)))
            step();
    }
}
