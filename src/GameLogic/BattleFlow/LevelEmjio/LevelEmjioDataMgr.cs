namespace Q9Game;

/// <summary>Emotes sent during a level.</summary>
public sealed class LevelEmjioDataMgr : BaseLogicSys<LevelEmjioDataMgr>;
