/*
 * Looks up parameters of the secret realm by their MiJingFuncID.
 */
using ResDef;

namespace Q9Game;

/// <summary>Parameters of the secret realm.</summary>
public sealed class MiJingConfigMgr : Singleton<MiJingConfigMgr>
{
    private readonly ResDictionary<int, MiJingParamConfig> m_dictParam = new(static cfg => cfg.MiJingFuncID);

    public MiJingParamConfig? GetParamConfig(int id) => m_dictParam.Data.GetValueOrDefault(id);

    /// <summary>
    /// A missing row reads as 0, just like a row whose value is 0.
    /// </summary>
    public float GetMiJingParam(int id) => GetParamConfig(id)?.FuncVal ?? 0;
}
