namespace Q9Game;

/// <summary>Result of a challenge in the martial hall.</summary>
public sealed class WuGuanBattleResultUI() : LineupResultUI(WuGuanDataMgr.Mode);
