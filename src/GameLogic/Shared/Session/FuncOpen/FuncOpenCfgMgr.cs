using ResDef;

namespace Q9Game;

/// <summary>The table of functions that unlock as the player progresses.</summary>
public sealed class FuncOpenCfgMgr : Singleton<FuncOpenCfgMgr>
{
    private readonly ResDictionary<uint, FuncOpenConfig> m_dicFuncOpenCfg = new(static cfg => cfg.FuncID);

    public FuncOpenConfig? GetFuncOpenCfg(uint funcType) => m_dicFuncOpenCfg.Data.GetValueOrDefault(funcType);
}
