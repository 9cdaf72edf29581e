/*
 * Gives access to the machines' tables: base data, levels, stages, refits, their stars, bonds and
 * single parameters. Tables with one row per id are dictionaries, those with several rows per id
 * are dictionaries of lists that are searched for the level or star. Lookups return null, an empty
 * list or 0 for what isn't there, so callers must expect that. Only the list of bonds also depends
 * on the player's progress, which it asks of ShenJiDataMgr and the bag.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of divine machines.</summary>
public sealed class ShenJiCfgMgr : Singleton<ShenJiCfgMgr>
{
    private readonly ResDictionary<uint, ShenJiBaseConfig> m_dictBaseCfg = new(static cfg => cfg.ShenJiID);
    private readonly ResDictionaryList<uint, ShenJiUpLvConfig> m_dictLevelCfg = new(static cfg => cfg.ShenJiID);
    private readonly ResDictionaryList<uint, ShenJiUpStarConfig> m_dictStageCfg = new(static cfg => cfg.ShenJiID);
    private readonly ResDictionary<uint, ShenJiRefitConfig> m_dictRefitCfg = new(static cfg => cfg.RefitID);
    private readonly ResDictionaryList<uint, ShenJiRefitUpStarConfig> m_dictRefitStarCfg = new(static cfg => cfg.RefitID);
    private readonly ResDictionaryList<uint, ShenJiFetterConfig> m_dictFetterCfg = new(static cfg => cfg.FetterID);
    private readonly ResDictionary<uint, ShenJiFuncConfig> m_dictFuncCfg = new(static cfg => cfg.FuncID);

    /// <summary>Description of a machine's skill; empty for an unknown one.</summary>
    public static string GetSkillDesc(uint? skillId) => SkillConfigMgr.Instance.GetSkillBaseConfig(skillId ?? 0)?.SkillDesc ?? "";

    public List<ShenJiBaseConfig> GetAllShenJiBaseCfg() => m_dictBaseCfg.RawList;

    public ShenJiBaseConfig? GetShenJiBaseCfg(uint shenJiId) => m_dictBaseCfg.Data.GetValueOrDefault(shenJiId);

    /// <summary>
    /// Null if either the machine or the level has no row.
    /// </summary>
    public ShenJiUpLvConfig? GetShenJiUpLvCfg(uint shenJiId, uint level) => m_dictLevelCfg.Data.GetValueOrDefault(shenJiId)?.Find(cfg => cfg.Level == level);

    public ShenJiUpStarConfig? GetShenJiUpStageCfg(uint shenJiId, uint stage) =>
        m_dictStageCfg.Data.GetValueOrDefault(shenJiId)?.Find(cfg => cfg.Star == stage);

    public List<ShenJiRefitConfig> GetAllRefitCfg() => m_dictRefitCfg.RawList;

    public ShenJiRefitConfig? GetRefitCfg(uint refitId) => m_dictRefitCfg.Data.GetValueOrDefault(refitId);

    /// <summary>
    /// An unknown refit gives an empty list, so that GetRefitUpStarCfg can search it without a
    /// check.
    /// </summary>
    public List<ShenJiRefitUpStarConfig> GetRefitStarCfgs(uint refitId) => m_dictRefitStarCfg.Data.GetValueOrDefault(refitId) ?? [];

    public ShenJiRefitUpStarConfig? GetRefitUpStarCfg(uint refitId, uint star) => GetRefitStarCfgs(refitId).Find(cfg => cfg.RefitStar == star);

    public ShenJiFetterConfig? GetShenJiFetterConfig(uint fetterId, int level) =>
        m_dictFetterCfg.Data.GetValueOrDefault(fetterId)?.Find(cfg => cfg.Level == level);

    /// <summary>Ids of the bonds to list. Leaves out those that require only refits which are still hidden.</summary>
    public List<uint> GetFetterIDList() => [.. m_dictFetterCfg.RawList.Select(static cfg => cfg.FetterID).Distinct().Where(id =>
    {
        var level = ShenJiDataMgr.Instance.GetShenJiFetterLv(id);
        // Judges a bond by its next level, or by the current one if there is no higher. With rows
        // for levels 1 to 3, a bond at level 2 uses row 3, and one at level 3 finds no row 4 and
        // uses row 3 again.
        var shown = GetShenJiFetterConfig(id, level + 1) ?? GetShenJiFetterConfig(id, level);
        // One known refit is enough to list the bond; a bond without a matching row is left out.
        return shown?.NeedUpLvInfo.Any(need => IsKnown(GetRefitCfg(need.RefitID))) ?? false;
    })];

    /// <summary>
    /// A missing parameter reads as 0, the same as one set to 0.
    /// </summary>
    public float GetShenJiFuncParam(ShenJiFuncID funcId) => m_dictFuncCfg.Data.GetValueOrDefault((uint)funcId)?.Param ?? 0;

    /// <summary>
    /// The cast cuts off the fraction: 1.9 becomes 1.
    /// </summary>
    public int GetShenJiFuncParamToInt(ShenJiFuncID funcId) => (int)GetShenJiFuncParam(funcId);

    private static bool IsKnown(ShenJiRefitConfig? refit)
    {
        if (refit is null)
            return false;

        // A refit is hidden only if all four fail: it has a ShowType other than 0 and an item to
        // activate it, the player has none of that item, and the refit isn't active. The last test
        // keeps it visible after the item is used up.
        return refit.ShowType == 0
            || refit.ActiveItemID == 0
            || ActorHelper.GetItemNum(refit.ActiveItemID) > 0
            || ShenJiDataMgr.Instance.CheckCurRefitIsActive(refit.RefitID);
    }
}
