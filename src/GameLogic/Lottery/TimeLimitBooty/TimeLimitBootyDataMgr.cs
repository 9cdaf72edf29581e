namespace Q9Game;

/// <summary>Offers for a short time.</summary>
public sealed class TimeLimitBootyDataMgr : BaseLogicSys<TimeLimitBootyDataMgr>;
