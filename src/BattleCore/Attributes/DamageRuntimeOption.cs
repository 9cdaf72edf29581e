namespace BattleCore;

/// <summary>What became of a hit on its way: the damage numbers on screen tell it.</summary>
public sealed class DamageRuntimeOption
{
    /// <summary>Damage that a no-death effect held back.</summary>
    public int m_noDeathBlock;

    /// <summary>Damage that shields took.</summary>
    public int m_hitShield;

    public bool m_useInvincibleDeathNum;

    public void Reset()
    {
        m_noDeathBlock = 0;
        m_hitShield = 0;
        m_useInvincibleDeathNum = false;
    }
}
