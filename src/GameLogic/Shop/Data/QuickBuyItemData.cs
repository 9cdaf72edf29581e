using net;

namespace Q9Game;

/// <summary>An item that can be bought on the spot, wherever it is lacking.</summary>
public sealed class QuickBuyItemData
{
    public uint m_itemID, m_buyedCnt;

    /// <summary>0 is no limit.</summary>
    public uint m_limitCnt;

    public int m_currencyType, m_currencyNum;

    public bool IsSoldOut => GetCanBuyCnt(1) == 0;

    public void UpdateItemData(CSQuickBuyConfigEntry entry) =>
        (m_itemID, m_limitCnt, m_currencyType, m_currencyNum) = (entry.ItemID, entry.limitCnt, entry.CurrencyType, entry.CurrencyNum);

    /// <summary>How many of those that are wanted can be had.</summary>
    public int GetCanBuyCnt(int count) => m_limitCnt == 0 ? count : (int)Math.Min(count, Math.Max(0, (long)m_limitCnt - m_buyedCnt));
}
