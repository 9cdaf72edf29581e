using ResDef;

namespace Q9Game;

/// <summary>Tables of skill groups and the sets that they belong to.</summary>
public sealed class SkillMapConfigMgr : Singleton<SkillMapConfigMgr>
{
    private readonly ResList<GroupUnlockConfig> m_sets = new();
    private readonly ResList<GroupSkillBankConfig> m_groups = new();

    public GroupSkillBankConfig? GetGroupSkillBank(uint groupId) => m_groups.Data.Find(cfg => cfg.GroupID == groupId);

    /// <summary>The groups of a set.</summary>
    public List<GroupSkillBankConfig> GroupAllSetIDGetGroupSkillBank(uint groupSetId) => m_groups.Data.FindAll(cfg => cfg.GroupSetID == groupSetId);

    public GroupUnlockConfig? GroupSetIDGetGroupUnlock(uint groupSetId) => m_sets.Data.Find(cfg => cfg.GroupSetID == groupSetId);

    public List<GroupUnlockConfig> GetWeaponGroupInfo(GROUPTYPEDEF type) => m_sets.Data.FindAll(cfg => cfg.GroupType == (byte)type);

    /// <summary>The sets whose group the player can select.</summary>
    public List<GroupUnlockConfig> GetCustomGroupInfo() => m_sets.Data.FindAll(static cfg => cfg.IsCanCustom != 0);
}
