/*
 * Finds rows of the common effect table, by ID through its dictionary or by path through a scan of
 * its list.
 */
using ResDef;

namespace Q9Game;

/// <summary>The effects that any window may show.</summary>
public sealed class CommonEffectConfigMgr : Singleton<CommonEffectConfigMgr>
{
    private readonly ResDictionary<uint, CommonEffectConfig> m_dictCommonEffectConfig = new(static cfg => cfg.ID);

    public CommonEffectConfig? GetCommonEffectConfig(uint effectID) => effectID > 0 && m_dictCommonEffectConfig.TryGetValue(effectID, out var row) ? row : null;

    /// <summary>
    /// The first row with exactly this path wins.
    /// </summary>
    public CommonEffectConfig? GetCommonEffectConfigByPath(string? path) =>
        string.IsNullOrEmpty(path) ? null : m_dictCommonEffectConfig.RawList.Find(row => row.EffectPath == path);
}
