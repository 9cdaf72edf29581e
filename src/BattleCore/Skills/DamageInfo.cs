namespace BattleCore;

/// <summary>What one hit does.</summary>
public sealed class DamageInfo
{
    /// <summary>Negative for a heal.</summary>
    public int damage;

    /// <summary>When positive, the hit gives MP and no damage.</summary>
    public FP addMP;
    public bool isDead;

    public DamageRuntimeOption m_runtimeOption { get; } = new();

    public void Reset()
    {
        damage = 0;
        addMP = FP.Zero;
        isDead = false;
        m_runtimeOption.Reset();
    }
}
