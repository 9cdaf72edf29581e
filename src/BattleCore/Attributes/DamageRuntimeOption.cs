namespace BattleCore;

/// <summary>How much of a hit was absorbed by shields and no-death effects, for the damage numbers.</summary>
public sealed class DamageRuntimeOption
{
    /// <summary>Damage absorbed by a no-death effect.</summary>
    public int m_noDeathBlock;

    /// <summary>Damage absorbed by shields.</summary>
    public int m_hitShield;

    /// <summary>Whether the hit uses up one of the "invincible deaths" that prevent the actor's death.</summary>
    public bool m_useInvincibleDeathNum;

    public void Reset()
    {
        m_noDeathBlock = 0;
        m_hitShield = 0;
        m_useInvincibleDeathNum = false;
    }
}
