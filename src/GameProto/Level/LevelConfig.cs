namespace ResDef;

[Record]
public partial class ChapterConfig
{
    public int ChapterID;
    public int Difficult; // LevelDifficultType
    public int ChapterType; // ChapterType
    public int ChapterNum; // one for all its difficulties
    [Text(64)] public string Name;
    [Fixed(3), Text(128)] public string[] IconName;
    public int EffectID;
    [Text(2048)] public string Desc;
    public int StageCount, BootyID;
    [Text(512)] public string UnlockDesc;
    public int IsLocked; // 1: not listed
    [Fixed(2)] public int[] NextChapterList;
    [Fixed(4)] public int[] UnlockSkillId;
    public int MaxPlayerCnt;
}

[Record]
public partial class LevelBaseConfig
{
    public uint LevelID;
    public int ChapterID, Sort;
    public byte LogicType; // LevelLogicType
    public byte MaxReliveCount, IsAutoSelec, IsQuickSelecPanel;
    public uint MapGroupID;
    public float BaseMapWidth, BaseMapHeight;
    [Fixed(4)] public float[] MapBorderParam, ViewBorderParam; // left, right, upper, lower; 0 and 0: open
    public float HpAddRate, AttackAddRate, DamageReduceAddRate;
    public int TimeLimit; // seconds
    public int OpenConsumeTiLi, LoseReturnTiLi, QuickTourTiLi, AddExp, ExtraExp, BaseBooty;
    public int MaxDiamond, MaxGold, MaxRerandSkillCount;
    public uint TiLiTravelBootyID, UpLevelID, RandomSkiilPoolID, RandomSupplySkiilPoolID;
    public int LearnAtkRandomSkillCount, LearnDefRandomSkillCount, LearnOtherRandomSkillCount;
    public int ReflectWidth, ReflectHeight;
    public uint PlayerBornPosId, BornPosID;
    public float TeamDisX, TeamDisY;
    public uint AddBuff;
    public int FrameRate;
    public byte IsMultiSpeed;
    public uint RequiredFightVal;
}

/// <summary>The experience that a level in a battle takes.</summary>
[Record]
public partial class BattleLvUpConfig
{
    public uint UpLevelID;
    public int Lv, Exp;
}

/// <summary>What reviving for the <see cref="ReliveCnt"/>th time costs.</summary>
[Record]
public partial class ReliveCostConfig { public int ReliveCnt, Diamond; [Text(128)] public string IOSVestBag; }
