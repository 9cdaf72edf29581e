/*
 * Offers each EquipConfig row as a GMItem; a null table gives none.
 */
using ResDef;

namespace Q9Game;

public sealed class GMEquipUI : GMItemUI
{
    protected override IEnumerable<GMItem> GetItems() =>
        (ResBinUtil.ReadResBin<EquipConfig>() ?? []).Select(row => new GMItem(row.ItemID, row.Name, row.Description));
}
