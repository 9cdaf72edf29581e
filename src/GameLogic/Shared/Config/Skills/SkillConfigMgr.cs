using ResDef;

namespace Q9Game;

/// <summary>Tables of skills, and of the library from which the player chooses skills in a battle.</summary>
public sealed class SkillConfigMgr : Singleton<SkillConfigMgr>
{
    private readonly ResDictionary<uint, SkillBaseConfg> m_dictSkillBaseConfig = new(cfg => cfg.SkillID);
    private readonly ResDictionaryList<uint, RandomSkillConfig> m_dictChapterRandomSkillCfg = new(cfg => cfg.RandomSkiilPoolID);
    private readonly ResDictionary2<uint, int, RandomSkillLibraryConfig> m_dictRandomSkillLibraryConfig = new(cfg => cfg.ID, cfg => cfg.Level);
    private readonly ResDictionary<uint, SubSkillConfg> m_dictSubSkillConfig = new(cfg => cfg.SkillID);

    /// <summary>Attributes by sub-skill, built only to report duplicate rows. Battles read them from BattleCore's SkillConfigMgr.</summary>
    private readonly Dictionary<uint, SubSkillAttrData> m_dictSubAttrData = [];

    private readonly ResDictionaryList<uint, SkillEffectFuncConfg> m_dictSkillEffectFuncConfig = new(cfg => cfg.EffectID);

    public SkillConfigMgr()
    {
        if (ResBinUtil.ReadResBin<SubSkillAttrConfig>() is not { } rows)
        {
            DLogger.EditorFatal("subskill attr config failed");
            return;
        }

        foreach (var row in rows)
        {
            if (!m_dictSubAttrData.TryGetValue(row.SkillID, out var data))
                m_dictSubAttrData[row.SkillID] = data = new();

            data.AddAttrItem(row);
        }
    }

    public SkillBaseConfg? GetSkillBaseConfig(uint skillID) => m_dictSkillBaseConfig.Data.GetValueOrDefault(skillID);

    /// <summary>Display id of a skill; 0 if it is unknown.</summary>
    public int GetSkillDispIdBySkillId(uint skillId) => (int)(GetSkillBaseConfig(skillId)?.SkillDispID ?? 0);

    /// <summary>The first skill with this display id; if there is none, the id that was passed.</summary>
    public uint GetSkillIdByDispIdForEditor(int skillDispId) =>
        m_dictSkillBaseConfig.RawList.Find(cfg => cfg.SkillDispID == skillDispId)?.SkillID ?? (uint)skillDispId;

    public SubSkillConfg? GetSubSkillConfig(uint skillID) => m_dictSubSkillConfig.Data.GetValueOrDefault(skillID);

    public List<SkillEffectFuncConfg>? GetSkillEffectFuncConfig(uint effectId) => m_dictSkillEffectFuncConfig.Data.GetValueOrDefault(effectId);

    public List<RandomSkillConfig>? GetRandomSkillConfigById(uint poolID) => m_dictChapterRandomSkillCfg.Data.GetValueOrDefault(poolID);

    public RandomSkillLibraryConfig? GetRandomSkillLibraryConfigById(uint id, int level) =>
        m_dictRandomSkillLibraryConfig.TryGetValue(id, level, out var row) ? row : null;

    /// <summary>The first entry that gives this skill or buff.</summary>
    public RandomSkillLibraryConfig? GetRandomSkillLibraryConfigById(uint skillid) =>
        m_dictRandomSkillLibraryConfig.RawList.Find(cfg => cfg.SkillID == skillid || cfg.BuffID == skillid);

    /// <summary>The first entry that gives this skill, buff or effect.</summary>
    /// <param name="type">Kind of the id, a <see cref="GROUPSKILLTYPE"/>.</param>
    public RandomSkillLibraryConfig? GetRandomSkillLibraryConfigById(uint skillid, uint type) => (GROUPSKILLTYPE)type switch
    {
        GROUPSKILLTYPE.NORMALSKILL => m_dictRandomSkillLibraryConfig.RawList.Find(cfg => cfg.SkillID == skillid),
        GROUPSKILLTYPE.BUFFSKILL => m_dictRandomSkillLibraryConfig.RawList.Find(cfg => cfg.BuffID == skillid),
        GROUPSKILLTYPE.EffectSKILL => m_dictRandomSkillLibraryConfig.RawList.Find(cfg => cfg.EffectID == skillid),
        _ => null,
    };

    /// <summary>Highest level of an entry, without the last one of a super weapon; 0 if the entry is unknown.</summary>
    public int GetRandomSkillLibraryMaxLevel(uint id)
    {
        var last = m_dictRandomSkillLibraryConfig.Data.GetValueOrDefault(id)?.Values.FirstOrDefault(cfg => cfg.IsMaxLevel == 1);
        return last is null ? 0 : last.Level - (last.IsSuperWeapon == 1 ? 1 : 0);
    }
}
