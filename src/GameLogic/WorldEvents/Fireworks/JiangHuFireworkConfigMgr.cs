/*
 * Holds the fireworks tables, each keyed by its own id column, and answers lookups for the other
 * fireworks classes. A lookup with an unknown key gives null, an empty text or 0 instead of
 * throwing, so callers decide what a missing row means.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Tables of the fireworks and their treasury.</summary>
public sealed class JiangHuFireworkConfigMgr : Singleton<JiangHuFireworkConfigMgr>
{
    private readonly ResDictionary<int, FireworksConfig> m_dictFireworksCfg = new(static cfg => cfg.FireworksID);
    private readonly ResDictionary<uint, FireworksColorConfig> m_dictFireworksColorCfg = new(static cfg => cfg.ColorID);
    /// <summary>
    /// Several rows may share one FireworksTextID; together they form the group that
    /// GetRandomGreeting draws from.
    /// </summary>
    private readonly ResDictionaryList<int, FireworksTextConfig> m_dictFireworksTextCfg = new(static cfg => cfg.FireworksTextID);
    private readonly ResDictionary<int, FireworksBoxConfig> m_dictFireworksBoxCfg = new(static cfg => cfg.BoxLevel);
    private readonly ResDictionary<uint, FireworksFuncParamConfig> m_fireworksParamCfg = new(static cfg => cfg.FuncID);

    public List<FireworksConfig> GetAllFireworkCfgs() => m_dictFireworksCfg.RawList;

    public FireworksConfig? GetFireworkCfgByID(int id) => m_dictFireworksCfg.Data.GetValueOrDefault(id);

    public FireworksColorConfig? GetFireworkColorCfgByID(uint id) => m_dictFireworksColorCfg.Data.GetValueOrDefault(id);

    public FireworksBoxConfig? GetFireworkBoxCfgByLv(int level) => m_dictFireworksBoxCfg.Data.GetValueOrDefault(level);

    /// <summary>
    /// Next excludes its upper bound, so a group of 3 texts gives index 0, 1 or 2.
    /// </summary>
    public string GetRandomGreeting(int group) =>
        m_dictFireworksTextCfg.Data.GetValueOrDefault(group) is { } texts ? texts[GameRandom.Instance.Next(texts.Count)].FireworksText : "";

    /// <summary>
    /// A missing row reads as 0, the same as a row whose Param is 0.
    /// </summary>
    public int GetIntParam(FIREWORKS_FUNC_PARAM_DEF id) => m_fireworksParamCfg.Data.GetValueOrDefault((uint)id)?.Param ?? 0;
}
