using ResDef;

namespace PracticeServer;

/// <summary>The price of an upgrade: an item and a currency.</summary>
internal readonly record struct Price(long Item, long Count, long Currency = 0, long Amount = 0)
{
    public bool IsMet(Player player) =>
        (Item == 0 || player.GetOrAddStack((uint)Item).Count >= Count) && (Amount == 0 || player.Role.Money((CurrencyType)Currency) >= Amount);

    public void Charge(Player player) => player.PayStep((uint)Item, Item == 0 ? 0 : (uint)Count, (uint)Currency, (uint)Amount);
}
