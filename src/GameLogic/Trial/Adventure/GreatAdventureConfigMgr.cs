using net;

namespace Q9Game;

/// <summary>Configuration of the adventure, as the server pushed it. A further push adds entries, or replaces those with the same id.</summary>
public sealed class GreatAdventureConfigMgr : Singleton<GreatAdventureConfigMgr>
{
    /// <summary>Ids of parameters: the item that is a die, and the seconds for a step of the piece.</summary>
    private const int c_diceItemParam = 1, c_stepSecondsParam = 4;

    /// <summary>Goods by tier (in messages: floos) and id, since two tiers may sell the same.</summary>
    private readonly OrderedDictionary<(int Tier, int Id), CSJHExchangeShopCommodityCfg> m_commodities = [];
    private readonly Dictionary<int, CSJHFoolsUnlockEntry> m_tiers = [];
    private readonly OrderedDictionary<int, CSJHActivityGiftCfg> m_gifts = [];
    private readonly OrderedDictionary<int, CSJHActivityTaskEntry> m_tasks = [];
    private readonly Dictionary<int, float> m_params = [];

    /// <summary>The rewards for laps.</summary>
    public CSJHEachBootyEntry[] Milestones { get; private set; } = [];

    public IEnumerable<CSJHActivityGiftCfg> Gifts => m_gifts.Values;

    public IEnumerable<CSJHActivityTaskEntry> Tasks => m_tasks.Values;

    public uint DiceItemId => (uint)m_params.GetValueOrDefault(c_diceItemParam);

    public float StepSeconds => m_params.GetValueOrDefault(c_stepSecondsParam);

    public void UpdateSendJHExchangeShopCfg(CSSendJHExchangeShopCfg push) =>
        StoreEntries(m_commodities, push.CommodityData, static cfg => ((int)cfg.floos, (int)cfg.ExchangeID));

    public void UpdateSendJHEachBootyCfg(CSSendJHEachBootyCfg push) => Milestones = [.. push.EachBootyData];

    public void UpdateSendJHExchangeShopUnlockCfg(CSSendJHExchangeShopUnlockCfg push) =>
        StoreEntries(m_tiers, push.FoolsUnlockData, static cfg => cfg.floos);

    public void UpdateSendJHActivityGiftCfg(CSSendJHActivityGiftCfg push) => StoreEntries(m_gifts, push.GiftData, static cfg => cfg.GiftID);

    public void UpdateSendJHActivityTaskCfg(CSSendJHActivityTaskCfg push)
    {
        StoreEntries(m_tasks, push.TaskData, static cfg => cfg.TaskID);
        GameEvent.Get<IGreatAdventureUI>().RefreshTaskShow();
    }

    public void UpdateSendJHParamCfg(CSSendJiangHuAdventureParamCfg push)
    {
        // FuncVal is the id of a parameter, FuncParam its value.
        foreach (var entry in push.ParamData)
            m_params[entry.FuncVal] = entry.FuncParam;
    }

    public CSJHActivityTaskEntry? ByIdGetTaskData(uint taskId) => m_tasks.GetValueOrDefault((int)taskId);

    public CSJHExchangeShopCommodityCfg[] GetCurrTierJhExchangeShopData(int tier) => [.. m_commodities.Values.Where(cfg => cfg.floos == tier)];

    public CSJHFoolsUnlockEntry? GetCurrTierJhExchangeUnclokShopData(int tier) => m_tiers.GetValueOrDefault(tier);

    private static void StoreEntries<TKey, T>(IDictionary<TKey, T> table, List<T> entries, Func<T, TKey> key)
    {
        foreach (var entry in entries)
            table[key(entry)] = entry;
    }
}
