namespace BattleCore;

/// <summary>What a skill shoots.</summary>
public abstract class Bullet(BattleContext context) : Entity(context)
{
    public uint m_casterId { get; init; }

    public uint m_skillId { get; init; }
}
