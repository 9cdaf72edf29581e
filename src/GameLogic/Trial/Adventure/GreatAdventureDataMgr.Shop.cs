using net;

namespace Q9Game;

/// <summary>
/// The adventure's shop. Purchases in a tier (in messages: floos) unlock the next one, and a number of them earns an extra reward.
/// </summary>
public sealed partial class GreatAdventureDataMgr
{
    public const int TierCount = 5;

    private readonly Dictionary<int, int> m_bought = [];
    private readonly Dictionary<int, bool> m_extrasTaken = [];

    /// <summary>Tiers that the player has viewed since the login.</summary>
    private readonly HashSet<int> m_seenTiers = [];

    /// <summary>The highest tier that is unlocked.</summary>
    private int m_lastUnlockTier;

    private static GreatAdventureRedSaveData NewTiers => ClientSaveData.Instance.GetSaveData<GreatAdventureRedSaveData>();

    public void UpadateGreatAdventureShopData(CSJiangHuExchangeShopData push)
    {
        foreach (var entry in push.CommodityData)
            m_bought[entry.ExchangeID] = entry.BuyCnt;

        var open = push.UnlockFloosData;
        foreach (var entry in open)
            m_extrasTaken[entry.Floos] = entry.IsGetExtraAward != 0;

        var highest = open.LastOrDefault()?.Floos ?? -1;
        if (highest is >= 0 and <= TierCount)
        {
            // The first message after a login has everything: its tiers were unlocked before.
            if (push.bIsAll == 0 && highest > m_lastUnlockTier)
                NewTiers.LastChooseIndexs.AddRange(Enumerable.Range(m_lastUnlockTier + 1, highest - m_lastUnlockTier));

            m_lastUnlockTier = push.bIsAll == 0 ? Math.Max(highest, m_lastUnlockTier) : highest;
        }

        NewTiers.Save();
        UI.RefreshShopShow();
        UI.GreatAdventureRefreshRed();
    }

    /// <summary>Number of purchases in a tier.</summary>
    public int GetGreatAdventureShopItemBuyNum(int tier) =>
        Config.GetCurrTierJhExchangeShopData(tier).Sum(goods => m_bought.GetValueOrDefault(goods.ExchangeID));

    public int GetPurchasesLeft(CSJHExchangeShopCommodityCfg goods) => Math.Max(0, goods.LimitBuyCnt - m_bought.GetValueOrDefault(goods.ExchangeID));

    public bool GetGreatAdventrueShopItemIsUnlock(int tier) =>
        tier == 1 || GetGreatAdventureShopItemBuyNum(tier - 1) >= Config.GetCurrTierJhExchangeUnclokShopData(tier)?.UnlockCurFoolsBuyCnt;

    /// <summary>State of the extra reward for purchases in a tier.</summary>
    public TierState GetExtraState(int tier) =>
        Tier.StateOf(
            m_extrasTaken.GetValueOrDefault(tier),
            GetGreatAdventureShopItemBuyNum(tier) >= Config.GetCurrTierJhExchangeUnclokShopData(tier)?.ExtraBootyNeedBuyCnt);

    public bool IsTierRed(int tier) => GetExtraState(tier) == TierState.Claimable || NewTiers.LastChooseIndexs.Contains(tier)
        || (!m_seenTiers.Contains(tier) && GetGreatAdventrueShopItemIsUnlock(tier) && Config.GetCurrTierJhExchangeShopData(tier).Any(CanBuy));

    /// <summary>Clears the tier's red dot, unless its extra reward is waiting.</summary>
    public void MarkTierSeen(int tier)
    {
        var wasNew = NewTiers.LastChooseIndexs.RemoveAll(other => other == tier) > 0;
        if (wasNew)
            NewTiers.Save();

        if (m_seenTiers.Add(tier) || wasNew)
            UI.GreatAdventureRefreshRed();
    }

    private bool CanBuy(CSJHExchangeShopCommodityCfg goods) => GetPurchasesLeft(goods) > 0 && Cost.Money(goods.CurrencyType, goods.CurrencyCnt).IsMet;
}
