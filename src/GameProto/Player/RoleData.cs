namespace net;

[Message(2021)]
public partial class CSNotifyRoleDataDirty { public CSRoleData RoleData; }

/// <summary>The player's state, whole at login and in parts whenever something changes.</summary>
[Record]
public partial class CSRoleData
{
    public byte HaveBaseData;
    [Present(nameof(HaveBaseData))] public CSRoleBaseData BaseData;
    public byte HaveBagData;
    [Present(nameof(HaveBagData))] public CSBagData BagData;
    public byte HaveEquipData;
    [Present(nameof(HaveEquipData))] public CSEquipData EquipData;
    public byte HaveLevelData;
    [Present(nameof(HaveLevelData))] public CSLevelData LevelData;
    public byte HaveBuyBoxData;
    [Present(nameof(HaveBuyBoxData))] public CSBuyBoxData BuyBoxData;
    public byte HaveGuaJiData;
    [Present(nameof(HaveGuaJiData))] public CSGuaJiData GuaJiData;
    public byte HaveAttrData;
    [Present(nameof(HaveAttrData))] public CSActorAttrData AttrData;
    public byte HaveKvAttrData;
    [Present(nameof(HaveKvAttrData))] public CSActorAttrKvData KvAttrData;
    public byte HaveFashionData;
    [Present(nameof(HaveFashionData))] public CSFashionData FashionData;
    public byte HaveH5GameData;
    [Present(nameof(HaveH5GameData))] public CSH5GameData H5GameData;
}

[Record]
public partial class CSRoleBaseData
{
    public ulong RoleID;
    public uint RoleNO; // number by which others find the hero
    public ushort WorldID, BirthWorldID;
    [Text(64)] public string RoleName;
    public int Head;
    public byte Sex;
    public int BodyType; // `RoleBodyType`
    public ushort Level;
    public uint Exp, FightVal, Diamond, Gold, Stma, ExtraStma, FreeRelive;
    public int LastLoginTime; // server seconds
    public uint CreateTime; // server seconds
    public uint LastAddStmaTime; // server seconds since which the next stamina recovers
    public byte IsFinGuide;
    [Text(128)] public string Sign; // the hero's motto
    public int DailyBuyStmaCount; // purchases made today
    public byte HeadSex; // body type that its picture belongs to
    [Text(60)] public string HeadURL;
    public int HeadFrame, ChatFrame;
    public byte IsBuyXaiKeLing;
    public int DailyRoleRenameCount; // names changed today
    public uint Merit, XianJunBaoJing, ArcheryPoint, JadeiteToken, ScoreToken; // currencies
    public int FreeRenameTimes; // left
    public byte IsModifyBodyType, IsHideInfo;
    public uint TitleID;
    public uint TotalRmb; // notes spent
}

[Record]
public partial class CSBuyBoxData
{
    [Count<int>("BuyBoxDataCount", 10)] public List<CSBuyBoxEntry> BuyBoxDataList;
}

[Record]
public partial class CSBuyBoxEntry
{
    public byte BoxType; // `BuyBoxType`
    public byte IsFree;
    public uint LastFreeTime; // server seconds
}

[Record]
public partial class CSGuaJiData
{
    public byte IsOpen;
    public uint LastFetchTime;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSH5GameData { [Text(512)] public string Url; }

/// <summary>The player's progress in the chapters.</summary>
[Record]
public partial class CSLevelData
{
    [Count<int>("UnlockCount", 100)] public List<CSUnLockChapterInfo> UnlockList;
    public int LeadStudentBootyCount; // today's rewards for leading weaker heroes
}

[Record]
public partial class CSUnLockChapterInfo
{
    public int ChapterID;
    public byte Type;
    [Count<int>("UnlockLevelCnt", 50)] public List<CSUnlockLevelEntry> UnlockLevelList;
}

[Record]
public partial class CSUnlockLevelEntry
{
    public int LevelID;
    public int FinLevelCnt; // victories
}
