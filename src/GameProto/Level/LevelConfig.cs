namespace ResDef;

[Record]
public partial class ChapterConfig
{
    public int ChapterID; // id used in other tables
    public int Difficult; // `LevelDifficultType`
    public int ChapterType; // `ChapterType`
    public int ChapterNum; // number of the chapter, the same for all its difficulties
    [Text(64)] public string Name; // text shown to players
    [Fixed(3), Text(128)] public string[] IconName; // sprites of the chapter
    public int EffectID; // effect on the chapter's page that replaces its picture
    [Text(2048)] public string Desc; // description below the name
    public int StageCount; // number of its levels; checked by the content builder
    public int BootyID; // reward that is shown for the chapter
    [Text(512)] public string UnlockDesc; // shown while the chapter is closed
    public int IsLocked; // 1: not listed
    [Fixed(2)] public int[] NextChapterList; // chapters after this one; the first is unlocked by completing it
    [Fixed(4)] public int[] UnlockSkillId; // nothing reads it
    public int MaxPlayerCnt; // maximum team size
}

[Record]
public partial class LevelBaseConfig
{
    public uint LevelID; // id used in other tables
    public int ChapterID; // the chapter that it belongs to
    public int Sort; // its place in the chapter, from 1
    public byte LogicType; // `LevelLogicType`
    public byte MaxReliveCount; // maximum number of revivals
    public byte IsAutoSelec; // 1: skills can be selected automatically
    public byte IsQuickSelecPanel; // 1: in a team, skills are offered at the edge of the screen while the battle continues
    public uint MapGroupID; // `MapGroupConfig`: its tiles are drawn from these maps
    public float BaseMapWidth, BaseMapHeight; // size of a tile
    [Fixed(4)] public float[] MapBorderParam, ViewBorderParam; // left, right, upper, lower; an axis has two borders, or 0;0 if it is open
    public float HpAddRate, AttackAddRate; // fractions added to the monsters' HP and attack; the latter also applies to traps
    public float DamageReduceAddRate; // added to every monster's damage reduction
    public int TimeLimit; // time limit in seconds
    public int OpenConsumeTiLi; // stamina to enter
    public int LoseReturnTiLi; // stamina that a defeat gives back; nothing reads it: that is a fixed share
    public int QuickTourTiLi; // stamina for a quick journey, taken from the last unlocked level that has a value; 0: none
    public int AddExp; // player experience for the first victory
    public int ExtraExp; // nothing reads it
    public int BaseBooty; // reward for a victory
    public int MaxDiamond, MaxGold; // nothing reads it
    public int MaxRerandSkillCount; // maximum number of re-rolls of the offered skills
    public uint TiLiTravelBootyID; // reward for a quick journey
    public uint UpLevelID; // UpLevelID of `BattleLvUpConfig`: experience for each level in the battle
    public uint RandomSkiilPoolID; // pool of `RandomSkillConfig` from which skills are offered
    public uint RandomSupplySkiilPoolID; // pool that is used when the other one has no skills left
    public int LearnAtkRandomSkillCount, LearnDefRandomSkillCount, LearnOtherRandomSkillCount; // maximum number of learnt skills of each kind
    public int ReflectWidth, ReflectHeight; // how far from their caster bullets of the type MoveDiagonal start; 0: the default
    public uint PlayerBornPosId; // row of `PlayerBornPosConfig`: start positions
    public uint BornPosID; // nothing reads it
    public float TeamDisX, TeamDisY; // maximum distance between teammates for AddBuff
    public uint AddBuff; // buff for players who stand together
    public int FrameRate; // frames per second; 0: default
    public byte IsMultiSpeed; // 1: can be sped up by a single player
    public uint RequiredFightVal; // nothing reads it

    /// <summary>
    /// The experience for winning the level again: a quarter. Four such fights bring as much as a new level, so a player who is stuck can catch up, and
    /// everybody else is better off going on.
    /// </summary>
    public int AddExpAgain => AddExp / 4;

    /// <summary>The gold for winning the level again: half of that for the first victory.</summary>
    public static int GoldAgain(int gold) => gold / 2;
}

/// <summary>The experience that a level in a battle takes.</summary>
[Record]
public partial class BattleLvUpConfig
{
    public uint UpLevelID; // id used by `UpLevelID` of `LevelBaseConfig`
    public int Lv;
    public int Exp; // experience for the next level
}

/// <summary>Price of reviving for the <see cref="ReliveCnt"/>th time.</summary>
[Record]
public partial class ReliveCostConfig
{
    public int ReliveCnt; // number of the revival in the same battle, from 1
    public int Diamond; // price
    [Text(128)] public string IOSVestBag; // nothing reads it
}
