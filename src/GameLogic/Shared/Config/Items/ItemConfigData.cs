using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The table that an item is in.</summary>
public enum ItemType
{
    ITEM_GOODS = 1,
    ITEM_EQUIP = 2,
    ITEM_ALL = 3,
}

/// <summary>The table row of an item, from the goods or the equipment table, with the properties that both share.</summary>
public sealed class ItemConfigData
{
    private static readonly PerRun<Dictionary<uint, ItemConfigData>> s_itemConfigDataMap = new(static () => []);

    public ItemConfigData(GoodsConfig goods) => (ItemType, GoodsConfig) = (ItemType.ITEM_GOODS, goods);

    public ItemConfigData(EquipConfig equip) => (ItemType, EquipCfg) = (ItemType.ITEM_EQUIP, equip);

    public ItemType ItemType { get; }

    public GoodsConfig? GoodsConfig { get; }

    public EquipConfig? EquipCfg { get; }

    public uint ItemID => GoodsConfig?.ItemID ?? EquipCfg?.ItemID ?? 0;

    /// <summary>Quality of goods; 0 for equipment, of which each piece has the quality that it was forged with.</summary>
    public byte Quality => GoodsConfig?.Quality ?? 0;

    public byte Pinjie => GoodsConfig?.Pinjie ?? 0;

    public string ItemName => GoodsConfig?.Name ?? EquipCfg?.Name ?? "";

    public string IconName => GoodsConfig is { } goods ? PickIcon(goods.IconName_Man, goods.IconName_Women) : PickIcon(EquipCfg?.Icon, EquipCfg?.IconFemale);

    public string Desc => GoodsConfig?.FuncDesc ?? EquipCfg?.Description ?? "";

    public int SubType => GoodsConfig?.ItemType ?? EquipCfg?.Type ?? 0;

    public bool CanCompose => GoodsConfig?.CanCompose == 1;

    /// <summary>Level that the player needs, at least 1.</summary>
    public int WearMinLv => Math.Max(1, (int?)GoodsConfig?.UseLevel ?? EquipCfg?.WearMinLv ?? 1);

    /// <returns>Null for an id that is neither goods nor equipment; the same object for the same id.</returns>
    public static ItemConfigData? GetItemConifgData(uint itemID)
    {
        if (s_itemConfigDataMap.Value.TryGetValue(itemID, out var data))
            return data;

        if (ItemConfigMgr.Instance.GetGoodsConfig((int)itemID) is { } goods)
            data = new(goods);
        else if (ItemConfigMgr.Instance.GetEquipCfg(itemID) is { } equip)
            data = new(equip);
        else
            return null;

        return s_itemConfigDataMap.Value[itemID] = data;
    }

    /// <summary>The icon for the player's sex, if there are two.</summary>
    public static string PickIcon(string? male, string? female) =>
        (DataCenterSys.Instance.m_curPlayerData?.BodyType == RoleBodyType.ROLE_BODY_FEMALE && !string.IsNullOrEmpty(female) ? female : male) ?? "";
}
