/*
 * Gives access to the god tree's tables. Those in a ResDictionaryList group several rows under one
 * ID, such as a map's difficulties or a build's levels, while the others are plain lists that are
 * searched from the start or end. Lookups that miss return an empty list, null or a default
 * number, so callers need no check for the ID itself.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the god tree.</summary>
public sealed class GodTreeConfigMgr : Singleton<GodTreeConfigMgr>
{
    private readonly ResDictionaryList<uint, GodTreeMapBaseConfig> m_maps = new(static cfg => cfg.MapID);
    private readonly ResDictionaryList<uint, GodTreeShenJiLibraryConfig> m_libraries = new(static cfg => cfg.LibraryID);
    private readonly ResDictionaryList<uint, GodTreeBuildDevelopConfig> m_builds = new(static cfg => cfg.BuildID);
    private readonly ResDictionaryList<uint, GodTreeArrowConfig> m_arrows = new(static cfg => cfg.ArrowId);
    private readonly ResList<GodTreeSkillConfig> m_skills = new();
    private readonly ResList<GodTreeAchieveConfig> m_achievements = new();
    private readonly ResList<GodTreeAchieveLevelAwardConfig> m_achieveLevels = new();
    private readonly ResList<GodTreeRankAwardConfig> m_ranks = new();
    private readonly ResList<GodTreeParamConfig> m_params = new();

    public List<GodTreeAchieveConfig> GodTreeAchieveConfigs => m_achievements.Data;

    public List<GodTreeRankAwardConfig> GodTreeRankList => m_ranks.Data;

    public List<GodTreeMapBaseConfig> GetAllMapBaseConfigs() => m_maps.RawList;

    /// <summary>The difficulties of a map. Between two periods of the event, when there is no map, those of the first one.</summary>
    public List<GodTreeMapBaseConfig> GetMapBaseConfigsByMapId(uint mapId) =>
        m_maps.Data.GetValueOrDefault(mapId) ?? m_maps.Data.OrderBy(static map => map.Key).FirstOrDefault().Value ?? [];

    public List<GodTreeShenJiLibraryConfig> GetShenJiLibraryConfigsByLibraryID(uint libraryId) => m_libraries.Data.GetValueOrDefault(libraryId) ?? [];

    public List<GodTreeSkillConfig> GetGodTreeSkillConfigs() => m_skills.Data;

    /// <summary>
    /// Finds the build's rows first, then the one for the level. Null if either is missing.
    /// </summary>
    public GodTreeBuildDevelopConfig? GetBuildDevelopCfg(uint refitId, uint level) =>
        m_builds.Data.GetValueOrDefault(refitId)?.Find(cfg => cfg.BuildLevel == level);

    public List<GodTreeArrowConfig> GetArrowCfgs(uint arrowId) => m_arrows.Data.GetValueOrDefault(arrowId) ?? [];

    public List<GodTreeAchieveLevelAwardConfig> GetAllAchieveLevelCfg() => m_achieveLevels.Data;

    /// <summary>
    /// Null for a level without a row. GodTreeAchieveUI relies on this to recognise the highest
    /// level.
    /// </summary>
    public GodTreeAchieveLevelAwardConfig? GetAchieveLevelAwardConfigByLevel(uint level) => m_achieveLevels.Data.Find(cfg => cfg.Level == level);

    /// <summary>
    /// Needs rows in ascending order of NeedAchieveVal, since the search stops at the first one
    /// that is too high. With 0, 100 and 250 for levels 1 to 3, a merit of 160 gives level 2. Below
    /// the first requirement the result is still 1.
    /// </summary>
    public uint GetGodTreeAchieveLevelByCntExp(uint merit) => m_achieveLevels.Data.TakeWhile(cfg => cfg.NeedAchieveVal <= merit).LastOrDefault()?.Level ?? 1;

    /// <summary>
    /// The last row wins if an ID occurs twice; a missing one gives 0.
    /// </summary>
    public float GetFloatParam(GodTreeFuncID id) => m_params.Data.FindLast(cfg => cfg.FuncID == (uint)id)?.FuncParam ?? 0;

    /// <summary>
    /// Cuts off the fraction, so 2.9 becomes 2.
    /// </summary>
    public int GetIntParam(GodTreeFuncID id) => (int)GetFloatParam(id);
}
