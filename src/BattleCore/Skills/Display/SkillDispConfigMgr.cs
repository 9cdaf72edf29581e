using System.Collections.Concurrent;

namespace BattleCore;

/// <summary>Caches the display data that the host has loaded.</summary>
public sealed class SkillDispConfigMgr : FSingleton<SkillDispConfigMgr>
{
    private readonly ConcurrentDictionary<int, SkillDispData> m_allSkillDispData = new();

    /// <summary>Returns the display data. Null when the host has none; the next call asks it again.</summary>
    public SkillDispData? GetSkillDispData(int skillDispId)
    {
        if (m_allSkillDispData.TryGetValue(skillDispId, out var cached))
            return cached;

        var loaded = BattleContext.Driver.LoadSkillDispData($"SkillDisp/{skillDispId}");
        return loaded is null ? null : m_allSkillDispData.GetOrAdd(skillDispId, loaded);
    }
}
