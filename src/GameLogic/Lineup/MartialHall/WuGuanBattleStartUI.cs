namespace Q9Game;

/// <summary>Shown before a fight in the martial hall: both sides, the waves, and the random skills.</summary>
public sealed class WuGuanBattleStartUI() : LineupStartUI(WuGuanDataMgr.Mode);
