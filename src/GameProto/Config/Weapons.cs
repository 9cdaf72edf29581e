namespace ResDef;

[Record]
public partial class WeaponSkillConfig
{
    public uint ModelID;
    public uint ActiveSkillID; // skill of the automatic attack
    public uint AttackSkillID;
    public float AttackSpeed; // nothing reads it
    public float PvpBulletDisappearTime; // lifetime of a bullet in PvP, in seconds
}

[Record]
public partial class RoleWeaponAnimPathConfig
{
    public uint ModelID;
    public byte WeaponType; // `WeaponType`
    [Text(128)] public string AnimPath, UIAnimPath;
}

[Record]
public partial class ZhaoShiAttrConfig
{
    public int ZhaoShiID;
    [Text(256)] public string ZhaoShiName;
    public byte IsShowPercent;
    [Text(128)] public string IOSVestBag; // nothing reads it
}
