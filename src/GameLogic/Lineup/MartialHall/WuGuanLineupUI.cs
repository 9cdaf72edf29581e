namespace Q9Game;

/// <summary>Shows a player of the martial hall, the income of his rank, and his defence.</summary>
public sealed class WuGuanLineupUI() : LineupViewUI(WuGuanDataMgr.Mode);
