using ResDef;

namespace Q9Game;

/// <summary>Table of prices that change with each purchase.</summary>
public sealed class LadderPriceCfgMgr : Singleton<LadderPriceCfgMgr>
{
    private readonly ResDictionary2<int, int, LadderPriceConfig> m_dicLadderPriceCfg = new(static cfg => cfg.PriceID, static cfg => cfg.Num);

    /// <param name="num">Number of the purchase, from 1. After the last step the price stays the same.</param>
    public LadderPriceConfig? GetLadderPriceCfg(int id, int num) => m_dicLadderPriceCfg.Data.TryGetValue(id, out var steps) && steps.Count > 0
        ? steps.GetValueOrDefault(Math.Min(num, steps.Keys.Max()))
        : null;
}
