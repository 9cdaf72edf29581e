/*
 * Looks up hell level parameters by function id, with 0 for an id that the table lacks.
 */
using ResDef;

namespace Q9Game;

/// <summary>Parameters of hell levels.</summary>
public sealed class HellLevelCfgMgr : Singleton<HellLevelCfgMgr>
{
    private readonly ResDictionary<int, HellFuncParamConfig> m_paramDictionary = new(static cfg => cfg.FuncID);

    public float GetHellLevelParam(HellFuncIdDef id) => m_paramDictionary.Data.GetValueOrDefault((int)id)?.FuncVal ?? 0;

    /// <summary>
    /// The cast cuts off the fraction: 2.9 becomes 2.
    /// </summary>
    public int GetHellLevelIntParam(HellFuncIdDef id) => (int)GetHellLevelParam(id);
}
