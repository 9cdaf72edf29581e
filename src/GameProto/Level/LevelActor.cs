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
    public int PlayerLevel, PlayerFightValue, EquipBuffCount;
    [Count(nameof(EquipBuffCount), 6)] public int[] EquipBuffList;
    public int ZhaoShiSkillCount;
    [Count(nameof(ZhaoShiSkillCount), 2)] public ZhaoShiSkillEntry[] ZhaoShiSkillList;
    public int PetCnt;
    [Count(nameof(PetCnt), 2)] public CSBattlePetEntry[] PetData;
    public int WorldID, Head;
    public byte HeadSex;
    [Text(60)] public string HeadURL;
    public int HeadFrame;
    public CSLevelActorWingData WingData;
    public CSLevelSummonData SummonData;
    public int ZhaoShiTotalCount;
    [Count(nameof(ZhaoShiTotalCount), 128)] public ZhaoShiSkillEntry[] ZhaoShiTotalList;
    public int BianShenCount;
    [Count(nameof(BianShenCount), 20)] public CSBianShenBaseEntry[] BianShenList;
    public CSLevelActorSpiritData SpiritData;
    public CSLevelActorTianGongData TianGongData;
    public CSScreenData ScreenData;
    public int SkillGroupCnt;
    [Count(nameof(SkillGroupCnt), 32)] public int[] SkillGroupList;
    public uint FaBaoCnt;
    [Count(nameof(FaBaoCnt), 4)] public CSBattleFaBaoEntry[] FaBaoList;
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
    public CSActorBattleAttrData AttrData;
}

[Record]
public partial class CSLevelSummonData
{
    public uint StoveLevel, FightCnt;
    [Count(nameof(FightCnt), 10)] public CSLevelSummonElemData[] FightList;
}

[Record]
public partial class CSLevelSummonElemData
{
    public uint SummonID, SummonLevel, AwakeType, AwakeLevel;
    public CSActorBattleAttrData AttrData;
    public uint SkillCount;
    [Count(nameof(SkillCount), 4)] public CSLevelSummonSkillEntry[] SkillList;
}

[Record]
public partial class CSLevelSummonSkillEntry { public uint SkillType, Level; }

[Record]
public partial class CSBianShenBaseEntry
{
    public int BianShenType;
    public uint StarLevel;
    public int BianShenSkillCount;
    [Count(nameof(BianShenSkillCount), 256)] public uint[] BianShenSkillList;
}

[Record]
public partial class CSLevelActorSpiritData
{
    public byte IsWear;
    public CSLevelSpiritEntry Spirit;
    public uint SkillCnt;
    [Count(nameof(SkillCnt), 20)] public CSLevelSpiritSkillEntry[] SkillList;
    public int FormatCnt;
    [Count(nameof(FormatCnt), 10)] public int[] FormatIdList;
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
    public uint ShenJiCnt;
    [Count(nameof(ShenJiCnt), 4)] public CSLevelShenJiEntry[] ShenJiList;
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
    public int QualitySuitLevel, MenKeCnt;
    [Count(nameof(MenKeCnt), 5)] public CSBattleMenKeEntry[] MenKeList;
}

[Record]
public partial class CSBattleMenKeEntry { public int StationID, MenKeID, Level, EquipSuitLevel; }
