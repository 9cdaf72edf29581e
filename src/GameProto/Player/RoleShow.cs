/*
 * Describes a hero as others see it. CSRoleBaseShowData is the full record, which the ranking
 * entries embed, while CSRoleModelInfoReq asks by RoleID for little more than body, clothes,
 * weapon and wings.
 */
namespace net;

/// <summary>Appearance of a role for other players.</summary>
[Record]
public partial class CSRoleBaseShowData
{
    public uint Uin;
    public ulong RoleID;
    public ushort WorldID, BirthWorldID;
    public uint RoleNO; // number by which others find the hero
    [Text(64)] public string RoleName;
    public byte Sex;
    public uint Level;
    public ushort VIPLevel;
    public uint Hunt, FightVal, MenPaiID;
    public byte BodyType; // 0: none, 1: male, 2: female
    public int Stma;
    /// <summary>
    /// Narrower than the int Head of CSRoleBaseData: a picture id above 65535 does not fit here.
    /// </summary>
    public ushort Head; // 0: the photo at HeadURL is used
    public int ClothID;
    public uint EquipSuitStarLv;
    public int WeaponID;
    public uint HorseID, WingID;
    public byte HeadSex;
    [Text(60)] public string HeadURL;
    public int HeadFrame, ChatFrame;
    public byte IsBuyXaiKeLing;
    [Count<int>("WearFaBaoCount", 4)] public List<uint> WearFaBaoList;
    public uint LastLogoutTime; // server seconds
    public int WeaponFrameFashionID, ClothFrameFashionID, TrousersFrameFashionID;
    public int ShoeFrameFashionID, NecklaceFrameFashionID, RingFrameFashionID;
    public int SealID, SealLevel, SealStage, SealAwakeLevel;
    public int ElementTeamMaxFloor;
    public byte IsHideInfo;
    public int Area;
    public uint TitleID;
}

[Message(2035)]
public partial class CSRoleModelInfoReq { public ulong RoleID; }

[Message(2036)]
public partial class CSRoleModelInfoRes
{
    public ProtoResult Result;
    /// <summary>
    /// Repeats the id from the request, so an answer that arrives late can be matched to the hero
    /// it describes.
    /// </summary>
    public ulong RoleID;
    public byte BodyType;
    public int ClothID, WeaponID;
    public uint WingID;
}
