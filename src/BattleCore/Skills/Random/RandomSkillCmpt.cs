namespace BattleCore;

/// <summary>The library skills that an actor has learned in this battle.</summary>
public sealed partial class RandomSkillCmpt : ActorEntityCmpt
{
    /// <summary>The skills in the player's handbook, which can be offered to him.</summary>
    private readonly HashSet<uint> m_skillIdsUnlock = [];

    /// <summary>In the order of learning.</summary>
    private readonly List<RandomSkillData> m_learnSkillsList = [];

    /// <summary>The skills of a dead player, which are restored at the revival.</summary>
    private readonly List<RandomSkillData> m_deathLearnSkillsList = [];

    /// <summary>Skills that were replaced by others. They are never offered again.</summary>
    private readonly List<uint> m_removeSkillsList = [];

    public List<SkillDamageCache> m_randomSkillDamgeCaches { get; } = [];

    private bool IsPlayer => OwnActor.ActorType == ActorEntityType.eGamePlayer;

    public override void Awake()
    {
        foreach (var groupId in OwnActor.CreateData.m_playerParam?.SkillGroupList ?? [])
        {
            foreach (var skillId in SkillConfigMgr.Instance.GetSkillLibGroupConfig((uint)groupId)?.SkillBankID ?? [])
            {
                if (skillId != 0)
                    m_skillIdsUnlock.Add(skillId);
            }
        }
    }

    public RandomSkillData? GetSkillData(uint libSkillId) => Find(m_learnSkillsList, libSkillId);

    /// <summary>The learned level; 0 if the skill isn't learned.</summary>
    public int GetSkillLv(uint libSkillId) => GetSkillData(libSkillId)?.m_level ?? 0;

    public bool IsLearnSkillByID(uint libSkillId) => GetSkillData(libSkillId) is not null;

    public bool IsLearnSkillByLevel(uint libSkillId, int level) => GetSkillData(libSkillId) is { } data && data.m_level >= level;

    /// <summary>Whether another skill has replaced this one for good. It doesn't say whether the skill is learned.</summary>
    public bool IsSkillLearned(uint skillId) => m_removeSkillsList.Contains(skillId);

    public bool IsDependPlayerSkillHandBook(uint skillLib) => m_skillIdsUnlock.Contains(skillLib);

    public bool IsMaxLearnSkillByType(RandomSkillClasifyType type) =>
        m_learnSkillsList.Count(data => data.m_clasifyType == type) >= (Context.logic?.GetMaxLearnSkillCount((uint)type) ?? 0);

    public bool IsMaxLevelLearnSkillByType(RandomSkillClasifyType type) => m_learnSkillsList.TrueForAll(data => data.m_clasifyType != type || data.m_isMaxLv);

    /// <summary>Returns the level of a learned skill, for a dead player the one that he had; 0 if he has none.</summary>
    public int GetPlayerSkillLevel(uint libSkillId)
    {
        if (!IsPlayer)
            return 0;

        return (OwnActor.IsDied ? Find(m_deathLearnSkillsList, libSkillId) : null)?.m_level ?? GetSkillLv(libSkillId);
    }

    /// <summary>Returns all learned skills with their levels, including those that a dead player had.</summary>
    public List<SkillData> GetLevelCacheSkill()
    {
        if (!IsPlayer)
            return [];

        var deathSkills = OwnActor.IsDied ? m_deathLearnSkillsList : [];
        return [.. deathSkills.Concat(m_learnSkillsList).Select(data => new SkillData(data.m_randomSkillId, data.m_level))];
    }

    /// <summary>Adds damage to the statistics of the learned skill that caused it. False when no learned skill did.</summary>
    public bool AddSkillDamgeByDamageSource(SkillImpactSource? source, int damage)
    {
        if (source is null || GetSkillDataByDamageSource(source.m_skillId, source.m_buffId) is not { } data)
            return false;

        var cache = FindDamage(data.m_randomSkillId);
        if (cache is null)
            m_randomSkillDamgeCaches.Add(cache = new SkillDamageCache((int)data.m_randomSkillId));

        cache.RealTotalDamage += damage;
        cache.Level = data.m_level;
        return true;
    }

    public RandomSkillData? GetSkillDataByDamageSource(uint skillID, int buffID)
    {
        foreach (var data in m_learnSkillsList)
        {
            if ((skillID != 0 && data.m_skillID == skillID) || (buffID > 0 && data.m_buffID == buffID))
                return data;
        }

        return null;
    }

    /// <summary>Changes the skill that a learned one casts. The damage of the new one is added to the same statistics.</summary>
    public void ChangePlayedSkill(uint skillId, uint newSkillId)
    {
        foreach (var data in m_learnSkillsList)
        {
            if (data.m_skillID == skillId)
                data.m_skillID = (int)newSkillId;
        }
    }

    public int GetSkillDamageByRandom(uint libSkillId) => FindDamage(libSkillId)?.RealTotalDamage ?? 0;

    private static RandomSkillData? Find(List<RandomSkillData> list, uint libSkillId)
    {
        foreach (var data in list)
        {
            if (data.m_randomSkillId == libSkillId)
                return data;
        }

        return null;
    }

    private SkillDamageCache? FindDamage(uint libSkillId)
    {
        foreach (var cache in m_randomSkillDamgeCaches)
        {
            if (cache.SkillId == libSkillId)
                return cache;
        }

        return null;
    }
}
