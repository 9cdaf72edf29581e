/*
 * Serves rows of two treasure tables by id, from dictionaries keyed on FaBaoID and FuncID. A
 * missing base row gives null, a missing function row gives 0.
 */
using ResDef;

namespace Q9Game;

/// <summary>What the tables say about magic treasures.</summary>
public sealed class FaBaoNewConfigMgr : Singleton<FaBaoNewConfigMgr>
{
    private readonly ResDictionary<uint, FaBaoNewBaseConfig> m_dictBaseCfg = new(static cfg => cfg.FaBaoID);
    private readonly ResDictionary<uint, FaBaoNewFuncConfig> m_dictFuncCfg = new(static cfg => cfg.FuncID);

    public FaBaoNewBaseConfig? GetFaBaoBaseConfig(uint faBaoId) => m_dictBaseCfg.Data.GetValueOrDefault(faBaoId);

    /// <summary>
    /// The result doesn't tell a missing row from one whose Param is 0.
    /// </summary>
    public int GetFaBaoFuncParam(uint funcId) => m_dictFuncCfg.Data.GetValueOrDefault(funcId)?.Param ?? 0;
}
