using net;

namespace Q9Game;

/// <summary>A quick offer: an item that can be bought wherever the player lacks it.</summary>
public sealed class QuickBuyItemData
{
    public uint m_itemID, m_buyedCnt;

    /// <summary>0 is no limit.</summary>
    public uint m_limitCnt;

    public int m_currencyType, m_currencyNum;

    public bool IsSoldOut => GetCanBuyCnt(1) == 0;

    public void UpdateItemData(CSQuickBuyConfigEntry entry)
    {
        m_itemID = entry.ItemID;
        m_limitCnt = entry.limitCnt;
        m_currencyType = entry.CurrencyType;
        m_currencyNum = entry.CurrencyNum;
    }

    /// <summary>How many of the wanted count the limit still allows.</summary>
    public int GetCanBuyCnt(int count) => m_limitCnt == 0 ? count : (int)Math.Min(count, Math.Max(0, (long)m_limitCnt - m_buyedCnt));
}
