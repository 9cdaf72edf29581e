/*
 * Keeps the feast's settings and answers lookups on them. UpdateXianGuoConfigData stores the whole
 * message and also indexes several of its tables by key. ScoreRows, ShowRows and GetItemCfg read
 * the latest message, while the keyed lookups return the row that arrived first for a key. Until a
 * message arrives, lists are empty, parameters are 0 and single rows are null; CfgClear returns to
 * that state.
 */
using net;

namespace Q9Game;

/// <summary>The settings of the fruit feast, which the server sends.</summary>
public sealed partial class FruitsFeastDataMgr
{
    public const CSRankIDCommonList KingRankListType = CSRankIDCommonList.RANKID_PLAYER_XIANGUO_SCORE_RANK;

    /// <summary>Values of ShowType: the first guest, the later ones, and the lines that they say after a very long chain.</summary>
    private const int c_guest = 1, c_otherGuest = 2, c_allClearLines = 3;

    /// <summary>
    /// The ordered dictionaries list their rows in the order in which they first arrived, which
    /// also decides the numbers in the names of the gift packs.
    /// </summary>
    private readonly OrderedDictionary<int, FruitsFeastAchieveInfo> m_FruitsFeastAchieveInfodics = [];
    private readonly OrderedDictionary<uint, FruitsFeastGiftInfo> m_FruitsFeastGiftInfodics = [];
    private readonly OrderedDictionary<int, CSFruitBaseConfigEntry> m_fruitBaseConfigEntry = [];
    private readonly OrderedDictionary<int, CSXianGuoStepAwardConfigEntry> m_XianGuoStepAwardConfigEntrydic = [];
    private readonly Dictionary<uint, CSXianGuoParamConfigEntry> m_ParamConfigdit = [];
    private readonly Dictionary<uint, CSXianGuoItemConfigEntry> m_csXianGuoItemConfig = [];
    private CSNotifyXianGuoConfigData? m_XianGuoConfigData;

    /// <summary>Lowest score that the leaderboard lists.</summary>
    private int m_minScore;

    public CSXianGuoRankBootyConfigEntry[] XianGuoRankBootyConfigs { get; private set; } = [];

    /// <summary>The last rank with a reward.</summary>
    public int RankMax { get; private set; }

    private List<CSXianGuoScoreConfigEntry> ScoreRows => m_XianGuoConfigData?.XianGuoScoreConfigData.Data ?? [];

    private List<CSXianGuoShowConfigEntry> ShowRows => m_XianGuoConfigData?.ShowConfigData.Data ?? [];

    /// <summary>Adds new rows. Known ones stay, as some hold the player's progress.</summary>
    public void UpdateXianGuoConfigData(CSNotifyXianGuoConfigData config)
    {
        // Set first, because GetItemCfg reads its rows from here further down.
        m_XianGuoConfigData = config;
        var achievements = config.XianGuoAchieveConfigData;
        foreach (var row in achievements.Data)
            m_FruitsFeastAchieveInfodics.TryAdd(row.AchieveID, new(row));

        foreach (var row in config.GiftConfigData.Data)
            m_FruitsFeastGiftInfodics.TryAdd(row.GiftID, new(row));

        foreach (var row in config.FruitBaseConfigData.Data)
            m_fruitBaseConfigEntry.TryAdd(row.FruitType, row);

        var stepAwards = config.XianGuoStepCountAwardConfigData;
        foreach (var row in stepAwards.Data)
            m_XianGuoStepAwardConfigEntrydic.TryAdd(row.StepCount, row);

        foreach (var row in config.XianGuoParamConfigData.Data)
            m_ParamConfigdit.TryAdd(row.FuncID, row);

        foreach (var row in GetItemCfg())
            m_csXianGuoItemConfig.TryAdd(row.ItemID, row);

        // Unlike the keyed rows, the rank rewards are replaced as a whole.
        XianGuoRankBootyConfigs = [.. config.XianGuoRankBootyConfigData.Data];
        // Takes the limits from the last row, so the rows must come in rank order. An empty table
        // leaves both values as they were.
        if (XianGuoRankBootyConfigs is [.., var last])
            (RankMax, m_minScore) = (last.RankMax, last.MinScore);
    }

    /// <summary>
    /// A missing parameter gives 0, so callers must cope with 0. Several cast the result to int,
    /// which drops a fraction: 2.5 becomes 2.
    /// </summary>
    public float GetParamConfig(FruitsFeastParam id) => m_ParamConfigdit.GetValueOrDefault((uint)id)?.FuncParam ?? 0;

    public CSFruitBaseConfigEntry? GetFruitBaseConfigEntryByType(int kind) => m_fruitBaseConfigEntry.GetValueOrDefault(kind);

    public CSXianGuoItemConfigEntry? GetItemEntryCfg(uint itemId) => m_csXianGuoItemConfig.GetValueOrDefault(itemId);

    public List<CSXianGuoItemConfigEntry> GetItemCfg() => m_XianGuoConfigData?.XianGuoItemConfigData.Data ?? [];

    public CSXianGuoScoreConfigEntry? GetXianGuoScoreConfigEntryByType(uint showType) => ScoreRows.FirstOrDefault(row => row.ShowType == showType);

    public List<CSXianGuoStepAwardConfigEntry> GetXianGuoStepAwardConfigEntryList() => [.. m_XianGuoStepAwardConfigEntrydic.Values];

    public List<FruitsFeastAchieveInfo> GetFruitsFeastAchieveInfos() => [.. m_FruitsFeastAchieveInfodics.Values];

    public List<FruitsFeastGiftInfo> GetFruitsFeastGiftInfos() => [.. m_FruitsFeastGiftInfodics.Values];

    /// <summary>The guest after a number of steps; 0 for the current one.</summary>
    public CSXianGuoShowConfigEntry? GetNowXianGuoPetShowData(int steps)
    {
        if (XianGuoPlayerData is not { } player)
            return null;

        var taken = steps == 0 ? player.HistorySteps : steps;
        // The last match wins, so the rows must come with rising TriggerParam: with 0, 50 and 100,
        // a player at 70 steps gets the row of 50. The word "or" belongs to the pattern, so both
        // guest types must pass the step test.
        return ShowRows.LastOrDefault(row => row.ShowType is c_guest or c_otherGuest && row.TriggerParam <= taken);
    }

    /// <summary>What the guest says after a chain that clears all normal fruits.</summary>
    public CSXianGuoShowConfigEntry? GetNowAllXianGuoDestroyShowData() => ShowRows.LastOrDefault(static row => row.ShowType == c_allClearLines);

    /// <summary>
    /// Must run before changed rows can replace known ones, as TryAdd would keep the old. It also
    /// drops the achievement and gift objects together with the progress they hold, which then has
    /// to be filled in again.
    /// </summary>
    private void CfgClear()
    {
        m_XianGuoConfigData = null;
        XianGuoRankBootyConfigs = [];
        RankMax = 0;
        m_minScore = 0;
        m_FruitsFeastAchieveInfodics.Clear();
        m_FruitsFeastGiftInfodics.Clear();
        m_fruitBaseConfigEntry.Clear();
        m_XianGuoStepAwardConfigEntrydic.Clear();
        m_ParamConfigdit.Clear();
        m_csXianGuoItemConfig.Clear();
    }
}
