namespace Q9Game;

/// <summary>The event of the first seven days.</summary>
public sealed class SevenDayHappyDataMgr : BaseLogicSys<SevenDayHappyDataMgr>;
