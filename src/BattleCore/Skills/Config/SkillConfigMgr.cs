/*
 * Indexes skill-related configuration rows by the keys that callers hold, and answers lookups from
 * these indexes. Most lookups go straight to a table wrapper whose lambdas pick the key columns.
 * Sub-skill attributes are different: the constructor groups their rows by skill into
 * SubSkillAttrData, which then picks a row by stack count. The animation duration is derived in
 * steps, from the skill's base row to its display id and then to the display data held by
 * SkillDispConfigMgr.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Tables of the skills. Missing rows give null or 0. GameLogic has a class of the same name: see <see cref="LevelCfgMgr"/>.</summary>
public sealed class SkillConfigMgr : FSingleton<SkillConfigMgr>
{
    private readonly ResDictionary<uint, SkillBaseConfg> m_dictSkillBaseConfig = new(cfg => cfg.SkillID);
    /// <summary>
    /// RandomSkillLibraryConfig rows are indexed three ways: by ID and level for one exact row, by
    /// ID for all levels, and by SkillID for the way back from a skill to its library entries.
    /// </summary>
    private readonly ResDictionary2<uint, int, RandomSkillLibraryConfig> m_dictRandomSkillLibraryConfig = new(cfg => cfg.ID, cfg => cfg.Level);
    private readonly ResDictionaryList<uint, RandomSkillLibraryConfig> m_dictRandomSkillLibraryList = new(cfg => cfg.ID);
    private readonly ResDictionaryList<int, RandomSkillLibraryConfig> m_dictRandomSkillLibraryCfgBySkillId = new(cfg => cfg.SkillID);
    private readonly ResDictionaryList<uint, RandomSkillConfig> m_dictRandomSkillCfgList = new(cfg => cfg.RandomSkiilPoolID);
    private readonly ResDictionary<uint, SubSkillConfg> m_dictSubSkillConfig = new(cfg => cfg.SkillID);
    private readonly Dictionary<uint, SubSkillAttrData> m_dictSubAttrData = [];
    private readonly ResDictionary<uint, GCDConfig> m_dictGCDCfgs = new(cfg => cfg.ID);
    private readonly ResDictionary<uint, GroupSkillBankConfig> m_randomSkillLibGroups = new(cfg => cfg.GroupID);
    private readonly ResDictionaryList<uint, SkillEffectFuncConfg> m_dictSkillEffectFuncCfg = new(cfg => cfg.EffectID);
    private readonly ResDictionary2<uint, uint, FaBaoNewUpStarConfig> m_dictFaBaoNewUpStarCfg = new(cfg => cfg.FaBaoID, cfg => cfg.Star);

    public SkillConfigMgr()
    {
        var rows = ResBinUtil.ReadResBin<SubSkillAttrConfig>();
        if (rows is null)
            BLogger.EditorFatal("subskill attr config failed");

        // After a failed read the loop runs over an empty list, so GetSubSkillAttrConfig then
        // returns null for every skill.
        foreach (var row in rows ?? [])
        {
            if (!m_dictSubAttrData.TryGetValue(row.SkillID, out var data))
                m_dictSubAttrData.Add(row.SkillID, data = new SubSkillAttrData());

            // Table order matters within one skill: stack counts 1, 3, 2 keep 1 and 3, while 2 is
            // reported and dropped. Rows of different skills may be interleaved.
            data.AddAttrItem(row);
        }
    }

    public SkillBaseConfg? GetSkillBaseConfig(uint skillID) => m_dictSkillBaseConfig.Data.GetValueOrDefault(skillID);

    /// <summary>
    /// False when the skill has no base row, because the pattern needs a row whose column is
    /// exactly 1.
    /// </summary>
    public bool IgnoresCasterAttributes(uint skillId) => GetSkillBaseConfig(skillId) is { NotAffectByAttr: 1 };

    public int GetSkillDispIdBySkillId(uint skillId) => (int)(GetSkillBaseConfig(skillId)?.SkillDispID ?? 0);

    /// <summary>Duration of the main animation in seconds.</summary>
    public FP GetSkillBaseDurTime(uint skillId)
    {
        // Display id 0 stands for a missing base row as well as an unset column; both end in a
        // duration of zero.
        var dispId = GetSkillDispIdBySkillId(skillId);
        if (dispId <= 0 || SkillDispConfigMgr.Instance.GetSkillDispData(dispId)?.m_allElemAnimation is not { } animations)
            return FP.Zero;

        // A single animation counts as the main one even if it is marked as a prepare animation.
        // Among several, the first unmarked one wins; if all are marked, or the array is empty,
        // the result is zero.
        var main = animations is [SkillElemAnimation only] ? only : Array.Find(animations, anim => !anim.m_prepareAnim);
        return main?.m_animatorTime.m_durTime ?? FP.Zero;
    }

    public SubSkillConfg? GetSubSkillConfig(uint skillID) => m_dictSubSkillConfig.Data.GetValueOrDefault(skillID);

    /// <summary>
    /// Picks the row with the highest stack count not above stackNum, or the first row if all are
    /// higher. With rows for 1, 3 and 5 stacks, 4 gives row 3 and 0 gives row 1.
    /// </summary>
    public SubSkillAttrConfig? GetSubSkillAttrConfig(uint skillID, int stackNum) =>
        m_dictSubAttrData.GetValueOrDefault(skillID)?.FindMatchAttr(stackNum);

    public RandomSkillLibraryConfig? GetRandomSkillLibraryConfigById(uint id, int level) =>
        m_dictRandomSkillLibraryConfig.TryGetValue(id, level, out var cfg) ? cfg : null;

    /// <summary>All levels of a library skill.</summary>
    public List<RandomSkillLibraryConfig>? GetRandomSkillLibrarysById(uint id) => m_dictRandomSkillLibraryList.Data.GetValueOrDefault(id);

    public List<RandomSkillConfig>? GetRandomSkillCfgList(uint poolID) => m_dictRandomSkillCfgList.Data.GetValueOrDefault(poolID);

    public GCDConfig? GetSkillGCDCfg(uint id) => m_dictGCDCfgs.Data.GetValueOrDefault(id);

    public GroupSkillBankConfig? GetSkillLibGroupConfig(uint id) => m_randomSkillLibGroups.Data.GetValueOrDefault(id);

    public List<SkillEffectFuncConfg>? GetSkillEffectFuncCfgs(uint effectId) => m_dictSkillEffectFuncCfg.Data.GetValueOrDefault(effectId);

    /// <summary>The effect of a magic treasure at a star level.</summary>
    public uint GetSkillEffectId(uint faBaoId, uint faBaoStar) =>
        m_dictFaBaoNewUpStarCfg.TryGetValue(faBaoId, faBaoStar, out var cfg) ? cfg.SkillID : 0;

    /// <summary>The first library entry for a skill.</summary>
    public RandomSkillLibraryConfig? GetRandomSkillLibraryCfgBySkillId(uint skillID) => GetLibraryRows(skillID)?.FirstOrDefault();

    /// <summary>
    /// The level must match exactly; there is no fallback to a lower level.
    /// </summary>
    public RandomSkillLibraryConfig? TryGetRandomSkillLibraryCfgBySkillId(uint skillId, int lv) => GetLibraryRows(skillId)?.Find(cfg => cfg.Level == lv);

    /// <summary>
    /// The cast is needed because this index is keyed by the int SkillID column, while callers hold
    /// uint ids.
    /// </summary>
    private List<RandomSkillLibraryConfig>? GetLibraryRows(uint skillId) => m_dictRandomSkillLibraryCfgBySkillId.Data.GetValueOrDefault((int)skillId);
}
