using ResDef;

namespace Q9Game;

/// <summary>Finds effects by their ids in the table that battles and windows share.</summary>
public sealed class CommonEffectConfigMgr : Singleton<CommonEffectConfigMgr>
{
    private readonly ResDictionary<uint, CommonEffectConfig> m_dictCommonEffectConfig = new(static cfg => cfg.ID);

    /// <param name="effectID">0 returns null.</param>
    public CommonEffectConfig? GetCommonEffectConfig(uint effectID)
    {
        if (effectID == 0)
            return null;

        if (!m_dictCommonEffectConfig.TryGetValue(effectID, out var row))
            DLogger.Warning("there is no effect {0}", effectID);

        return row;
    }

    public CommonEffectConfig? GetCommonEffectConfigByPath(string? path) =>
        string.IsNullOrEmpty(path) ? null : m_dictCommonEffectConfig.RawList.Find(row => row.EffectPath == path);
}
