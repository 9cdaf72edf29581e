/*
 * Mirrors the friend list's data for MemoryPack, which FriendListCodec uses as its baseline. A
 * list holds friends, and each friend holds one role. The classes are partial because MemoryPack
 * generates their serialization code at build time. It writes the members in the order of
 * declaration and without names, so reordering them changes the bytes, and fields left at their
 * defaults are written too.
 */
using MemoryPack;

namespace Benchmarks;

[MemoryPackable]
public partial class OtherList
{
    public byte IsAll;
    public ushort SendTotalCnt, GetTiLiVal, FriendCnt;
    public OtherFriend[] FriendData = [];
}

[MemoryPackable]
public partial class OtherFriend
{
    /// <summary>
    /// Created with the friend, so that setup can fill the role directly.
    /// </summary>
    public OtherRole RoleBaseData = new();
    public byte IsOnline, IsBattle;
    public ushort SendCnt;
    public int BattleCount;
}

[MemoryPackable]
public partial class OtherRole
{
    public uint Uin;
    public ulong RoleID;
    public ushort WorldID, BirthWorldID;
    public uint RoleNO;
    public string RoleName = "";
    public byte Sex;
    public uint Level;
    public ushort VIPLevel;
    public uint Hunt, FightVal, MenPaiID;
    public byte BodyType;
    public int Stma;
    public ushort Head;
    public int ClothID;
    public uint EquipSuitStarLv;
    public int WeaponID;
    public uint HorseID, WingID;
    public byte HeadSex;
    public string HeadURL = "";
    public int HeadFrame, ChatFrame;
    public byte IsBuyXaiKeLing;
    public int WearFaBaoCount;
    public uint[] WearFaBaoList = [];
    public uint LastLogoutTime;
    public int WeaponFrameFashionID, ClothFrameFashionID, TrousersFrameFashionID;
    public int ShoeFrameFashionID, NecklaceFrameFashionID, RingFrameFashionID;
    public int SealID, SealLevel, SealStage, SealAwakeLevel;
    public int ElementTeamMaxFloor;
    public byte IsHideInfo;
    public int Area;
    public uint TitleID;
}
