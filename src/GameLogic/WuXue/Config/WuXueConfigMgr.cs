using ResDef;

namespace Q9Game;

/// <summary>What the tables say about the martial arts.</summary>
public sealed class WuXueConfigMgr : Singleton<WuXueConfigMgr>
{
    private readonly ResDictionary<int, WuXueBaseConfig> m_wuXueBase = new(static cfg => cfg.WuXueID);
    private readonly ResDictionaryList<int, WuXueLevelUpConfig> m_skillLevels = new(static cfg => cfg.SkillID);

    /// <summary>The art that teaches the skill.</summary>
    public WuXueBaseConfig? GetWuXueBaseConfigBySkillId(int skillId) =>
        skillId != 0 && m_skillLevels.Data.GetValueOrDefault(skillId) is [var first, ..] ? m_wuXueBase.Data.GetValueOrDefault(first.ID) : null;
}
