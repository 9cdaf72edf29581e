/*
 * Indexes the retainer table by MenKeID and the function table by FuncID, so that a lookup is a
 * dictionary read that returns null for an unknown id.
 */
using ResDef;

namespace Q9Game;

/// <summary>What the tables say about retainers.</summary>
public sealed class MenKeConfigMgr : Singleton<MenKeConfigMgr>
{
    private readonly ResDictionary<int, MenKeBaseConfig> m_dictBaseCfg = new(static cfg => cfg.MenKeID);
    private readonly ResDictionary<uint, MenKeFuncParamConfig> m_dictFuncCfg = new(static cfg => cfg.FuncID);

    public MenKeBaseConfig? GetMenKeBaseConfig(int menKeId) => m_dictBaseCfg.Data.GetValueOrDefault(menKeId);

    public MenKeFuncParamConfig? GetFuncConfig(uint funcId) => m_dictFuncCfg.Data.GetValueOrDefault(funcId);
}
