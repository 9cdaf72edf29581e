namespace BattleCore;

/// <summary>A player's skills, and damage statistics for each of them.</summary>
public sealed partial class PlayerEntity
{
    private readonly List<SkillDamageCache> m_otherSkillDamages = [];

    /// <summary>Id of the weapon's library skill, or of the one by which the level replaces it.</summary>
    public uint WeaponSkillId { get; private set; }

    /// <summary>Damage of skills and buffs that aren't library skills.</summary>
    public List<SkillDamageCache> GetOtherSkillsDamages() => m_otherSkillDamages;

    public Dictionary<uint, SkillDamageCache>? GetPetDamages() => m_petMgr?.GetPetDamagesByActor();

    public void SumPetSkillDamage(uint petCfgId, int damage) => m_petMgr?.SumPetSkillDamage(petCfgId, damage);

    /// <summary>Learns the next level of a library skill. False when there is none.</summary>
    public bool LearnSkill(uint libSkillId) => LearnNextLevel(libSkillId, forceCalcByClient: false);

    public void LearnSkill(uint libSkillId, int level)
    {
        if (SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(libSkillId, level) is not null)
            RandomSkillCmpt?.ProcessLibrarySkill(libSkillId, level, forceCalcByClient: false);
    }

    public void LearnSkills(List<SkillData> skills)
    {
        foreach (var skill in skills)
            LearnSkill(skill.SkillID, skill.SkillLv);
    }

    public void LearnWeaponSkillAtLevel(int level) => LearnSkill(WeaponSkillId, level);

    /// <summary>Casts a skill of a transformation. With needRecord it is also noted as learned.</summary>
    /// <param name="forceCalcByClient">Queues the skill if the hero is casting another one.</param>
    public void LearnBianShenSkill(uint skillId, bool needRecord, bool forceCalcByClient)
    {
        SkillCaster?.PlaySkill(skillId, forceCaster: forceCalcByClient);
        if (needRecord)
            ActorData.AddLearnBianShenSkillId(skillId);
    }

    /// <summary>Learns the next level of an element's skill. With needRecord it is also noted as learned.</summary>
    /// <param name="forceCalcByClient">Adds the skill's buff without ticks, and without counters and shields, which the player brings into the battle.</param>
    public void LearnFiveElemSkill(uint libSkillId, bool needRecord, bool forceCalcByClient)
    {
        LearnNextLevel(libSkillId, forceCalcByClient);
        if (needRecord)
            ActorData.AddLearnFiveElemSkillId(libSkillId);
    }

    public void RemoveSkill(uint libSkillId)
    {
        if (RandomSkillCmpt?.GetSkillLv(libSkillId) > 0)
            RandomSkillCmpt.RemoveLibrarySkill(libSkillId);
    }

    public void RemoveAllSkill()
    {
        RandomSkillCmpt?.StopAllSkill();
        SkillCaster?.StopAllSkill();
    }

    public override void SumSkillDamage(SkillImpactSource? source, int damage)
    {
        RealTotalDamage += damage;
        if (source is not null && RandomSkillCmpt?.AddSkillDamgeByDamageSource(source, damage) == false)
            GetSkillDataByDamageSource(source.m_skillId, source.m_buffId).RealTotalDamage += damage;
    }

    /// <summary>Returns the damage statistics of the buff if there is one, otherwise those of the skill. Creates missing ones.</summary>
    public SkillDamageCache GetSkillDataByDamageSource(uint skillId, int buffId)
    {
        var key = buffId >= 1 ? buffId : (int)skillId;
        foreach (var known in m_otherSkillDamages)
        {
            if (known.SkillId == key)
                return known;
        }

        var cache = new SkillDamageCache(key);
        m_otherSkillDamages.Add(cache);
        return cache;
    }

    private bool LearnNextLevel(uint libSkillId, bool forceCalcByClient)
    {
        var level = (RandomSkillCmpt?.GetSkillLv(libSkillId) ?? 0) + 1;
        return SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(libSkillId, level) is not null
            && RandomSkillCmpt?.ProcessLibrarySkill(libSkillId, forceCalcByClient) == true;
    }
}
