/*
 * Holds the MiJing settings as pairs of an id and a number.
 */
namespace ResDef;

[Record]
public partial class MiJingParamConfig
{
    public int MiJingFuncID; // `MiJingFuncID`
    /// <summary>
    /// Ids, counts and times all share this float, which holds every whole number exactly only up
    /// to 16,777,216.
    /// </summary>
    public float FuncVal;
}

/// <summary>
/// Config rows refer to these numbers, so renumbering a member would attach its stored value to
/// another setting.
/// </summary>
public enum MiJingFuncID
{
    MiJingFreeCount = 1,
    MiJingChallengeItemID = 2,
    MiJingChallengeItemCount = 3,
    MiJingChallengeMaxCount = 4,
    MiJingPrepareTime = 5,
    MiJingMonsterRefreshTime = 6,
    MiJingMaxReliveTime = 7,
    MiJingReliveDiamond = 8,
    MiJingChallengeTime = 9,
    MiJingChapterID = 10,
    BossTipsShowTime = 11,
    OtherTipsShowTime = 12,
    AwardScoreMailID = 13,
    MaxMiJingScoreLimit = 14,
    MiJingBattleEndCountdown = 15, // seconds
    MiJingMaxTipsNum = 16,
    ModelScaleFactor = 17,
}
