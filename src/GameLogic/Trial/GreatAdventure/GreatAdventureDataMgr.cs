namespace Q9Game;

/// <summary>The adventure on a dice board.</summary>
public sealed class GreatAdventureDataMgr : BaseLogicSys<GreatAdventureDataMgr>;
