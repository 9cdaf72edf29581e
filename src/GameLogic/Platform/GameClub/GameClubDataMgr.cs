namespace Q9Game;

/// <summary>The game's club in the messenger.</summary>
public sealed class GameClubDataMgr : BaseLogicSys<GameClubDataMgr>;
