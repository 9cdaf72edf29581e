namespace BattleCore;

public enum WeaponType
{
    WeaponNone,
    WeaponJian,
    WeaponNu,
    WeaponShan,
    WeaponFeiDao,
}
