namespace BattleCore;

/// <summary>How a hit's damage is calculated: the meaning of the AttrType in a skill's damage row. A buff's row has <see cref="BuffDotType"/>.</summary>
public enum SkillDamageType
{
    Damage = 1, // the attacker's attack, less the target's defence and what the game mode takes off
    PlainDamage = 2, // the attack alone
    DamageByMaxHp = 3, // a share of the target's maximum HP

    // Hits can't heal.
    HealByCaster = 4,
    HealByMaxHp = 5,

    // As Damage, without what the game mode takes off. All three do the same.
    UnreducedDamage = 11,
    UnreducedDamage2 = 12,
    UnreducedDamage3 = 13,

    DamageByCaster = 14, // as PlainDamage
}
