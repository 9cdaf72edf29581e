using ResDef;

namespace Q9Game;

/// <summary>Lists all equipment. Testers request it here.</summary>
public sealed class GMEquipUI : GMItemUI
{
    protected override IEnumerable<GMItem> GetItems() =>
        (ResBinUtil.ReadResBin<EquipConfig>() ?? []).Select(row => new GMItem(row.ItemID, row.Name, row.Description));
}
