namespace ResDef;

[Record]
public partial class WeaponSkillConfig
{
    public uint ModelID, ActiveSkillID, AttackSkillID;
    public float AttackSpeed, PvpBulletDisappearTime;
}

[Record]
public partial class RoleWeaponAnimPathConfig
{
    public uint ModelID;
    public byte WeaponType;
    [Text(128)] public string AnimPath, UIAnimPath;
}

[Record]
public partial class ZhaoShiAttrConfig
{
    public int ZhaoShiID;
    [Text(256)] public string ZhaoShiName;
    public byte IsShowPercent;
    [Text(128)] public string IOSVestBag;
}
