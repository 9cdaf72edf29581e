/*
 * Describes the configuration rows for duels: parameters, divisions, levels and kill texts. A
 * parameter is found by the PvpParamConfig row whose PvpFuncID equals a member of the enum below,
 * and its value is that row's FuncVal.
 */
namespace ResDef;

[Record]
public partial class PvpParamConfig
{
    public int PvpFuncID; // `PvpFuncID`
    /// <summary>
    /// One float serves for ids and counts too, so those need a conversion to int. Whole numbers
    /// are exact up to 16777216; 16777217 would be stored as 16777216.
    /// </summary>
    public float FuncVal;
}

[Record]
public partial class PvpDivisionConfig
{
    public int DivisionID;
    [Text(256)] public string Name;
    [Text(128)] public string Icon;
    public int MinScore, MaxScore, MinRank, MaxRank;
    public int SeasonBeginScore; // nothing reads it
    public byte IsProtectDivision; // nothing reads it
}

[Record]
public partial class PvpLevelUpConfig
{
    public int Lv;
    public int Exp; // experience for the next level
    [Text(128)] public string IOSVestBag; // nothing reads it
}

/// <summary>Text for a number of kills in a row. Nothing reads it.</summary>
[Record]
public partial class PvpContinueKillTipConfig { public int KillCnt; [Text(1024)] public string TipText; }

/// <summary>
/// The numbers are the keys of the configuration rows, so renumbering a member makes it read
/// another parameter's value.
/// </summary>
public enum PvpFuncID
{
    PvpMatchLevelInterval = 1,
    PvpMatchPlayerCount = 2,
    MatchConfirmMaxTime = 3, // seconds
    PvpMatchExpandSetTime = 4,
    PvpMatchExpandLevelMaxCount = 5,
    PvpMatchExpandDivisionMax = 6,
    FirstSeasonInitScore = 7,
    PvpReliveLadderPriceID = 8,
    PvpHpPromoteRatio = 9,
    CalcDivisionByRankMinScore = 10,
    PvpLvProtect = 11,
    PvpBattleMaxKill = 12,
    PvpBattleBeginCountdown = 13,
    PvpBattleEndCountdown = 14,
    PvpExpItemID = 15,
    PvpBattleMaxTime = 16,
    PvpSeasonTime = 17,
    PvpAreaSvrCount = 18,
    PvpCancelTeamPunish = 19,
    PvpReliveTime = 20, // seconds
    PvpCumuWinMaxRank = 21,
    PvpHisBattleDataMaxCnt = 22,
    PvpChapterID = 23,
    PvpMapGroupID = 24,
    PvpQuitMatchPunish = 25,
    PvpChampionFashionID = 26,
    PvpLikeDailyLimit = 27,
    PvpLikeDailyBootyID = 28,
}
