using ResDef;

namespace Q9Game;

/// <summary>Balances of currencies that aren't stored in <see cref="PlayerData"/>. Their features register a function that returns the amount.</summary>
public sealed class FeatureMoney : Singleton<FeatureMoney>
{
    private readonly Dictionary<CurrencyType, Func<uint>> m_amounts = [];

    public void Register(CurrencyType type, Func<uint> amount) => m_amounts[type] = amount;

    public uint GetAmount(CurrencyType type) => m_amounts.GetValueOrDefault(type)?.Invoke() ?? 0;
}
