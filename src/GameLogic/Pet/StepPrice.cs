using ResDef;

namespace Q9Game;

/// <summary>What a step of growth takes: an item, money, or both.</summary>
public readonly record struct StepPrice(uint ItemId, uint ItemCount, uint MoneyType = 0, uint Money = 0)
{
    public CurrencyType Currency => (CurrencyType)MoneyType;

    public Cost[] Costs => [Cost.Item(ItemId, ItemCount), Cost.Money(Currency, Money)];

    public bool HasItems => Cost.Item(ItemId, ItemCount).IsMet;

    public bool HasMoney => Money == 0 || Cost.Money(Currency, Money).IsMet;

    public bool IsHeld => HasItems && HasMoney;

    /// <summary>Takes the step, or tells what is missing. Money that is bought for it takes the step, too.</summary>
    public void Spend(Action step)
    {
        if (Cost.Item(ItemId, ItemCount).Check() && (Money == 0 || ActorHelper.CheckCurrencyEnough(Currency, Money, true, step))) step();
    }
}
