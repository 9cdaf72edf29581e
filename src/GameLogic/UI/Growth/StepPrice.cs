using ResDef;

namespace Q9Game;

/// <summary>What a step of growth takes: an item, money, or both.</summary>
public readonly record struct StepPrice(uint ItemId, uint ItemCount, uint MoneyType = 0, uint Money = 0)
{
    public CurrencyType Currency => (CurrencyType)MoneyType;

    public Cost Item => Cost.Item(ItemId, ItemCount);

    public Cost[] Costs => [Item, Cost.Money(Currency, Money)];

    public bool HasItems => Item.IsMet;

    public bool HasMoney => Money == 0 || Cost.Money(Currency, Money).IsMet;

    public bool IsHeld => HasItems && HasMoney;

    /// <summary>Takes the step, or sees to the first thing that is missing: the item, then the money.</summary>
    /// <param name="lack">What is said of too few items.</param>
    /// <param name="goesOn">Gold that is bought for it takes the step, too.</param>
    public void Spend(Action step, TextDefine lack = TextDefine.ID_TIPS_HORSE_NOT_ENOUGH_ITEM, bool goesOn = false)
    {
        if (Costs.All(cost => cost.Check(lack, goesOn ? step : null))) step();
    }
}
