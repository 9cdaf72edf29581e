namespace BattleCore;

/// <summary>One of a player's transformations.</summary>
public sealed class BianShenEntry
{
    public int m_bianShenType;

    /// <summary>Uses left in this battle.</summary>
    public int m_leftBianShenCount;
    public uint m_bianShenStarLv;

    /// <summary>Equipped for this battle.</summary>
    public bool m_isFighting;

    /// <summary>Uses earned in this battle.</summary>
    public int m_addBianShenCount;

    /// <summary>Number of special moves that earn a use; set by a buff.</summary>
    public int m_maxTotalUseZhaoShiNum;

    public List<uint> m_allSkillIdList { get; } = [];

    public void AddSkillId(uint skillId)
    {
        if (!m_allSkillIdList.Contains(skillId))
            m_allSkillIdList.Add(skillId);
    }

    /// <summary>Returns a copy whose uses one battle counts down.</summary>
    public BianShenEntry ForBattle()
    {
        var entry = new BianShenEntry
        {
            m_bianShenType = m_bianShenType,
            m_leftBianShenCount = m_leftBianShenCount,
            m_addBianShenCount = m_addBianShenCount,
            m_bianShenStarLv = m_bianShenStarLv,
        };
        entry.m_allSkillIdList.AddRange(m_allSkillIdList);
        return entry;
    }
}
