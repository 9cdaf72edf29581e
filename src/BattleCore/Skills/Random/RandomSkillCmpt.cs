namespace BattleCore;

/// <summary>The library skills that an actor has learned in this battle. None can be learned yet.</summary>
public sealed class RandomSkillCmpt : ActorEntityCmpt
{
    public List<SkillDamageCache> m_randomSkillDamgeCaches { get; } = [];

    public List<SkillData> GetLevelCacheSkill() => [];

    /// <summary>The learned level; 0 for a skill that isn't learned.</summary>
    public int GetSkillLv(uint libSkillId) => 0;

    /// <summary>Learns the next level; false when it can't be learned.</summary>
    public bool ProcessLibrarySkill(uint libSkillId, bool forceCalcByClient) => false;

    /// <summary>Learns it at a level.</summary>
    public void ProcessLibrarySkill(uint libSkillId, int level, bool forceCalcByClient)
    {
    }

    public void RemoveLibrarySkill(uint libSkillId)
    {
    }

    /// <summary>Stops the learned skills until the next life.</summary>
    public void StopAllSkill()
    {
    }

    /// <summary>Takes up again what <see cref="StopAllSkill"/> stopped.</summary>
    public void ResetAllSkill()
    {
    }

    /// <summary>Credits damage to the learned skill that it came from; false when it came from none.</summary>
    public bool AddSkillDamgeByDamageSource(SkillImpactSource? source, int damage) => false;
}
