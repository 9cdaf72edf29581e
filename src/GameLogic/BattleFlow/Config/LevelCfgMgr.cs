using ResDef;

namespace Q9Game;

/// <summary>What the tables say about chapters and their levels.</summary>
public sealed class LevelCfgMgr : Singleton<LevelCfgMgr>
{
    private readonly ResDictionary<int, ChapterConfig> m_dictChapterCfg = new(static cfg => cfg.ChapterID);
    private readonly ResDictionaryList<ulong, ChapterConfig> m_dictChapterCfgList = new(static cfg => ResBinUtil.Make64Key((uint)cfg.ChapterType, (uint)cfg.Difficult));
    private readonly ResDictionaryList<int, LevelBaseConfig> m_dictListRoomCfg = new(static cfg => cfg.ChapterID);
    private readonly ResDictionary<uint, LevelBaseConfig> m_listLevelBaseCfg = new(static cfg => cfg.LevelID);

    public ChapterConfig? GetChapterCfg(int chapterId) => m_dictChapterCfg.Data.GetValueOrDefault(chapterId);

    public List<ChapterConfig>? GetDiffcultAllChapterCfgs(int difficult, int chapterType) =>
        m_dictChapterCfgList.Data.GetValueOrDefault(ResBinUtil.Make64Key((uint)chapterType, (uint)difficult));

    /// <summary>The chapter that leads to this one.</summary>
    public ChapterConfig? GetPreviousChapterCfg(int chapterId) => m_dictChapterCfg.RawList.Find(cfg => cfg.NextChapterList[0] == chapterId);

    public LevelBaseConfig? GetLevelCfg(uint levelId) => m_listLevelBaseCfg.Data.GetValueOrDefault(levelId);

    public List<LevelBaseConfig>? GetLevelCfgs(int chapterId) => m_dictListRoomCfg.Data.GetValueOrDefault(chapterId);
}
