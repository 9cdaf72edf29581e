/*
 * Answers lookups in the tables of chapters, levels, waves, maps, revival prices and rank rewards.
 * Each table is indexed by the key its callers have: some by a unique id, others grouped into
 * lists under a shared id, and levels both ways. Callers usually walk from a chapter to its
 * levels, and from a level to its waves. A lookup by id that finds no row generally gives null,
 * which callers must handle, while parameters and the stage count fall back to a number.
 */
using ResDef;

namespace Q9Game;

/// <summary>Config of chapters, their levels and maps.</summary>
public sealed class LevelCfgMgr : Singleton<LevelCfgMgr>
{
    private readonly ResDictionary<int, ChapterConfig> m_dictChapterCfg = new(static cfg => cfg.ChapterID);
    /// <summary>
    /// Groups chapters under type and difficulty packed into one key. Lookups must pack them in
    /// this same order, type first.
    /// </summary>
    private readonly ResDictionaryList<ulong, ChapterConfig> m_dictChapterCfgList =
        new(static cfg => ResBinUtil.Make64Key((uint)cfg.ChapterType, (uint)cfg.Difficult));
    /// <summary>
    /// One level has several rows here, one for each wave. The highest StageID among them gives the
    /// level's number of stages.
    /// </summary>
    private readonly ResDictionaryList<uint, LevelWaveConfig> m_levelWaveDicList = new(static cfg => cfg.LevelID);
    /// <summary>
    /// Holds levels, despite the name, grouped by chapter. GetLevelBaseCfgByChapterID takes element
    /// 0 as the first level, so the order within a group matters.
    /// </summary>
    private readonly ResDictionaryList<int, LevelBaseConfig> m_dictListRoomCfg = new(static cfg => cfg.ChapterID);
    private readonly ResDictionary<uint, LevelBaseConfig> m_listLevelBaseCfg = new(static cfg => cfg.LevelID);
    /// <summary>
    /// The order within a group matters here as well: GetMapLoopScenePath uses the first entry's
    /// map for the whole group.
    /// </summary>
    private readonly ResDictionaryList<uint, MapGroupConfig> m_dictMapGroupCfg = new(static cfg => cfg.MapGroupId);
    /// <summary>
    /// Holds maps by MapID, not levels, despite the name.
    /// </summary>
    private readonly ResDictionary<uint, MapConfig> m_dictLevelCfg = new(static cfg => cfg.MapID);
    /// <summary>
    /// Needs both the pool and the hero's level. A missing row marks the end of levelling: if a
    /// pool has rows for levels 1 to 9, IsMaxInsideLv is false at 9 and true at 10.
    /// </summary>
    private readonly ResDictionary2<uint, int, BattleLvUpConfig> m_dictBattleLvUpCfg = new(static cfg => cfg.UpLevelID, static cfg => cfg.Lv);
    /// <summary>
    /// The key is the number of the revival, so each further revival in a battle can have its own
    /// price.
    /// </summary>
    private readonly ResDictionary<int, ReliveCostConfig> m_dictReliveCostCfg = new(static cfg => cfg.ReliveCnt);
    private readonly ResList<TongRenRankBootyConfig> m_listTongRenRankBootyConfig = new();
    private readonly ResList<WuGuanRankBootyConfig> m_listWuGuanRankBootyConfig = new();
    private readonly ResList<RoyalRankBootyConfig> m_listRoyalBattleRankBootyConfig = new();
    private readonly ResList<XianDaoRankBootyConfig> m_listXianDaoRankBootyConfig = new();
    /// <summary>
    /// Keyed by the number of the parameter; GetTongRenZhenParam casts its enum value to int to
    /// match.
    /// </summary>
    private readonly ResDictionary<int, TongRenZhenParamConfig> m_tongRenZhenParamConfig = new(static cfg => (int)cfg.ParamID);
    private readonly ResDictionary<int, TongRenBaseConfig> m_tongRenZhenBaseConfig = new(static cfg => cfg.WaveID);
    private readonly ResDictionary<uint, ViewChangeConfig> m_dictViewChangeCfg = new(static cfg => cfg.ViewChgID);

    /// <summary>The level of the world boss that can be fought now.</summary>
    public uint CurWorldBossLevelID { get; set; }

    /// <summary>The endless mode's chapter; 0 without one.</summary>
    public int XYChapterID => m_dictChapterCfg.RawList.Find(static cfg => cfg.ChapterType == (int)ChapterType.CHAPTER_TYPE_TONGREN)?.ChapterID ?? 0;

    public ChapterConfig? GetChapterCfg(int chapterId) => m_dictChapterCfg.Data.GetValueOrDefault(chapterId);

    /// <summary>
    /// Returns a new list, so a caller may sort or filter it without disturbing the table. The rows
    /// themselves are shared and mustn't be changed.
    /// </summary>
    public List<ChapterConfig> GetAllChapterConfig() => [.. m_dictChapterCfg.RawList];

    /// <summary>
    /// The arguments come as difficulty, then type, the reverse of the key's order. Both are ints,
    /// so the compiler won't notice a swap. Unlike GetChaptersByType, this keeps chapters that the
    /// table locks, and it gives null instead of an empty list when nothing matches.
    /// </summary>
    public List<ChapterConfig>? GetDiffcultAllChapterCfgs(int difficult, int chapterType) =>
        m_dictChapterCfgList.Data.GetValueOrDefault(ResBinUtil.Make64Key((uint)chapterType, (uint)difficult));

    /// <summary>The chapters of a type that aren't locked by the table.</summary>
    public List<ChapterConfig> GetChaptersByType(int chapterType) =>
        m_dictChapterCfg.RawList.FindAll(cfg => cfg.ChapterType == chapterType && cfg.IsLocked != 1);

    /// <summary>One chapter in all its difficulties.</summary>
    public List<ChapterConfig> GetChaptersByChapterNum(int chapterType, int chapterNum) =>
        [.. m_dictChapterCfg.RawList.Where(cfg => cfg.ChapterNum == chapterNum && cfg.ChapterType == chapterType).OrderBy(static cfg => cfg.ChapterID)];

    /// <summary>The chapter that leads to this one.</summary>
    public ChapterConfig? GetPreviousChapterCfg(int chapterId) => m_dictChapterCfg.RawList.Find(cfg => cfg.NextChapterList[0] == chapterId);

    public LevelBaseConfig? GetLevelCfg(uint levelId) => m_listLevelBaseCfg.Data.GetValueOrDefault(levelId);

    /// <summary>
    /// Null, not an empty list, for a chapter without levels.
    /// </summary>
    public List<LevelBaseConfig>? GetLevelCfgs(int chapterId) => m_dictListRoomCfg.Data.GetValueOrDefault(chapterId);

    /// <summary>The chapter's first level.</summary>
    public LevelBaseConfig? GetLevelBaseCfgByChapterID(int chapterID) => GetLevelCfgs(chapterID)?[0];

    public List<LevelWaveConfig>? GetLevelWaves(uint levelID) => m_levelWaveDicList.Data.GetValueOrDefault(levelID);

    /// <summary>
    /// Searches the level's waves one by one. Null means that either the level has no waves or none
    /// has this id.
    /// </summary>
    public LevelWaveConfig? GetLevelWaves(uint levelID, uint waveID) => GetLevelWaves(levelID)?.Find(cfg => cfg.WaveID == waveID);

    /// <summary>Number of stages in the level, at least 1.</summary>
    public uint GetMaxLevelStageByLevelId(uint levelID) => Math.Max(1, GetLevelWaves(levelID)?.Max(static cfg => cfg.StageID) ?? 1);

    public List<MapGroupConfig>? GetMapGroupList(uint mapGroupId) => m_dictMapGroupCfg.Data.GetValueOrDefault(mapGroupId);

    public MapConfig? GetMapCfg(uint mapId) => m_dictLevelCfg.Data.GetValueOrDefault(mapId);

    /// <summary>The group's first map: its parallax scenery serves all of them.</summary>
    public MapConfig? GetMapLoopScenePath(uint mapGroupId) => GetMapGroupList(mapGroupId) is [var first, ..] ? GetMapCfg(first.MapId) : null;

    /// <param name="reliveCnt">Which revival of the battle it is, from 1 on.</param>
    public ReliveCostConfig? GetReliveCostCfg(int reliveCnt) => m_dictReliveCostCfg.Data.GetValueOrDefault(reliveCnt);

    /// <param name="pool">The level's UpLevelID.</param>
    /// <param name="lv">The hero's level in the battle.</param>
    public BattleLvUpConfig? GetBattleLvUpConfig(uint pool, int lv) => m_dictBattleLvUpCfg.TryGetValue(pool, lv, out var row) ? row : null;

    /// <summary>Whether a hero can't level up any further in the battle.</summary>
    public bool IsMaxInsideLv(uint pool, int lv) => GetBattleLvUpConfig(pool, lv) is null;

    public List<TongRenRankBootyConfig> GetAllTongRenRankBootyConfig() => m_listTongRenRankBootyConfig.Data;

    public List<WuGuanRankBootyConfig> GetAllWuGuanRankBootyConfig() => m_listWuGuanRankBootyConfig.Data;

    public List<RoyalRankBootyConfig> GetAllRoyalBattleRankBootyConfig() => m_listRoyalBattleRankBootyConfig.Data;

    public List<XianDaoRankBootyConfig> GetAllXianDaoRankBootyConfig() => m_listXianDaoRankBootyConfig.Data;

    /// <summary>
    /// The key is the wave's number, not a level or chapter id.
    /// </summary>
    public TongRenBaseConfig? GetTongRenBaseConfig(int waveId) => m_tongRenZhenBaseConfig.Data.GetValueOrDefault(waveId);

    /// <summary>
    /// A missing parameter reads as 0, so callers can't tell it from one that is set to 0.
    /// </summary>
    public int GetTongRenZhenParam(BattleCore.TongRenZhenParam type) => m_tongRenZhenParamConfig.Data.GetValueOrDefault((int)type)?.ParamValue ?? 0;

    /// <summary>
    /// The table's key is unsigned, hence the cast; an id without a row gives null.
    /// </summary>
    public ViewChangeConfig? GetViewChangeCfg(int viewChgId) => m_dictViewChangeCfg.Data.GetValueOrDefault((uint)viewChgId);
}
