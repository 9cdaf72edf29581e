namespace Q9Game;

/// <summary>Server times that this device remembers for the royal battle.</summary>
public sealed class RoyalBattleSaveData : LineupSaveData
{
    [SaveKey("RoyalBattle_LastClickTime")] public int LastClickTime;
    [SaveKey("RoyalBattle_LastRoyalBattleRefreshMatchBtnTime")] public int LastRoyalBattleRefreshMatchBtnTime;
    [SaveKey("RoyalBattle_LastRoyalBattleLastTopThreeData")] public int LastRoyalBattleLastTopThreeData;

    public override ref int LastVisitTime => ref LastClickTime;

    public override ref int LastRefreshTime => ref LastRoyalBattleRefreshMatchBtnTime;

    public override ref int LastShownSeason => ref LastRoyalBattleLastTopThreeData;
}
