namespace Q9Game;

/// <summary>The prayer for fortune sticks.</summary>
public sealed class ZaiXianQiQianDataMgr : BaseLogicSys<ZaiXianQiQianDataMgr>;
