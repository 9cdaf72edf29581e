/*
 * Gives read access to the grotto's tables, each keyed by the id its users hold. A run leads from
 * a tier to a board's GridID, from there to the cells, and from an opened cell's ID to its
 * content, whose ConcreteID may name a special item. Lookups of single rows return null for an
 * unknown id, and lookups of lists return an empty list.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the grotto's tiers, boards and finds.</summary>
public sealed class MysticalGrottoConfigMgr : Singleton<MysticalGrottoConfigMgr>
{
    /// <summary>
    /// Many rows share a GridID, one for each cell, so this key leads to a list, while m_layouts
    /// has one row for each board.
    /// </summary>
    private readonly ResDictionaryList<uint, MysticalGrottoGridContentConfig> m_cells = new(static cfg => cfg.GridID);
    private readonly ResDictionary<uint, MysticalGrottoGridWeightConfig> m_layouts = new(static cfg => cfg.GridID);
    private readonly ResDictionary<int, MysticalGrottoShowBootyConfig> m_previews = new(static cfg => cfg.Tier);
    private readonly ResDictionary<uint, MysticalGrottoParamConfig> m_params = new(static cfg => cfg.ParamID);
    private readonly ResDictionary<uint, MysticalGrottoCostConfig> m_contents = new(static cfg => cfg.ID);
    private readonly ResDictionary<uint, MysticalGrottoBaseConfig> m_tiers = new(static cfg => cfg.Tier);
    private readonly ResDictionary<uint, MysticalGrottoSpecialItemConfig> m_items = new(static cfg => cfg.SpecialItemID);
    private readonly ResDictionaryList<uint, MysticalGrottoEventConfig> m_events = new(static cfg => cfg.LevelID);
    private readonly ResList<MysticalGrottoGiftConfig> m_gifts = new();
    private readonly ResList<MysticalGrottoRankBootyConfig> m_rankPrizes = new();
    private readonly ResList<MysticalGrottoTierBootyConfig> m_tierPrizes = new();

    public List<MysticalGrottoGiftConfig> Gifts => m_gifts.Data;

    public List<MysticalGrottoRankBootyConfig> MysticalGrottoRankList => m_rankPrizes.Data;

    public List<MysticalGrottoTierBootyConfig> MysticalGrottoBootyList => m_tierPrizes.Data;

    public MysticalGrottoBaseConfig? GetGrottoBaseCfgByID(uint tier) => m_tiers.Data.GetValueOrDefault(tier);

    public MysticalGrottoGridWeightConfig? GetGrottoGridWeightcfgByID(uint gridId) => m_layouts.Data.GetValueOrDefault(gridId);

    /// <summary>Cells of a board, row by row.</summary>
    public List<MysticalGrottoGridContentConfig> GetGrottoGridContentCfgByID(uint gridId) => m_cells.Data.GetValueOrDefault(gridId) ?? [];

    public MysticalGrottoCostConfig? GetGrottoCostCfgByID(uint id) => m_contents.Data.GetValueOrDefault(id);

    public MysticalGrottoSpecialItemConfig? GetGrottoSpecialItemConfig(uint id) => m_items.Data.GetValueOrDefault(id);

    public MysticalGrottoShowBootyConfig? GetGrottoShowBootyByTier(int tier) => m_previews.Data.GetValueOrDefault(tier);

    public List<MysticalGrottoEventConfig> GetMysticalGrottoEventConfigList(uint levelId) => m_events.Data.GetValueOrDefault(levelId) ?? [];

    /// <summary>
    /// A missing parameter counts as 0, the same as one that is set to 0.
    /// </summary>
    public int GetParam(MysticalGrottoParam id) => m_params.Data.GetValueOrDefault((uint)id)?.ParamValue ?? 0;

    /// <summary>Price of the next purchase.</summary>
    /// <param name="made">Number of purchases so far.</param>
    public Cost GetPrice(MysticalGrottoParam priceList, uint made)
    {
        // The parameter holds the id of a price ladder, not a price. Steps count from 1: after 0
        // purchases step 1 applies, after 2 purchases step 3.
        var step = LadderPriceCfgMgr.Instance.GetLadderPriceCfg(GetParam(priceList), (int)made + 1);
        // Without a matching step the result is a price of 0 diamonds, so callers needn't handle
        // null.
        return step is null ? Cost.Money(CurrencyType.CURRENCY_DIAMOND, 0) : Cost.Money(step.CurrencyType, step.CurrencyNum);
    }
}
