/*
 * Backs the general property names that the shared lineup code uses with three integer fields,
 * each under a save key of the martial hall's own. LastShownSeason holds a season, not a time.
 */
namespace Q9Game;

/// <summary>Server times that this device remembers for the martial hall.</summary>
public sealed class WuGuanSaveData : LineupSaveData
{
    [SaveKey("WuGuan_LastClickTime")] public int LastClickTime;
    [SaveKey("WuGuan_LastWuGuanRefreshMatchBtnTime")] public int LastWuGuanRefreshMatchBtnTime;
    [SaveKey("WuGuan_LastWuGuanLastTopThreeData")] public int LastWuGuanLastTopThreeData;

    public override ref int LastVisitTime => ref LastClickTime;

    public override ref int LastRefreshTime => ref LastWuGuanRefreshMatchBtnTime;

    public override ref int LastShownSeason => ref LastWuGuanLastTopThreeData;
}
