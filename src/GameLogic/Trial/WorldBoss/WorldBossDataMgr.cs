namespace Q9Game;

/// <summary>The world boss.</summary>
public sealed class WorldBossDataMgr : BaseLogicSys<WorldBossDataMgr>;
