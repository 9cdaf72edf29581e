/*
 * Answers lookups in the skill tables through one shared instance. Each table indexes its rows by
 * a key, or by two where one id has several levels or stars, and a missing row gives null or 0
 * instead of an exception. The search of the library by skill id has no index: it scans the rows
 * and returns the first match.
 */
namespace BattleCore;

public sealed class SkillConfigMgr : FSingleton<SkillConfigMgr>
{
    private readonly ResDictionary<uint, SkillBaseConfg> m_skills = new(cfg => cfg.SkillID);
    /// <summary>
    /// Both keys are needed, as each level of a library skill is a row of its own.
    /// </summary>
    private readonly ResDictionary2<uint, int, RandomSkillLibraryConfig> m_library = new(cfg => cfg.ID, cfg => cfg.Level);
    private readonly ResDictionaryList<uint, SkillEffectFuncConfg> m_effects = new(cfg => cfg.EffectID);
    private readonly ResDictionary2<uint, uint, FaBaoNewUpStarConfig> m_treasures = new(cfg => cfg.FaBaoID, cfg => cfg.Star);

    public SkillBaseConfg? GetSkillBaseConfig(uint skillID) => m_skills.Data.GetValueOrDefault(skillID);

    public RandomSkillLibraryConfig? GetRandomSkillLibraryConfigById(uint id, int level) =>
        m_library.TryGetValue(id, level, out RandomSkillLibraryConfig? cfg) ? cfg : null;

    /// <summary>The library entry that stands for a skill.</summary>
    public RandomSkillLibraryConfig? GetRandomSkillLibraryCfgBySkillId(uint skillId) =>
        m_library.RawList.Find(cfg => cfg.SkillID == skillId);

    /// <summary>What a magic treasure does at a star; 0 for nothing.</summary>
    public uint GetSkillEffectId(uint faBaoId, uint star) =>
        m_treasures.TryGetValue(faBaoId, star, out FaBaoNewUpStarConfig? cfg) ? cfg.SkillID : 0;

    /// <summary>
    /// Null, not an empty list, for an unknown effect.
    /// </summary>
    public List<SkillEffectFuncConfg>? GetSkillEffectFuncCfgs(uint effectId) => m_effects.Data.GetValueOrDefault(effectId);
}
