namespace BattleCore;

/// <summary>What a tick of the buff changes, by the AttrType of its damage row. Param1 is a factor on the value named here, Param2 is added.</summary>
public enum BuffDotType
{
    Damage = 1, // the owner's own attack, if the buff has a caster; less what the owner's attributes hold off
    PlainDamage = 2, // the same, whatever the attributes
    DamageByMaxHp = 3,
    HealByCaster = 4, // the caster's attack
    HealByMaxHp = 5,
    PlainHealByMaxHp = 7, // the same, whatever the attributes
    Mp = 8, // the highest MP
    DamageByCaster = 14, // the caster's attack
    NaturalRecovery = 16, // the owner's recovery ratio counts; Param1 is added

    // Counters and shields have no ticks: they are set when the buff is added and when its stack level changes.
    AutoRelive = 6, // Param1 lives
    NoDeath = 9, // Param1 deadly hits
    ShieldByMaxHp = 10,
    ShieldByDamage = 15, // the owner's attack
}
