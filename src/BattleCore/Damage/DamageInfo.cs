namespace BattleCore;

/// <summary>The effects of one hit. Attackers reuse their object for all hits.</summary>
public sealed class DamageInfo
{
    /// <summary>Damage of the hit, negative for a heal. After the hit: the HP really lost.</summary>
    public int damage;

    /// <summary>If positive, the hit adds MP and causes no damage.</summary>
    public FP addMP;
    public bool isCrit;
    public bool isMiss;
    public bool isHeadShot;
    public bool isBlockDamage;
    public bool isDead;

    /// <summary>Selects the style of the damage number.</summary>
    public int magicType;
    public TSVector impactDir;

    /// <summary>Distance between the target and the centre of the area that hit it; 0 unless the hit only moves the target.</summary>
    public FP damageToCenterDist;
    public DamageSourceType sourceType;

    /// <summary>Factor on the hit's damage, which the skills that it triggers inherit.</summary>
    public FP m_damageRatio = FP.One;

    /// <summary>The caster's attack; the damage number is scaled relative to it.</summary>
    public FP m_casterAtk;

    /// <summary>Damage to the target's toughness against each of <see cref="m_triggerElements"/>.</summary>
    public int m_toughnessDamage;

    public DamageRuntimeOption m_runtimeOption { get; } = new();

    /// <summary>The elements of the hit.</summary>
    public List<ElementType> m_triggerElements { get; } = [];

    /// <summary>Resets the object for the next hit, except for the source, the distance and the ratio.</summary>
    public void Reset()
    {
        damage = 0;
        addMP = FP.Zero;
        magicType = 0;
        isCrit = isMiss = isHeadShot = isBlockDamage = isDead = false;
        m_runtimeOption.Reset();
        m_casterAtk = FP.Zero;
        m_toughnessDamage = 0;
        m_triggerElements.Clear();
    }
}

public enum DamageSourceType
{
    SourceNone,
    SourceBullet,
    SourceLightChain,
    SourceShootPoint,
    SourceBuffer,
}
