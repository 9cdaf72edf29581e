namespace BattleCore;

/// <summary>What a tick of the buff changes, by the AttrType of its damage row. Param1 is a factor on the value named here, Param2 is added.</summary>
public enum BuffDotType
{
    Damage = 1, // the owner's attack, if the buff has a caster; reduced by the owner's attributes
    PlainDamage = 2, // like Damage, but not reduced
    DamageByMaxHp = 3,
    HealByCaster = 4, // the caster's attack
    HealByMaxHp = 5,
    PlainHealByMaxHp = 7, // like HealByMaxHp, but independent of the owner's attributes
    Mp = 8, // the maximum MP
    DamageByCaster = 14, // the caster's attack
    NaturalRecovery = 16, // the owner's maximum HP times its recovery ratio; Param1 is added

    // Counters and shields have no ticks: they are set when the buff is added and when its stack level changes.
    AutoRelive = 6, // Param1: number of revivals
    NoDeath = 9, // Param1: number of deadly hits
    ShieldByMaxHp = 10,
    ShieldByDamage = 15, // the owner's attack
}
