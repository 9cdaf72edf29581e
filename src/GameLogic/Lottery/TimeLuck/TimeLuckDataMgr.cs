namespace Q9Game;

/// <summary>Luck that lasts a while.</summary>
public sealed class TimeLuckDataMgr : BaseLogicSys<TimeLuckDataMgr>;
