/*
 * Looks up machines, refits and numeric settings by id, giving null for an unknown machine or
 * refit.
 */
using ResDef;

namespace Q9Game;

/// <summary>What the tables say about divine machines.</summary>
public sealed class ShenJiCfgMgr : Singleton<ShenJiCfgMgr>
{
    private readonly ResDictionary<uint, ShenJiBaseConfig> m_dictBaseCfg = new(static cfg => cfg.ShenJiID);
    private readonly ResDictionary<uint, ShenJiRefitConfig> m_dictRefitCfg = new(static cfg => cfg.RefitID);
    private readonly ResDictionary<uint, ShenJiFuncConfig> m_dictFuncCfg = new(static cfg => cfg.FuncID);

    public ShenJiBaseConfig? GetShenJiBaseCfg(uint shenJiId) => m_dictBaseCfg.Data.GetValueOrDefault(shenJiId);

    public ShenJiRefitConfig? GetRefitCfg(uint refitId) => m_dictRefitCfg.Data.GetValueOrDefault(refitId);

    /// <summary>
    /// A missing row counts as 0. ShenJiFigure also reads the two ids after a scale as a position,
    /// so their order matters.
    /// </summary>
    public float GetShenJiFuncParam(ShenJiFuncID funcId) => m_dictFuncCfg.Data.GetValueOrDefault((uint)funcId)?.Param ?? 0;
}
