namespace Q9Game;

/// <summary>Leaderboards.</summary>
public sealed class PlayerRankDataMgr : BaseLogicSys<PlayerRankDataMgr>;
