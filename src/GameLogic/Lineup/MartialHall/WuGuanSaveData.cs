/*
 * Gives the martial hall's saved fields the common names by which LineupMode reads and writes
 * them. Setting a property changes only the field in memory; the caller must then call Save, as
 * MarkVisit and TryStartRefresh do.
 */
namespace Q9Game;

/// <summary>Server times that this device remembers for the martial hall.</summary>
public sealed class WuGuanSaveData : LineupSaveData
{
    [SaveKey("WuGuan_LastClickTime")] public int LastClickTime;
    [SaveKey("WuGuan_LastWuGuanRefreshMatchBtnTime")] public int LastWuGuanRefreshMatchBtnTime;
    [SaveKey("WuGuan_LastWuGuanLastTopThreeData")] public int LastWuGuanLastTopThreeData;

    public override int LastVisitTime { get => LastClickTime; set => LastClickTime = value; }

    public override int LastRefreshTime { get => LastWuGuanRefreshMatchBtnTime; set => LastWuGuanRefreshMatchBtnTime = value; }

    public override int LastShownSeason { get => LastWuGuanLastTopThreeData; set => LastWuGuanLastTopThreeData = value; }
}
