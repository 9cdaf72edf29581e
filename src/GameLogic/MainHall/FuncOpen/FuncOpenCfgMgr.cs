using ResDef;

namespace Q9Game;

/// <summary>What the tables say about functions that open while a player grows.</summary>
public sealed class FuncOpenCfgMgr : Singleton<FuncOpenCfgMgr>
{
    private readonly ResDictionary<uint, FuncOpenConfig> m_dicFuncOpenCfg = new(static cfg => cfg.FuncID);

    public FuncOpenConfig? GetFuncOpenCfg(uint funcType) => m_dicFuncOpenCfg.Data.GetValueOrDefault(funcType);
}
