namespace BattleCore;

/// <summary>How a hit's damage is calculated: the AttrType of a skill's damage row. For buffs see <see cref="BuffDotType"/>.</summary>
public enum SkillDamageType
{
    Damage = 1, // the attacker's attack, minus the target's defence and the game mode's reduction
    PlainDamage = 2, // the whole attack: neither the row's factor nor the target's defence counts
    DamageByMaxHp = 3, // a fraction of the target's maximum HP

    // Hits can't heal.
    HealByCaster = 4,
    HealByMaxHp = 5,

    // Like Damage, without the game mode's reduction. All three are equal.
    UnreducedDamage = 11,
    UnreducedDamage2 = 12,
    UnreducedDamage3 = 13,

    DamageByCaster = 14, // as PlainDamage
}
