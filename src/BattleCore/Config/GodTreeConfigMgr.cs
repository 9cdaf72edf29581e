/*
 * Holds the god tree's parameters, maps, libraries, build levels and position plans, each indexed
 * by the ids that callers look up. Maps and build levels need two keys, and a lookup succeeds only
 * if both match. Unknown keys give null, for the list lookups too, so callers have to check before
 * looping.
 */
namespace BattleCore;

/// <summary>Tables of the god tree levels. GameLogic has a class of the same name: see <see cref="LevelCfgMgr"/>.</summary>
public sealed class GodTreeConfigMgr : FSingleton<GodTreeConfigMgr>
{
    private readonly ParamTable<GodTreeParamConfig> m_dictVal = new(cfg => cfg.FuncID, cfg => cfg.FuncParam);
    private readonly ResDictionary2<uint, uint, GodTreeMapBaseConfig> m_mapBaseCfgDict = new(cfg => cfg.LevelID, cfg => cfg.Difficult);
    private readonly ResDictionaryList<uint, GodTreeShenJiLibraryConfig> m_shenJiLibraryCfgDict = new(cfg => cfg.LibraryID);
    /// <summary>
    /// The number of rows of a build also serves as its maximum level. The levels of a build must
    /// therefore run from 1 without gaps: rows 1 to 5 give 5, but rows 1, 2 and 4 would give 3.
    /// </summary>
    private readonly ResDictionary2<uint, uint, GodTreeBuildDevelopConfig> m_buildDevelopCfgDict = new(cfg => cfg.BuildID, cfg => cfg.BuildLevel);
    private readonly ResDictionaryList<uint, GodTreePositionPlanConfig> m_positionPlanCfgDict = new(cfg => cfg.PlanID);

    public GodTreeMapBaseConfig? GetMapBaseCfg(uint levelId, uint difficult) =>
        m_mapBaseCfgDict.TryGetValue(levelId, difficult, out var cfg) ? cfg : null;

    public List<GodTreeShenJiLibraryConfig>? GetShenJiLibraryCfg(uint libraryId) => m_shenJiLibraryCfgDict.Data.GetValueOrDefault(libraryId);

    public GodTreeBuildDevelopConfig? GetBuildDevelopCfg(uint buildId, uint lv) =>
        m_buildDevelopCfgDict.TryGetValue(buildId, lv, out var cfg) ? cfg : null;

    public List<GodTreePositionPlanConfig>? GetPositionPlanCfg(uint planId) => m_positionPlanCfgDict.Data.GetValueOrDefault(planId);

    /// <summary>Maximum level of a machine.</summary>
    public int GetBuildMaxStrongLv(uint buildId) => m_buildDevelopCfgDict.Data.GetValueOrDefault(buildId)?.Count ?? 0;

    /// <summary>
    /// The enum's number is the FuncID of the row, so the members of GodTreeFuncID must keep the
    /// values used in the table.
    /// </summary>
    public FP GetFloatParam(GodTreeFuncID paramID) => m_dictVal.GetFloatParam((uint)paramID);

    public int GetIntParam(GodTreeFuncID paramID) => m_dictVal.GetIntParam((uint)paramID);
}
