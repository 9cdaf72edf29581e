namespace BattleCore;

/// <summary>What the beats of a buff do: the meaning of its damage row's AttrType.</summary>
public enum BuffDotType
{
    Damage = 1,
    PlainDamage = 2,
    DamageByMaxHp = 3,
    HealByCaster = 4,
    HealByMaxHp = 5,

    // Counters and shields are set once, when the buff comes or its level changes.
    AutoRelive = 6,
    PlainHealByMaxHp = 7,
    Mp = 8,
    NoDeath = 9,
    ShieldByMaxHp = 10,
    DamageByCaster = 14,
    ShieldByDamage = 15,
    NaturalRecovery = 16,
}
