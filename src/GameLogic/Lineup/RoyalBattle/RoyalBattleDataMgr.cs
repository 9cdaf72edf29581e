namespace Q9Game;

/// <summary>The royal battle.</summary>
public sealed class RoyalBattleDataMgr : BaseLogicSys<RoyalBattleDataMgr>;
