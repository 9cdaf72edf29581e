/*
 * Indexes the rows that describe a level: its map, waves, monster pools, birth places, level-ups
 * and path areas. The lookups are independent of each other, so a caller follows the ids from one
 * table to the next itself. Tables with several rows per key return the list that the table holds,
 * or null for an unknown key; copy such a list before sorting or changing it.
 */
namespace BattleCore;

/// <summary>
/// Tables of the levels. Missing rows give null or 0. GameLogic has a class of the same name for what it shows: battles read
/// tables of their own, so that changes to the client's tables don't affect recorded battles.
/// </summary>
public sealed class LevelCfgMgr : FSingleton<LevelCfgMgr>
{
    /// <summary>
    /// Maps are found by MapID and the base rows below by LevelID; the two ids are separate keys
    /// and must not be mixed up.
    /// </summary>
    private readonly ResDictionary<uint, MapConfig> m_dictLevelCfg = new(cfg => cfg.MapID);
    private readonly ResDictionary<uint, LevelBaseConfig> m_dictLevelBaseCfg = new(cfg => cfg.LevelID);
    private readonly ResDictionaryList<uint, MapGroupConfig> m_mapGroupDicList = new(cfg => cfg.MapGroupId);
    private readonly ResDictionaryList<uint, LevelWaveConfig> m_levelWaveDicList = new(cfg => cfg.LevelID);
    private readonly ResDictionary<uint, WavePoolConfig> m_wavePoolDic = new(cfg => cfg.WavePoolID);
    private readonly ResDictionaryList<uint, WaveMonsterConfig> m_waveMonsters = new(cfg => cfg.PoolID);
    private readonly ResDictionary<uint, BornPoolConfig> m_dicBornPools = new(cfg => cfg.PoolID);
    /// <summary>
    /// The first key selects a level-up table and the second the level in it, so the same level can
    /// have different rows in different tables.
    /// </summary>
    private readonly ResDictionary2<uint, int, BattleLvUpConfig> m_lvUpDictionary = new(cfg => cfg.UpLevelID, cfg => cfg.Lv);
    private readonly ResDictionary<int, TongRenBaseConfig> m_trBaseCfgDic = new(cfg => cfg.WaveID);
    private readonly ResDictionary<uint, ViewChangeConfig> m_viewChgCfgDic = new(cfg => cfg.ViewChgID);
    private readonly ResDictionary2<uint, int, PlayerBornPosConfig> m_playerBornDic = new(cfg => cfg.ID, cfg => cfg.Num);
    private readonly ResDictionary<uint, TongRenZhenParamConfig> m_tongRenParams = new(cfg => cfg.ParamID);
    private readonly ResDictionaryList<uint, MapPathAreaConfig> m_dictMapPathAreaCfg = new(cfg => cfg.LevelID);

    public MapConfig? GetMapCfg(uint mapID) => m_dictLevelCfg.Data.GetValueOrDefault(mapID);

    public LevelBaseConfig? GetLevelBaseCfg(uint levelId) => m_dictLevelBaseCfg.Data.GetValueOrDefault(levelId);

    public List<MapGroupConfig>? GetMapGroupCfgs(uint groupId) => m_mapGroupDicList.Data.GetValueOrDefault(groupId);

    public List<LevelWaveConfig>? GetLevelWaves(uint levelID) => m_levelWaveDicList.Data.GetValueOrDefault(levelID);

    public WavePoolConfig? GetWavePoolConfig(uint id) => m_wavePoolDic.Data.GetValueOrDefault(id);

    public List<WaveMonsterConfig>? GetWaveMonsterList(uint pool) => m_waveMonsters.Data.GetValueOrDefault(pool);

    public BornPoolConfig? GetBronPoolConfig(uint id) => m_dicBornPools.Data.GetValueOrDefault(id);

    /// <summary>
    /// Only an exact level matches. A level beyond the last row gives null and not the last row.
    /// </summary>
    public BattleLvUpConfig? GetLvUpConfig(uint pool, int lv) => m_lvUpDictionary.TryGetValue(pool, lv, out var cfg) ? cfg : null;

    /// <summary>
    /// A result of 0 can mean a missing row as well as a row whose Level is 0.
    /// </summary>
    public int GetWuJinStartLv(int waveID) => m_trBaseCfgDic.Data.GetValueOrDefault(waveID)?.Level ?? 0;

    public ViewChangeConfig? GetViewChangeCfg(uint id) => m_viewChgCfgDic.Data.GetValueOrDefault(id);

    /// <summary>
    /// There is no fallback to another number of players: an id with rows for 1 and 2 players gives
    /// null for 3.
    /// </summary>
    public PlayerBornPosConfig? GetPlayerBornPosConfig(uint id, int playerNum) =>
        m_playerBornDic.TryGetValue(id, playerNum, out var cfg) ? cfg : null;

    /// <summary>
    /// The enum's number is the ParamID of the row. A missing parameter reads as 0, the same as one
    /// that is set to 0.
    /// </summary>
    public int GetWuJinParam(TongRenZhenParam type) => m_tongRenParams.Data.GetValueOrDefault((uint)type)?.ParamValue ?? 0;

    public List<MapPathAreaConfig>? GetMapPathAreaCfg(uint levelId) => m_dictMapPathAreaCfg.Data.GetValueOrDefault(levelId);
}
