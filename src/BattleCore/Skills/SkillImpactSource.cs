namespace BattleCore;

/// <summary>The skill or the buff that a hit came from.</summary>
public sealed class SkillImpactSource
{
    public uint m_skillId;
    public int m_buffId;
}
