namespace ResDef;

[Record]
public partial class ChapterConfig
{
    public int ChapterID; // names the chapter in other tables
    public int Difficult; // LevelDifficultType
    public int ChapterType; // ChapterType
    public int ChapterNum; // one for all its difficulties
    [Text(64)] public string Name; // what players read
    [Fixed(3), Text(128)] public string[] IconName; // drawings of the chapter
    public int EffectID; // moves on the chapter's page, in place of its picture
    [Text(2048)] public string Desc; // below the name
    public int StageCount; // how many levels name this chapter; the builder checks it
    public int BootyID; // what is shown as its prizes
    [Text(512)] public string UnlockDesc; // shown while the chapter is closed
    public int IsLocked; // 1: not listed
    [Fixed(2)] public int[] NextChapterList; // the first opens when this one is won
    [Fixed(4)] public int[] UnlockSkillId;
    public int MaxPlayerCnt; // seats of a team
}

[Record]
public partial class LevelBaseConfig
{
    public uint LevelID; // names the level in other tables
    public int ChapterID; // the chapter that it belongs to
    public int Sort; // its place in the chapter, from 1
    public byte LogicType; // LevelLogicType
    public byte MaxReliveCount; // how often a hero can rise again
    public byte IsAutoSelec; // 1: the player may leave the choice of skills to the game
    public byte IsQuickSelecPanel; // 1: in a team the skills are offered at the edge, and the battle goes on
    public uint MapGroupID; // the maps that its tiles are drawn from
    public float BaseMapWidth, BaseMapHeight; // of a tile
    [Fixed(4)] public float[] MapBorderParam, ViewBorderParam; // left, right, upper, lower; 0 and 0: open
    public float HpAddRate, AttackAddRate; // added to 1, for all monsters; attack for traps, too
    public float DamageReduceAddRate; // added to every monster's damage reduction
    public int TimeLimit; // seconds that the battle may take
    public int OpenConsumeTiLi; // stamina to enter
    public int LoseReturnTiLi;
    public int QuickTourTiLi; // stamina for a quick journey, for which the furthest level pays that has a price; 0: none
    public int AddExp; // the hero's experience for a victory or a quick journey
    public int ExtraExp;
    public int BaseBooty; // what a victory brings
    public int MaxDiamond, MaxGold;
    public int MaxRerandSkillCount; // how often other skills can be asked for
    public uint TiLiTravelBootyID; // what a quick journey brings
    public uint UpLevelID; // the rows of BattleLvUpConfig that say how much experience a skill takes
    public uint RandomSkiilPoolID; // the rows of RandomSkillConfig that are offered
    public uint RandomSupplySkiilPoolID; // those offered when nothing of the others is left
    public int LearnAtkRandomSkillCount, LearnDefRandomSkillCount, LearnOtherRandomSkillCount; // how many skills of that kind a hero can have
    public int ReflectWidth, ReflectHeight;
    public uint PlayerBornPosId; // the rows of PlayerBornPosConfig
    public uint BornPosID; // nothing reads it
    public float TeamDisX, TeamDisY; // how near teammates must be for AddBuff
    public uint AddBuff;
    public int FrameRate; // frames a second; 0: as usual
    public byte IsMultiSpeed; // 1: who is alone can play it faster
    public uint RequiredFightVal;
}

/// <summary>The experience that a level in a battle takes.</summary>
[Record]
public partial class BattleLvUpConfig
{
    public uint UpLevelID; // which levels' growth: `UpLevelID` of `LevelBaseConfig`
    public int Lv;
    public int Exp; // experience that the level takes
}

/// <summary>What reviving for the <see cref="ReliveCnt"/>th time costs.</summary>
[Record]
public partial class ReliveCostConfig
{
    public int ReliveCnt; // which rising in the same battle, from 1
    public int Diamond; // what it costs
    [Text(128)] public string IOSVestBag;
}
