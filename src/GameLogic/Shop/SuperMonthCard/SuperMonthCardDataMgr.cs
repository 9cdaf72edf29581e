namespace Q9Game;

/// <summary>The month card.</summary>
public sealed class SuperMonthCardDataMgr : BaseLogicSys<SuperMonthCardDataMgr>;
