namespace ResDef;

[Record]
public partial class WeaponSkillConfig
{
    public uint ModelID;
    public uint ActiveSkillID; // the skill with which its bearer strikes by himself
    public uint AttackSkillID;
    public float AttackSpeed;
    public float PvpBulletDisappearTime; // seconds after which a bullet ends in a duel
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
    [Text(128)] public string IOSVestBag;
}
