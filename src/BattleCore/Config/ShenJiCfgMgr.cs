/*
 * Looks up machines and their refits, each with a base row by id and a star row by id and star.
 * Rows that don't exist come back as null, parameters as 0. The parameter table is read during
 * construction, which throws if no driver is registered.
 */
namespace BattleCore;

/// <summary>Tables of the war machines that players summon.</summary>
public sealed class ShenJiCfgMgr : FSingleton<ShenJiCfgMgr>
{
    private readonly ParamTable<ShenJiFuncConfig> m_dictVal = new(cfg => cfg.FuncID, cfg => cfg.Param);
    private readonly ResDictionary<uint, ShenJiBaseConfig> m_dictBaseCfg = new(cfg => cfg.ShenJiID);
    private readonly ResDictionary<uint, ShenJiRefitConfig> m_dictRefitCfg = new(cfg => cfg.RefitID);
    private readonly ResDictionary2<uint, uint, ShenJiUpStarConfig> m_dictUpStarCfg = new(cfg => cfg.ShenJiID, cfg => cfg.Star);
    private readonly ResDictionary2<uint, uint, ShenJiRefitUpStarConfig> m_dictRefitUpStarCfg = new(cfg => cfg.RefitID, cfg => cfg.RefitStar);

    public ShenJiBaseConfig? GetBaseCfg(uint shenJiId) => m_dictBaseCfg.Data.GetValueOrDefault(shenJiId);

    public ShenJiRefitConfig? GetRefitCfg(uint refitId) => m_dictRefitCfg.Data.GetValueOrDefault(refitId);

    /// <summary>
    /// Both parts of the key must match: a star without its own row gives null, not the row of a
    /// lower star.
    /// </summary>
    public ShenJiUpStarConfig? GetUpStarCfg(uint shenJiId, uint star) =>
        m_dictUpStarCfg.TryGetValue(shenJiId, star, out var cfg) ? cfg : null;

    public ShenJiRefitUpStarConfig? GetRefitUpStarCfg(uint refitId, uint star) =>
        m_dictRefitUpStarCfg.TryGetValue(refitId, star, out var cfg) ? cfg : null;

    public FP GetFloatParam(ShenJiFuncID paramID) => m_dictVal.GetFloatParam((uint)paramID);
}
