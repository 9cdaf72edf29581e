namespace net;

[Message(2056)]
public partial class CSGlobalWorldRoleDetailReq { public ulong RoleID; public uint WorldID; }

[Message(2057)]
public partial class CSGlobalWorldRoleDetailRes { public ProtoResult Result; public CSPublicRoleData RoleData; }

/// <summary>Data of a role that other players can see.</summary>
[Record]
public partial class CSPublicRoleData
{
    public CSRoleBaseData BaseData;
    public CSEquipData EquipData;
    public CSLevelData LevelData;
    public CSActorAttrData AttrData;
    public CSFashionData FashionData;
    public CSNotifyWuXueData WuXueData;
    public CSMenPaiBaseData MenPaieData;
    public CSWingDataInfo WingData;
    public CSPvpDataInfo PvpData;
    public CSJingMaiData JingMaiData;
    public CSFaBaoData FaBaoData;
    public CSNotifyPetData PetData;
    public CSShenJiShowData ShenJiData;
    public CSBianShenShowData BianShenData;
    public CSHorseShowData HorseData;
}

/// <summary>Appearance of a role for other players, without details.</summary>
[Record]
public partial class CSMiniRoleBaseShowData
{
    public ulong RoleID;
    [Text(64)] public string RoleName;
    public byte Sex;
    public ushort Head;
    public int BodyType; // `RoleBodyType`
    public byte HeadSex;
    [Text(60)] public string HeadURL;
    public int HeadFrame;
    public uint TitleID; // 0: none
    public uint FightVal;
    public int ChatFrame;
    public int ClothID; // fashion or item id
    public int WeaponID; // fashion or item id
    public uint HorseID; // 0: none
    public uint WingID; // 0: none
    public ushort WorldID;
}
