namespace BattleCore;

/// <summary>The skill or buff that caused a hit.</summary>
public sealed class SkillImpactSource
{
    public uint m_skillId;

    /// <summary>0 for a hit of a skill.</summary>
    public int m_buffId;

    public void Clear()
    {
        m_skillId = 0;
        m_buffId = 0;
    }
}
