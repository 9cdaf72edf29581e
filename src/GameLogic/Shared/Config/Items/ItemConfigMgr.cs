/*
 * Looks up goods, stones, currencies and ways to get items by id, giving null where no row exists.
 * Going from a BootyItemType to its item has no table keyed for it, so that lookup searches the
 * currency rows once and remembers the result.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of goods, equipment and its upgrades, gems, fashions and currencies.</summary>
public sealed partial class ItemConfigMgr : Singleton<ItemConfigMgr>
{
    /// <summary>
    /// Keys are cast to int because GetGoodsConfig takes an int id.
    /// </summary>
    private readonly ResDictionary<int, GoodsConfig> m_dictGoodsConfig = new(cfg => (int)cfg.ItemID);
    private readonly ResDictionary<uint, GetGoodsWayConfig> m_dictGetGoodsWayConfig = new(cfg => cfg.WayId);
    private readonly ResDictionary<uint, ItemComposeConfig> m_dictItemComposeCfg = new(cfg => cfg.SrcItemID);
    private readonly ResDictionary<uint, StoneConfig> m_dictStoneCfg = new(cfg => cfg.ItemID);
    private readonly ResDictionary<uint, CurrencyTypeConfig> m_dicCurrencyTypeCfg = new(cfg => cfg.CurrencyType);
    /// <summary>
    /// Filled by GetItemIdByBootyItemType with the types it has found.
    /// </summary>
    private readonly Dictionary<BootyItemType, uint> m_dicBootyTypeToItemId = [];

    public GoodsConfig? GetGoodsConfig(int itemID) => m_dictGoodsConfig.Data.GetValueOrDefault(itemID);

    /// <summary>
    /// Returns a new list, so callers may sort or filter it without touching the table;
    /// GetStoneCfgs returns the table's own list.
    /// </summary>
    public List<GoodsConfig> GetAllGoosdCfg() => [.. m_dictGoodsConfig.RawList];

    public GetGoodsWayConfig? GetGetGoodsWayConfig(uint wayId) => m_dictGetGoodsWayConfig.Data.GetValueOrDefault(wayId);

    /// <summary>Ids of the ways to get an item.</summary>
    public List<uint> GetGoodsWayIdList(int itemId) => [.. (GetGoodsConfig(itemId)?.GetWayList ?? []).Where(way => way != 0)];

    /// <summary>How several pieces of an item are combined into another item.</summary>
    public ItemComposeConfig? GetItemComposCfg(uint itemId) => m_dictItemComposeCfg.Data.GetValueOrDefault(itemId);

    public List<StoneConfig> GetStoneCfgs() => m_dictStoneCfg.RawList;

    public StoneConfig? GetStoneCfg(uint stoneId) => m_dictStoneCfg.Data.GetValueOrDefault(stoneId);

    public ResDictionary<uint, StoneConfig> GetStoneConfigDict() => m_dictStoneCfg;

    public CurrencyTypeConfig? GetCurrencyTypeCfg(CurrencyType type) => m_dicCurrencyTypeCfg.Data.GetValueOrDefault((uint)type);

    /// <summary>The item that represents a currency; 0 if there is none.</summary>
    public uint GetItemIdByCurrencyType(CurrencyType type) => GetCurrencyTypeCfg(type)?.ItemId ?? 0;

    /// <inheritdoc cref="GetItemIdByCurrencyType"/>
    public uint GetItemIdByBootyItemType(BootyItemType type)
    {
        if (m_dicBootyTypeToItemId.TryGetValue(type, out var itemId))
            return itemId;

        // The first currency row with this BootyType wins. A miss is not remembered, so an unknown
        // type searches all rows again on each call.
        if (m_dicCurrencyTypeCfg.RawList.Find(cfg => cfg.BootyType == (uint)type) is not { } currency)
            return 0;

        return m_dicBootyTypeToItemId[type] = currency.ItemId;
    }
}
