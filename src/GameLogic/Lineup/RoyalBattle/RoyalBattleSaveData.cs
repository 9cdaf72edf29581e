/*
 * Gives the royal battle's saved fields the common names that LineupMode and the main screen use.
 * The keys differ from the martial hall's, so the two modes keep separate times. A changed value
 * lasts only once Save is called.
 */
namespace Q9Game;

/// <summary>Server times that this device remembers for the royal battle.</summary>
public sealed class RoyalBattleSaveData : LineupSaveData
{
    [SaveKey("RoyalBattle_LastClickTime")] public int LastClickTime;
    [SaveKey("RoyalBattle_LastRoyalBattleRefreshMatchBtnTime")] public int LastRoyalBattleRefreshMatchBtnTime;
    [SaveKey("RoyalBattle_LastRoyalBattleLastTopThreeData")] public int LastRoyalBattleLastTopThreeData;

    public override int LastVisitTime { get => LastClickTime; set => LastClickTime = value; }

    public override int LastRefreshTime { get => LastRoyalBattleRefreshMatchBtnTime; set => LastRoyalBattleRefreshMatchBtnTime = value; }

    public override int LastShownSeason { get => LastRoyalBattleLastTopThreeData; set => LastRoyalBattleLastTopThreeData = value; }
}
