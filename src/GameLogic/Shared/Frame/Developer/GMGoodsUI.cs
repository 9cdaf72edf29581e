using ResDef;

namespace Q9Game;

/// <summary>Lists all goods. Testers request them here.</summary>
public sealed class GMGoodsUI : GMItemUI
{
    protected override IEnumerable<GMItem> GetItems() =>
        (ResBinUtil.ReadResBin<GoodsConfig>() ?? []).Select(row => new GMItem(row.ItemID, row.Name, row.Desc));
}
