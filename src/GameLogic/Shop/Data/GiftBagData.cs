using net;

namespace Q9Game;

/// <summary>A pack that is sold for money.</summary>
public sealed class GiftBagData(CSGoodsInfoEntry entry)
{
    public CSGoodsInfoEntry Entry => entry;

    public uint GoodsID => entry.GoodsID;

    public int SortVal => entry.SortID;

    public string Name => entry.Name;

    public string Desc => entry.Desc;

    public int Price => entry.Price;

    /// <summary>The percentage by which the pack's worth exceeds its price.</summary>
    public int GreatValue => entry.DiscountRate;

    public CSBootyAwardList BootyList => entry.BootyList;

    /// <summary>How many can be bought a day; 0 is no limit.</summary>
    public int DailyLimitNum => entry.DailyLimitNum;

    /// <summary>How many can ever be bought; 0 is no limit.</summary>
    public int HisLimitNum => entry.HisLimitNum;

    public int UnlockChapter => entry.ChapterLimit;

    public string BGIconName => entry.BG;

    public string PriceText => entry.PriceText();
}
