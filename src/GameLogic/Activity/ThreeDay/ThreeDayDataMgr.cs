namespace Q9Game;

/// <summary>The event of three days.</summary>
public sealed class ThreeDayDataMgr : BaseLogicSys<ThreeDayDataMgr>;
