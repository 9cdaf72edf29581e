namespace BattleCore;

public enum WeaponType
{
    WeaponNone,
    WeaponJian, // sword
    WeaponNu, // crossbow
    WeaponShan, // fan
    WeaponFeiDao, // throwing knives
}
