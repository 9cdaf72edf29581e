/*
 * Describes one player to a battle: looks, profile, skills and the companions that come along.
 * CSLevelActorBaseData is the root, and the other records hang below it, directly, as list entries
 * or one level deeper. They hold data only. The lists declare no count member: the Count attribute
 * names the count, its type and the largest number of entries, so a longer list does not fit the
 * format.
 */
namespace net;

/// <summary>A player's data at the start of a battle.</summary>
[Record]
public partial class CSLevelActorBaseData
{
    public ulong RoleID;
    [Text(64)] public string RoleName;
    public byte BodyType; // `RoleBodyType`
    public uint WeaponID, ClothID, ModelID, EquipSuitStarLv;
    public CSLevelActorHorseData Horse;
    public int PlayerLevel, PlayerFightValue;
    [Count<int>("EquipBuffCount", 6)] public List<int> EquipBuffList;
    /// <summary>
    /// The limit of 2 matches the two slots that Pos can name.
    /// </summary>
    [Count<int>("ZhaoShiSkillCount", 2)] public List<ZhaoShiSkillEntry> ZhaoShiSkillList;
    [Count<int>("PetCnt", 2)] public List<CSBattlePetEntry> PetData;
    public int WorldID, Head;
    public byte HeadSex;
    [Text(60)] public string HeadURL;
    public int HeadFrame;
    public CSLevelActorWingData WingData;
    public CSLevelSummonData SummonData;
    /// <summary>
    /// Uses the same entry type as ZhaoShiSkillList but has room for 128, so being listed here does
    /// not mean being in a slot; Pos tells that.
    /// </summary>
    [Count<int>("ZhaoShiTotalCount", 128)] public List<ZhaoShiSkillEntry> ZhaoShiTotalList;
    [Count<int>("BianShenCount", 20)] public List<CSBianShenBaseEntry> BianShenList;
    public CSLevelActorSpiritData SpiritData;
    public CSLevelActorTianGongData TianGongData;
    public CSScreenData ScreenData;
    [Count<int>("SkillGroupCnt", 32)] public List<int> SkillGroupList;
    [Count<uint>("FaBaoCnt", 4)] public List<CSBattleFaBaoEntry> FaBaoList;
    public uint TitleID;
    public CSLevelShenJiData ShenJiData;
    public CSBattleMenKeData BattleMenKeData;
}

[Record]
public partial class CSLevelActorHorseData { public uint HorseID; public byte FashionStar; }

[Record]
public partial class CSLevelActorWingData { public uint WingID; public byte FashionStar; }

[Record]
public partial class ZhaoShiSkillEntry
{
    public int ZhaoShiID, Level;
    public int Pos; // 1, 2; 0: in no slot
    public int SkillID;
}

[Record]
public partial class CSBattlePetEntry
{
    public int PetID, Quality, Level, HuanHuaID;
    /// <summary>
    /// Belongs to this pet alone; summons and the spirit bring attribute data of their own in the
    /// same type.
    /// </summary>
    public CSActorBattleAttrData AttrData;
}

[Record]
public partial class CSLevelSummonData
{
    public uint StoveLevel;
    [Count<uint>("FightCnt", 10)] public List<CSLevelSummonElemData> FightList;
}

[Record]
public partial class CSLevelSummonElemData
{
    public uint SummonID, SummonLevel, AwakeType, AwakeLevel;
    public CSActorBattleAttrData AttrData;
    /// <summary>
    /// Up to 4 skills for each summon; with the 10 summons that FightList allows, one player brings
    /// at most 40 of these entries.
    /// </summary>
    [Count<uint>("SkillCount", 4)] public List<CSLevelSummonSkillEntry> SkillList;
}

[Record]
public partial class CSLevelSummonSkillEntry { public uint SkillType, Level; }

[Record]
public partial class CSBianShenBaseEntry
{
    public int BianShenType;
    public uint StarLevel;
    [Count<int>("BianShenSkillCount", 256)] public List<uint> BianShenSkillList;
}

[Record]
public partial class CSLevelActorSpiritData
{
    /// <summary>
    /// Spirit is not tied to this flag by a Present attribute, as RelayRoomInfo is to its flag in
    /// CSNotifyEnterLevel, so check the flag before using the entry.
    /// </summary>
    public byte IsWear;
    public CSLevelSpiritEntry Spirit;
    [Count<uint>("SkillCnt", 20)] public List<CSLevelSpiritSkillEntry> SkillList;
    [Count<int>("FormatCnt", 10)] public List<int> FormatIdList;
}

[Record]
public partial class CSLevelSpiritEntry
{
    public uint SpiritID, Level, StarLevel;
    public CSActorBattleAttrData AttrData;
}

[Record]
public partial class CSLevelSpiritSkillEntry { public uint SkillID, Level; }

[Record]
public partial class CSLevelActorTianGongData { public CSLevelTianGongEntry CurTianGongData; }

[Record]
public partial class CSLevelTianGongEntry { public uint TianGongID; }

[Record]
public partial class CSScreenData { public int Width, Height; }

[Record]
public partial class CSBattleFaBaoEntry { public uint FaBaoID, Star, Quality, ResonanceID, ResonanceStar; }

[Record]
public partial class CSLevelShenJiData
{
    [Count<uint>("ShenJiCnt", 4)] public List<CSLevelShenJiEntry> ShenJiList;
}

[Record]
public partial class CSLevelShenJiEntry
{
    public uint ShenJiID, Level, StarLevel, RefitID;
    public byte RefitStarLevel;
}

[Record]
public partial class CSBattleMenKeData
{
    /// <summary>
    /// One level for the whole list, whereas EquipSuitLevel is given for each entry.
    /// </summary>
    public int QualitySuitLevel;
    [Count<int>("MenKeCnt", 5)] public List<CSBattleMenKeEntry> MenKeList;
}

[Record]
public partial class CSBattleMenKeEntry { public int StationID, MenKeID, Level, EquipSuitLevel; }
