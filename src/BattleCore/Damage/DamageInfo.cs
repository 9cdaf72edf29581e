namespace BattleCore;

/// <summary>What one hit does. Whoever hits keeps one and uses it again.</summary>
public sealed class DamageInfo
{
    /// <summary>Negative for a heal. After the hit: the HP that were lost.</summary>
    public int damage;

    /// <summary>When positive, the hit gives MP and no damage.</summary>
    public FP addMP;
    public bool isCrit;
    public bool isMiss;
    public bool isHeadShot;
    public bool isBlockDamage;
    public bool isDead;

    /// <summary>Chooses the look of the damage number.</summary>
    public int magicType;
    public TSVector impactDir;

    /// <summary>How far the target is from the middle of the area that hit it.</summary>
    public FP damageToCenterDist;
    public DamageSourceType sourceType;

    /// <summary>By how much the hit was weakened or strengthened, for the skills that it triggers.</summary>
    public FP m_damageRatio = FP.One;

    /// <summary>The caster's attack, against which the damage number is sized.</summary>
    public FP m_casterAtk;

    /// <summary>What the hit takes from the target's toughness against each of <see cref="m_triggerElements"/>.</summary>
    public int m_toughnessDamage;

    public DamageRuntimeOption m_runtimeOption { get; } = new();

    /// <summary>The elements that took part in the hit.</summary>
    public List<ElementType> m_triggerElements { get; } = [];

    /// <summary>Readies the record for another hit; who hits, from where and how hard stays.</summary>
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
