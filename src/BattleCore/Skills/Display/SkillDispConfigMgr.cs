using System.Collections.Concurrent;

namespace BattleCore;

/// <summary>The display data that the host has loaded so far.</summary>
public sealed class SkillDispConfigMgr : FSingleton<SkillDispConfigMgr>
{
    private readonly ConcurrentDictionary<int, SkillDispData> m_allSkillDispData = new();

    /// <summary>Null when the host has none; it is asked again the next time.</summary>
    public SkillDispData? GetSkillDispData(int skillDispId)
    {
        if (m_allSkillDispData.TryGetValue(skillDispId, out SkillDispData? cached))
            return cached;
        SkillDispData? loaded = BattleContext.Driver.LoadSkillDispData($"SkillDisp/{skillDispId}");
        return loaded == null ? null : m_allSkillDispData.GetOrAdd(skillDispId, loaded);
    }
}
